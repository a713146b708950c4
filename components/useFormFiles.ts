import { useState } from 'react';

import { log } from '../platform/log';
import type { PickedFile } from '../platform/pickers';

/** What stands in a slot, and what was picked for it but isn't ready yet. */
type Slot = { file?: PickedFile; coming?: PickedFile };
type Slots = Readonly<Record<string, Slot | undefined>>;

const without = (slots: Slots, name: string): Slots =>
  Object.fromEntries(Object.entries(slots).filter(([key]) => key !== name));

/**
 * The files of a form. Each belongs to a slot: a field of the form, or the id of a card. A file that gets ready after
 * its slot was emptied, or after another one was picked for it, is dropped.
 *
 * @param prepare what happens to a picked file first, such as `shrinkPhoto`; without a result the slot keeps its file
 */
export function useFormFiles(
  prepare?: (picked: PickedFile) => PickedFile | undefined | Promise<PickedFile | undefined>,
) {
  const [slots, setSlots] = useState<Slots>({});

  const add = async (name: string, picked: PickedFile) => {
    if (!prepare) return setSlots((all) => ({ ...all, [name]: { file: picked } }));
    setSlots((all) => ({ ...all, [name]: { ...all[name], coming: picked } }));
    let ready: PickedFile | undefined;
    try {
      ready = await prepare(picked);
    } catch (error) {
      log.warn('A picked file could not be prepared', error);
    }
    setSlots((all) => {
      const slot = all[name];
      if (slot?.coming !== picked) return all;
      const file = ready ?? slot.file;
      return file ? { ...all, [name]: { file } } : without(all, name);
    });
  };

  const files: Record<string, PickedFile | undefined> = {};
  for (const [name, slot] of Object.entries(slots)) if (slot?.file) files[name] = slot.file;

  return {
    /** The files by their slots, in the order in which the slots were first filled. */
    files,
    slots,
    /** False while a picked file is missing from `files`: the form's button waits. */
    isReady: Object.values(slots).every((slot) => !slot?.coming),
    add,
    remove: (name: string) => setSlots((all) => without(all, name)),
    clear: () => setSlots({}),
  };
}

export type FormFiles = ReturnType<typeof useFormFiles>;
