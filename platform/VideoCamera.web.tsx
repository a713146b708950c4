import { useEffect, useEffectEvent, useImperativeHandle, useRef, type CSSProperties } from 'react';

import { log } from './log';
import type { VideoCameraProps } from './VideoCamera';

/** expo-camera records no video in a browser; MediaRecorder does. */
export function VideoCamera({ ref, onReady, onRefused }: VideoCameraProps) {
  const view = useRef<HTMLVideoElement>(null);
  const stream = useRef<MediaStream>(undefined);
  const recorder = useRef<MediaRecorder>(undefined);

  const refused = useEffectEvent(onRefused);
  useEffect(() => {
    let isClosed = false;
    const close = () => stream.current?.getTracks().forEach((track) => track.stop());
    const open = async () => {
      try {
        const constraints = { video: { facingMode: 'environment' }, audio: true };
        const media = await navigator.mediaDevices.getUserMedia(constraints);
        close();
        stream.current = media;
        if (isClosed) close();
        else if (view.current) view.current.srcObject = media;
      } catch (error) {
        log.warn('The camera did not open', error);
        if (!isClosed) refused(open);
      }
    };
    void open();
    return () => {
      isClosed = true;
      close();
    };
  }, []);

  useImperativeHandle(ref, () => ({
    async record(seconds) {
      if (!stream.current) return undefined;
      const rec = (recorder.current = new MediaRecorder(stream.current));
      const parts: Blob[] = [];
      rec.ondataavailable = (event) => parts.push(event.data);
      return new Promise((resolve) => {
        rec.onstop = () => resolve(URL.createObjectURL(new Blob(parts, { type: rec.mimeType })));
        rec.start();
        setTimeout(() => rec.state !== 'inactive' && rec.stop(), seconds * 1000);
      });
    },
    stop: () => {
      if (recorder.current && recorder.current.state !== 'inactive') recorder.current.stop();
    },
  }));

  return <video ref={view} autoPlay muted playsInline style={fill} onLoadedData={onReady} />;
}

const fill: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
  background: '#000',
};
