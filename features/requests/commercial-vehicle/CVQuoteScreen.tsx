import { useState } from 'react';

import { FormCard, FormPage } from '../../../components/cards/FormPage';
import { Disclaimer } from '../../../components/kit/Disclaimer';
import { useSubmit } from '../../../components/kit/useSubmit';
import { findFault } from '../../../components/kit/validation';
import { ZVButton } from '../../../components/kit/ZVButton';
import { ZVField } from '../../../components/kit/ZVField';
import type { SearchParams } from '../../../components/list-picker/SearchView';
import { Events } from '../../../config/events';
import { alert } from '../../../platform/alert';
import { useAppDispatch } from '../../../store';
import { partner } from '../../../store/partner';
import { ZVFirebase } from '../../../utils/analytics';
import { navigate, useOwnScreen } from '../../../utils/navigation';
import { createProposal } from '../actions/vehicles';
import { checks, clear, entries, type ListEntry, proposalBody, type Vehicle } from './vehicle';

/** Asks for quotes for a commercial vehicle and opens them. */
export function CVQuoteScreen() {
  const dispatch = useAppDispatch();
  const ownScreen = useOwnScreen();
  const [vehicle, setVehicle] = useState<Vehicle>({});

  const choose = ({ name: key, id: idKey, list, clears, clearsWith, needs, query }: ListEntry) => {
    if (!clearsWith || vehicle[clearsWith]) setVehicle((now) => clear(now, clears));
    if (needs && vehicle[needs[0]] === undefined) return alert(needs[1]);
    const params: SearchParams = {
      type: list,
      queryParams: query?.(vehicle) ?? { modelId: '' },
      callback: ({ id, name }) =>
        setVehicle((now) => ({ ...now, [key]: name, ...(idKey && { [idKey]: id }) })),
    };
    navigate('Search', params);
  };

  const { submit, isSubmitting } = useSubmit(async () => {
    ZVFirebase.shootEvent(Events.CV_GET_QUOTE_CLICK);
    const fault = findFault(vehicle, checks);
    if (fault) return alert('', fault);
    const executive = partner()?.executive;
    const reply = await dispatch(createProposal(proposalBody(vehicle, executive)));
    if (!reply) return;
    ZVFirebase.shootEvent(Events.CV_WEBVIEW);
    ownScreen.open('WebView', { url: reply.quotes_url, title: reply.vehicle_name, showMenu: true });
    setVehicle({});
  });

  return (
    <FormPage>
      <FormCard>
        {entries.map((entry) => {
          const { name, placeholder, icon, isShown } = entry;
          if (isShown && !isShown(vehicle)) return null;
          const look = { placeholder, leftIcon: icon, rightIcon: 'arrow-drop-down' } as const;
          const value = String(vehicle[name] ?? '');
          if ('list' in entry)
            return (
              <ZVField
                key={placeholder}
                {...look}
                type={ZVField.TYPE_TEXT}
                value={value}
                onPress={() => choose(entry)}
              />
            );
          const [minDate, maxDate] = entry.days();
          return (
            <ZVField
              key={placeholder}
              {...look}
              type={ZVField.TYPE_DATE}
              value={value}
              minDate={minDate}
              maxDate={maxDate}
              onDateChange={(day) => setVehicle((now) => ({ ...clear(now, entry.clears), [name]: day }))}
            />
          );
        })}
      </FormCard>
      <Disclaimer />
      <ZVButton
        value="Check Premium"
        // The end of the previous policy is asked for, but doesn't count for the look.
        active={!findFault({ ...vehicle, previousPolicyDate: 'any' }, checks)}
        isLoading={isSubmitting}
        onPress={() => void submit()}
      />
    </FormPage>
  );
}
