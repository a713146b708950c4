/*
 * Leads from manufacturer to model to variant with one control for each step. The choices made so
 * far decide which steps are open, and the id of the choice above decides which list a step loads
 * when its box is opened. Only a chosen variant is reported as a new value; a change further up
 * reports undefined, so the owner drops the variant that no longer fits.
 */
import { useState } from 'react';

import { DropDownCard } from '../../../components/kit/DropDownCard';
import { TextViewer } from '../../../components/kit/TextViewer';
import type { SearchListItem } from '../../../config/masterLists';
import { alert } from '../../../platform/alert';
import {
  type FormListFetch,
  getManufacturerList,
  getModelList,
  getVariantList,
} from '../../../services/lists/fetchers';
import { useAppDispatch } from '../../../store';
import type { NewValue } from './endorsement';

type Step = {
  header: string;
  fetch: (above: string) => FormListFetch;
  /** What the partner hears before he has made the choice above. */
  tooSoon?: string;
};
const ANY_CLASS = '';
/**
 * The order carries meaning: a step's index is also its place in the chosen entries, and the last
 * step is the one whose entry goes out.
 */
const steps: Step[] = [
  { header: 'Select Manufacturer', fetch: () => getManufacturerList(ANY_CLASS) },
  {
    header: 'Select Model',
    fetch: (manufacturer) => getModelList(manufacturer, ANY_CLASS),
    tooSoon: 'Please select manufacturer',
  },
  { header: 'Select Variant', fetch: getVariantList, tooSoon: 'Please select model' },
];

/** Finds a vehicle's variant, step by step. Each choice empties those below it. */
export function VehicleChoice({ onChange }: { onChange: (variant?: NewValue) => void }) {
  const dispatch = useAppDispatch();
  // Entry i belongs to step i, without gaps, so the length is the index of the first step still to
  // be chosen.
  const [chosen, setChosen] = useState<SearchListItem[]>([]);
  /** By step and by what they hang on: a late list shows under no other choice. */
  const [lists, setLists] = useState<Record<string, SearchListItem[] | undefined>>({});

  const choose = (at: number, entry: SearchListItem) => {
    // Picking the same entry again must not empty the steps below it.
    if (entry.id === chosen[at]?.id) return;
    // With three entries chosen, a new one at step 1 leaves two: the old manufacturer and the new
    // model.
    setChosen([...chosen.slice(0, at), entry]);
    const isVariant = at === steps.length - 1;
    onChange(isVariant ? { shown: String(entry.name), sent: String(entry.id) } : undefined);
  };

  return steps.map(({ header, fetch, tooSoon = '' }, at) => {
    // After one choice, steps 0 and 1 are open, and step 2 only tells what to select first.
    if (at > chosen.length)
      return <TextViewer key={header} header={header} hasChevron onPress={() => alert('', tooSoon)} />;
    const above = String(chosen[at - 1]?.id ?? '');
    // For example, "1/12" holds the models of manufacturer 12.
    const list = `${at}/${above}`;
    const load = async () => {
      // A falsy result leaves the stored lists as they are. The update works on the latest state,
      // so two answers that come close together don't overwrite each other.
      const rows = await dispatch(fetch(above));
      if (rows) setLists((all) => ({ ...all, [list]: rows }));
    };
    return (
      <DropDownCard
        key={header}
        header={header}
        search
        labelField="name"
        valueField="id"
        listData={lists[list]}
        value={chosen[at] ?? null}
        onOpen={load}
        onChangeData={(entry) => choose(at, entry)}
      />
    );
  });
}
