import { useRef, useState } from 'react';

/** Runs an action once until it has ended: a second tap on "Submit" meanwhile sends nothing. */
export function useSubmit<Args extends unknown[]>(action: (...args: Args) => Promise<unknown>) {
  const running = useRef(false);
  const [isSubmitting, setSubmitting] = useState(false);
  const submit = async (...args: Args) => {
    if (running.current) return;
    running.current = true;
    setSubmitting(true);
    try {
      await action(...args);
    } finally {
      running.current = false;
      setSubmitting(false);
    }
  };
  return { submit, isSubmitting };
}
