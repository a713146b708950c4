import { useState } from 'react';
import { View } from 'react-native';

import { TopTabBar } from '../components/period/TopTabBar';
import { ZVImage } from '../components/kit/ZVImage';
import { BarGraph } from '../features/home/cards/BarGraph';
import { BusinessRow } from '../features/home/cards/BusinessRow';
import {
  CardView1,
  CardView3,
  EarningView,
  MeetingImpact,
  RetirementView,
} from '../features/home/cards/earningCards';
import { LeadsCard, MeetingCard } from '../features/home/cards/leadCards';
import { LoyaltyCard, ScratchCard } from '../features/home/cards/rewardBanners';
import { TrivonaPlan } from '../features/home/cards/TrivonaPlan';
import { ZVClub } from '../features/home/cards/ZVClub';
import { Club } from '../features/home/cards/Club';
import { CardView } from '../components/cards/CardView';

import { InstaPayPopUp } from '../features/home/popups/InstaPayPopUp';
import { LoyaltyConsent } from '../features/home/popups/LoyaltyConsent';
import { PosConsent } from '../features/home/popups/PosConsent';
import { SurveyPopUp } from '../features/home/popups/SurveyPopUp';
import { ZVButton } from '../components/kit/ZVButton';
import { useAppDispatch } from '../store';
import { Piece } from './Piece';
import { type Section } from './section';

const nothing = () => {};

function HomeCards() {
  const dispatch = useAppDispatch();
  useState(() => {
    dispatch({ type: 'GET_SCRATCH_CARD_COUNT', payload: { scratch_card_count: 12 } });
    dispatch({ type: 'CLUB_SUCCESS', payload: { club_points: 4200 } });
    dispatch({
      type: 'BARGRAPH_SUCCESS',
      payload: {
        all_renewal_pending_count: 12480,
        all_renewal_done_count: 14000,
        '2w_pending_renewal_count': 3480,
        '2w_done_renewal_count': 5200,
        '4w_pending_renewal_count': 6200,
        '4w_done_renewal_count': 3100,
        health_pending_renewal_count: 2,
      },
    });
    dispatch({
      type: 'GET_SALES_SUCCESS',
      payload: {
        motor: { number_of_policies: 1248, total_premium: 124836900 },
        health: { number_of_policies: 1, total_premium: 999.5 },
      },
    });
  });
  return (
    <>
      <PopUps />
      <Piece name="TopTabBar, BusinessRow">
        <TopTabBar apiCallOnInitiate={false} />
        <BusinessRow />
      </Piece>
      <Piece name="Club; ZVClub with 0, 1500 and 10000 points">
        <Club />
        {[0, 1500, 10000].map((points) => (
          <ZVClub key={points} points={points} />
        ))}
      </Piece>
      <Piece name="BarGraph">
        <CardView>
          <BarGraph />
        </CardView>
      </Piece>
      <Piece name="Cards that no screen shows yet">
        <View style={{ flexDirection: 'row' }}>
          <CardView1 title="Potential earnings" amount="12,480" index={0} />
          <CardView1 title="Earnings" amount="4,800" index={1} />
        </View>
        <View style={{ flexDirection: 'row', gap: 12, alignItems: 'center' }}>
          <CardView3 data1="12" head="Policies" text="this month" data2="₹12,48,000" onClick={nothing} />
          <EarningView name="Today" title="1,480" />
          <MeetingImpact id="1" name="Meetings" />
          <MeetingImpact id="4" name="More" />
        </View>
        <RetirementView />
        <LoyaltyCard />
        <ScratchCard />
        <LeadsCard />
        <MeetingCard />
      </Piece>
      <Piece name="TrivonaPlan">
        <View style={{ flexDirection: 'row' }}>
          {['ZV\nHealth', 'ZV\nKestro', 'ZV\nCards'].map((name) => (
            <TrivonaPlan
              key={name}
              name={name}
              image={<ZVImage name="credit-card" size={32} color="#fc8704" />}
              onPress={nothing}
            />
          ))}
        </View>
      </Piece>
    </>
  );
}

const questions = [
  ['Which line do you sell most?', 1, { choices: ['Motor', 'Health', 'Life', 'Loans and credit cards'] }],
  ['How did you hear of us?', 2, { choices: ['A friend', 'An event', 'The internet'] }],
  ['How likely are you to recommend us?', 3, { range: ['0', '10'] }],
  ['What should we improve?', 4, { choices: ['Speed', 'Payouts', 'Support', 'Training'] }],
  ['Anything else?', 5, null],
].map(([question_name, question_type, question_choice], id) => ({
  id,
  question_name,
  question_type,
  question_choice,
}));

function PopUps() {
  const dispatch = useAppDispatch();
  const [shown, setShown] = useState('');
  const close = () => setShown('');
  useState(() => {
    dispatch({ type: 'GET_SURVEY_SUCCESS', payload: { survey_id: 1, is_mandatory: false, questions } });
    dispatch({ type: 'userProfile', payload: { data: { mobile: '9876543210' } } });
  });
  return (
    <Piece name="Pop-ups">
      {['Survey', 'Loyalty', 'Instant payout', 'Consent'].map((name) => (
        <ZVButton key={name} buttonType="wired" value={name} onPress={() => setShown(name)} />
      ))}
      <SurveyPopUp show={shown === 'Survey'} hide={close} />
      <LoyaltyConsent isVisible={shown === 'Loyalty'} closeModal={close} onPress={close} />
      <InstaPayPopUp isVisible={shown === 'Instant payout'} closeModal={close} />
      {shown === 'Consent' && <PosConsent show />}
    </Piece>
  );
}

export const home: Section = { title: 'Home', render: HomeCards };
