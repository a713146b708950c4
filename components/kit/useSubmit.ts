import { useRef, useState } from 'react';

/** Runs an action once until it has ended: a second tap on "Submit" meanwhile sends nothing, and gives nothing. */
export function useSubmit<Args extends unknown[], Result>(action: (...args: Args) => Promise<Result>) {
  const running = useRef(false);
  const [isSubmitting, setSubmitting] = useState(false);
  const submit = async (...args: Args): Promise<Result | undefined> => {
    if (running.current) return undefined;
    running.current = true;
    setSubmitting(true);
    try {
      return await action(...args);
    } finally {
      running.current = false;
      setSubmitting(false);
    }
  };
  return { submit, isSubmitting };
}
