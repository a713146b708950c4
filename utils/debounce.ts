/** Runs the action once a burst of calls has been quiet for a while, with the last call's arguments. */
export function debounce<Args extends unknown[]>(action: (...args: Args) => void, ms: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timer);
  const later = (...args: Args) => {
    cancel();
    timer = setTimeout(() => action(...args), ms);
  };
  return Object.assign(later, { cancel });
}
