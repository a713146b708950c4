import { useCallback, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { dialogs } from '../app/dialogs';
import { AttachTile } from '../components/AttachTile';
import { CameraRefused } from '../components/ImageCapture';
import { ZVButton } from '../components/kit/ZVButton';
import { ZVText } from '../components/kit/ZVText';
import { ZVTouchButton } from '../components/kit/ZVTouchButton';
import { ModalRoot } from '../components/ModalRoot';
import { useFormFiles } from '../components/useFormFiles';
import { shrinkPhoto } from '../platform/crop';
import { fileSize } from '../platform/files';
import { StillCamera } from '../platform/StillCamera';
import { VideoCamera, type VideoCameraHandle } from '../platform/VideoCamera';
import { VideoPlayer } from '../platform/VideoPlayer';
import { Piece } from './Piece';
import { type Section } from './section';

const MORE = ['more1', 'more2', 'more3'];

const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', gap: 10 }}>{children}</View>
);

function Attachments() {
  const form = useFormFiles(shrinkPhoto);
  const [sent, setSent] = useState('');
  const more = MORE.filter((slot) => form.slots[slot]);
  const free = MORE.find((slot) => !form.slots[slot]);
  const send = async () => {
    const files = Object.entries(form.files).map(
      async ([slot, file]) =>
        file && `${slot}: ${file.name}, ${file.type}, ${await fileSize(file.uri)} bytes`,
    );
    setSent((await Promise.all(files)).join('\n'));
  };
  return (
    <>
      <Piece name="AttachTile: its picture, its name, with a cross">
        <Row>
          <AttachTile form={form} slot="picture" shows="picture" caption="Upload Documents" />
          <AttachTile form={form} slot="name" shows="name" caption="Upload Documents" />
          <AttachTile form={form} slot="pan" shows="picture" caption="Pan Card" isRemovable />
        </Row>
      </Piece>
      <Piece name="AttachTile: up to three more">
        <Row>
          {[...more, ...(free ? [free] : [])].map((slot) => (
            <AttachTile key={slot} form={form} slot={slot} shows="picture" label="Add +" isRemovable />
          ))}
        </Row>
      </Piece>
      <ZVTouchButton value="Submit" active={form.isReady} onPress={send} />
      <ZVText size="small">{sent}</ZVText>
      <ModalRoot dialogs={dialogs} />
    </>
  );
}

function Cameras() {
  const [open, setOpen] = useState<'codes' | 'film'>();
  const [ask, setAsk] = useState<() => void>();
  const camera = useRef<VideoCameraHandle>(null);
  const [told, setTold] = useState('');
  const [clip, setClip] = useState<string>();
  const [isPlaying, setPlaying] = useState(false);
  const onReady = useCallback(() => {
    setAsk(undefined);
    setTold('Ready');
  }, []);
  const onRefused = useCallback((again: () => void) => setAsk(() => again), []);
  const record = async () => {
    const film = await camera.current?.record(3);
    setClip(film);
    setTold(film ? `A film of ${await fileSize(film)} bytes` : 'No film');
  };
  return (
    <Piece name="StillCamera reading QR codes, VideoCamera, CameraRefused, VideoPlayer">
      <Row>
        <ZVButton buttonType="wired" value="Read a code" onPress={() => setOpen('codes')} />
        <ZVButton buttonType="wired" value="Film" onPress={() => setOpen('film')} />
      </Row>
      <View style={{ height: 240, backgroundColor: 'black' }}>
        {open === 'codes' && <StillCamera onReady={onReady} onRefused={onRefused} onCode={setTold} />}
        {open === 'film' && <VideoCamera ref={camera} onReady={onReady} onRefused={onRefused} />}
        {ask && <CameraRefused ask={ask} close={() => setAsk(undefined)} />}
      </View>
      <ZVText>{told}</ZVText>
      {open === 'film' && <ZVButton value="Record 3 seconds" onPress={record} />}
      {clip && (
        <View style={{ height: 240 }}>
          <VideoPlayer uri={clip} isPlaying={isPlaying} onEnd={() => setPlaying(false)} />
        </View>
      )}
      {clip && <ZVButton value={isPlaying ? 'Pause' : 'Play'} onPress={() => setPlaying(!isPlaying)} />}
    </Piece>
  );
}

const Files = () => (
  <>
    <Attachments />
    <Cameras />
  </>
);

export const files: Section = { title: 'Files', render: Files };
