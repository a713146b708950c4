/** Runs the action once a burst of calls has been quiet for a while, with the last call's arguments. */
export function debounce<Args extends unknown[]>(action: (...args: Args) => void, ms: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    clearTimeout(timer);
    timer = setTimeout(() => action(...args), ms);
  };
}
