import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { QueryTiles } from '../../components/cards/QueryTiles';
import { Events } from '../../config/events';
import { reportEvent } from '../../services/reportEvent';
import { useAppDispatch } from '../../store';
import { useAction } from '../../store/listen';
import { clearType } from './actions/tickets';
import { queries } from './queries';
import { TICKET_RAISED } from './slices/helpdesk';
import { TicketRaisedModal } from './TicketRaisedModal';

/** Comes back to the partner after a ticket; a form needs that long to leave the screen. */
const PAUSE = 1000;

/**
 * The ways to every form of the help desk. It also tells of a new ticket. The tab and the route of the same name can
 * both be open: whichever comes to the front first tells, and `clearType` keeps the other silent.
 */
export function HelpDeskScreen() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [hasNews, setNews] = useState(false);
  const [isOpen, setOpen] = useState(false);
  useEffect(() => reportEvent(Events.HELPDESK_SCREEN), []);
  useAction(TICKET_RAISED, () => setNews(true));
  useAction('CLEAR_TYPE', () => setNews(false));
  useEffect(() => {
    if (!hasNews || !isFocused) return;
    const timer = setTimeout(() => {
      setOpen(true);
      dispatch(clearType());
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [hasNews, isFocused, dispatch]);

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <QueryTiles heading="Select your query" tiles={queries} />
      <TicketRaisedModal modalVisible={isOpen} closeModal={() => setOpen(false)} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: '#F1F5FB' },
  content: { padding: 14 },
});
