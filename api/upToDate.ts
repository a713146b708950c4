/**
 * For a record that several requests read and save: a slow answer must not undo what a later one has brought. A read
 * that has been overtaken asks again.
 */
export function upToDate() {
  let clock = 0;
  let newest = 0;
  async function read<Reply>(call: () => Promise<Reply>): Promise<Reply> {
    const begun = ++clock;
    const reply = await call();
    if (begun < newest) return read(call);
    newest = begun;
    return reply;
  }
  async function save<Reply>(call: () => Promise<Reply>): Promise<Reply> {
    const reply = await call();
    newest = ++clock;
    return reply;
  }
  return { read, save };
}
