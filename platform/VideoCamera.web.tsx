import { useEffect, useImperativeHandle, useRef } from 'react';

import { log } from './log';
import type { VideoCameraProps } from './VideoCamera';

export type { VideoCameraHandle, VideoCameraProps } from './VideoCamera';

/** expo-camera records no video in a browser; MediaRecorder does. */
export function VideoCamera({ ref }: VideoCameraProps) {
  const view = useRef<HTMLVideoElement>(null);
  const stream = useRef<Promise<MediaStream>>(undefined);
  const recorder = useRef<MediaRecorder>(undefined);

  useEffect(() => {
    let closed = false;
    const opened = navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' }, audio: true });
    stream.current = opened;
    const close = (media: MediaStream) => media.getTracks().forEach((track) => track.stop());
    opened.then(
      (media) => {
        if (closed) close(media);
        else if (view.current) view.current.srcObject = media;
      },
      (error) => log.warn('The camera did not open', error),
    );
    return () => {
      closed = true;
      opened.then(close, () => {});
    };
  }, []);

  useImperativeHandle(ref, () => ({
    async record(seconds) {
      const media = await stream.current;
      if (!media) return undefined;
      const rec = (recorder.current = new MediaRecorder(media));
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

  const style = { flex: 1, width: '100%', minHeight: 0, background: '#000' };
  return <video ref={view} autoPlay muted playsInline style={style} />;
}
