import { useState } from 'react';

import type { ListHandle } from '../../../components/list/TransactionListScreen';
import { type Thunk } from '../../../store';
import { usePartnerCode } from '../../../store/partner';
import type { Deleted } from '../actions/deletion';
import { DeleteBar } from '../DeleteBar';
import { SuccessModal } from './SuccessModal';

/** Makes what stands below a list of drop-offs whose rows can be deleted. */
export const deletion = <Page, Row>(
  remove: (
    rows: readonly Row[],
    executive_code: string | undefined,
  ) => Thunk<Promise<Deleted<Page> | undefined>>,
) =>
  function Deletion(list: ListHandle<Page, Row, unknown>) {
    const executive_code = usePartnerCode();
    const [isDone, setDone] = useState(false);
    return (
      <>
        <DeleteBar
          list={list}
          remove={(rows) => remove(rows, executive_code)}
          onDeleted={() => setDone(true)}
        />
        <SuccessModal openModal={isDone} close={() => setDone(false)} />
      </>
    );
  };
