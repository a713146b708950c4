import { useState } from 'react';

import { AddLead } from '../features/leads/lead-book/older/AddLead';
import { OlderLeadsCard } from '../features/leads/lead-book/older/OlderLeadsCard';
import { Piece } from './Piece';
import { type Section } from './section';

const nothing = () => {};

function OlderLeadBook() {
  const [isSelected, setSelected] = useState(false);
  return (
    <>
      <Piece name="Lead card that no screen shows">
        <OlderLeadsCard
          customer_name="Asha Rao"
          mobile="9812345678"
          lob="Health"
          insurerName="Himadri General"
          plan="Suraksha"
          source="Self Generated"
          statusLabel="Met"
          isSelected={isSelected}
          onSelect={setSelected}
          onEdit={nothing}
          onSchedule={nothing}
          onAddNotes={nothing}
          onPress={nothing}
        />
      </Piece>
      <Piece name="Lead form that no screen shows">
        <AddLead onSaved={nothing} />
      </Piece>
    </>
  );
}

export const leads: Section = { title: 'Leads', render: OlderLeadBook };
