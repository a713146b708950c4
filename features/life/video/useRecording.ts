import { type RefObject, useEffect, useRef, useState } from 'react';

import { log } from '../../../platform/log';
import type { VideoCameraHandle } from '../../../platform/VideoCamera';
import { pause } from '../../../utils/pause';
import type { LifeVideoQuestion } from '../slices/life';

/** The seconds that a film has to last, and at most lasts. */
const LENGTH = 15;

const atRest = { isRecording: false, time: LENGTH, viewText: '', isLit: false };

/**
 * Records a film beside a clock that shows the prompts and decides whether the film was long enough. The camera ends it
 * by itself after its full length; the clock then goes on for one more second.
 */
export function useRecording(camera: RefObject<VideoCameraHandle | null>, prompts: LifeVideoQuestion[]) {
  const [state, setState] = useState({ ...atRest, isDeciding: false, clip: undefined as string | undefined });
  const change = (changes: Partial<typeof state>) => setState((before) => ({ ...before, ...changes }));
  const clock = useRef<ReturnType<typeof setInterval>>(undefined);
  const isBusy = useRef(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      clearInterval(clock.current);
    };
  }, []);

  const stopVideo = () => {
    if (!clock.current) return;
    clearInterval(clock.current);
    clock.current = undefined;
    camera.current?.stop();
    change({ ...atRest, isDeciding: true });
  };

  const startVideo = async () => {
    if (isBusy.current || !camera.current) return;
    isBusy.current = true;
    let seconds = 0;
    change({ isRecording: true, time: LENGTH, viewText: '', clip: undefined });
    clock.current = setInterval(() => {
      seconds++;
      if (seconds > LENGTH) return stopVideo();
      const prompt = prompts.find(({ arriving_time }) => Number(arriving_time) === seconds);
      change({ time: LENGTH - seconds, ...(prompt && { viewText: prompt.title ?? '' }) });
    }, 1000);

    const clip = await camera.current.record(LENGTH).catch((error) => {
      log.warn('The camera recorded nothing', error);
      return undefined;
    });
    if (!isOpen.current) return;
    if (seconds < LENGTH - 1) stopVideo(); // the camera gave up, and the clock would run on over nothing
    if (clip) {
      change({ isDeciding: true });
      await pause(2000);
      if (!isOpen.current) return;
    }
    stopVideo();
    change({ isDeciding: false, clip: seconds >= LENGTH ? clip : undefined });
    isBusy.current = false;
  };

  const changeFlash = () => setState((before) => ({ ...before, isLit: !before.isLit }));
  return { ...state, startVideo, stopVideo, changeFlash };
}
