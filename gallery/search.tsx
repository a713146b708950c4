import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ZVButton } from '../components/kit/ZVButton';
import { ZVText } from '../components/kit/ZVText';
import { usePager } from '../components/list/pager';
import { PagedList } from '../components/list/PagedList';
import { ChoicesNote } from '../components/search/ChoicesNote';
import { FilterButton } from '../components/search/FilterButton';
import { FilterSheet } from '../components/search/FilterSheet';
import { type FilterCategory, setInitialState } from '../components/search/filterSelection';
import { SearchBar } from '../components/search/SearchBar';
import { TabBar } from '../components/search/TabBar';
import { pause } from '../utils/pause';
import { Piece } from './Piece';
import { type Section } from './section';

const options = (titles: string[]) => titles.map((title, i) => ({ id: i + 1, title, value: i }));

const categories: FilterCategory[] = [
  {
    id: 1,
    title: 'Date',
    subCategories: {
      type: 'SingleSelect',
      data: options([
        'Last 7 Days',
        'Last 30 Days',
        'Last 60 Days',
        'Last 180 Days',
        'Last Year',
        'All Time',
        'Custom',
      ]),
    },
    initialSelectedIndex: 5,
    startEndDateId: 7,
  },
  {
    id: 2,
    title: 'Insurer Name',
    subCategories: {
      type: 'MultiSelect',
      data: options(
        Array.from({ length: 20 }, (_, i) => `Sample General Insurance Company ${i + 1} Limited`),
      ),
    },
  },
  {
    id: 3,
    title: 'Business Type',
    subCategories: { type: 'MultiSelect', data: options(['New', 'Renewal']) },
  },
  { id: 4, title: 'Status', subCategories: { type: 'MultiSelect', data: options(['Issued', 'Pending']) } },
];

const searchFields = [
  { id: '1', label: 'Policy No.' },
  { id: '2', label: 'Reg. No.' },
  { id: '3', label: 'Customer Name' },
];

type Row = { id: number };
async function loadPage(_: string, page: number) {
  await pause(1500);
  return { rows: Array.from({ length: 10 }, (__, i) => ({ id: page * 10 + i - 9 })), hasMore: page < 3 };
}
const renderRow = ({ id }: Row) => <ZVText style={{ paddingVertical: 8 }}>{`Row ${id}`}</ZVText>;

function Rows() {
  const shown = usePager<Row, string>(loadPage);
  const { pager } = shown;
  useEffect(() => void pager.load(''), [pager]);
  return (
    <View style={{ height: 260 }}>
      <PagedList
        {...shown}
        showsLoading
        header={<ZVText fontType="bold">A header scrolls with the rows</ZVText>}
        renderRow={renderRow}
        onRefresh={() => void pager.load('', 'refresh')}
        empty={<ZVText>Nothing found</ZVText>}
      />
    </View>
  );
}

function Search() {
  const [text, setText] = useState('');
  const [searched, setSearched] = useState<string[]>([]);
  const [isOpen, setOpen] = useState(false);
  const [selection, setSelection] = useState(() => setInitialState(categories));
  return (
    <>
      <Piece name="SearchBar">
        <SearchBar
          dropdownData={searchFields}
          searchTxt={text}
          onChangeText={setText}
          onDropDown={() => {}}
          onSearch={() => setSearched([...searched, text])}
        />
        <ZVText size="small">Searched: {searched.map((each) => `"${each}"`).join(', ')}</ZVText>
      </Piece>
      <Piece name="TabBar">
        <TabBar tabData={['Due', 'Missed'].map((title, id) => ({ id, title }))} onChange={() => {}} />
        <TabBar
          tabData={['Private Car', 'Two Wheeler', 'Commercial Vehicle'].map((title, id) => ({ id, title }))}
          initialSelectedIndex={2}
          onChange={() => {}}
        />
        <TabBar
          tabData={['Tasks', 'Events'].map((title, id) => ({ id, title }))}
          selectedStyle={{ backgroundColor: '#282828' }}
          selectedTextStyle={{ color: '#FFE08A' }}
          onChange={() => {}}
        />
      </Piece>
      <Piece name="FilterButton">
        <View style={{ flexDirection: 'row' }}>
          <FilterButton isActive={false} onPress={() => setOpen(true)} />
          <FilterButton isActive onPress={() => setOpen(true)} />
        </View>
      </Piece>
      <Piece name="PagedList">
        <Rows />
      </Piece>
      <Piece name="ChoicesNote: on their way, not loaded">
        <ChoicesNote isLoading hasFailed={false} reload={() => {}} />
        <ChoicesNote isLoading={false} hasFailed reload={() => {}} />
      </Piece>
      <Piece name="FilterSheet">
        <ZVButton value="Open filters" buttonType="wired" onPress={() => setOpen(true)} />
        <View>
          {selection.map(({ id, title, selectedFilters }) => (
            <ZVText key={id} size="small">
              {title}: {selectedFilters.map((option) => option.title).join(', ')}
            </ZVText>
          ))}
        </View>
        <FilterSheet
          data={categories}
          selection={selection}
          openFilter={isOpen}
          closeFilter={() => setOpen(false)}
          onApply={setSelection}
          onClear={() => setSelection(setInitialState(categories))}
        />
      </Piece>
    </>
  );
}

export const search: Section = { title: 'Search', render: Search };
