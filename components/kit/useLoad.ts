import { useEffect, useEffectEvent, useRef, useState } from 'react';

type Progress = 'running' | 'done' | 'failed';

/**
 * What a screen reads from the backend when it opens. The reply stays while another is on its way, and after a failure,
 * so that a screen without one can tell "nothing there" from "did not load". Only the newest request counts.
 */
export function useLoad<Reply, Wanted = void>(ask: (wanted?: Wanted) => Promise<Reply | undefined>) {
  const [reply, setReply] = useState<Reply>();
  const [progress, setProgress] = useState<Progress>('running');
  const newest = useRef<{ wanted?: Wanted }>(undefined);

  const send = (wanted?: Wanted) => {
    const asked = { wanted };
    newest.current = asked;
    void ask(wanted).then((answer) => {
      if (asked !== newest.current) return;
      if (answer !== undefined) setReply(answer);
      setProgress(answer === undefined ? 'failed' : 'done');
    });
  };
  const begin = useEffectEvent(() => send());
  useEffect(() => begin(), []);
  const load = (wanted?: Wanted) => {
    setProgress('running');
    send(wanted);
  };

  return {
    reply,
    /** For what the screen knows before the backend tells it. */
    setReply,
    isLoading: progress === 'running',
    hasFailed: progress === 'failed',
    load,
    /** Asks once more for what was asked last. */
    reload: () => load(newest.current?.wanted),
  };
}
