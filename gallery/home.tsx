import { useState } from 'react';
import { View } from 'react-native';

import { TopTabBar } from '../components/period/TopTabBar';
import { ZVImage } from '../components/kit/ZVImage';
import { BarGraph } from '../features/home/cards/BarGraph';
import { BusinessRow } from '../features/home/cards/BusinessRow';
import { TrivonaPlan } from '../features/home/cards/TrivonaPlan';
import { ZVClub } from '../features/home/cards/ZVClub';
import { Club } from '../features/home/cards/Club';
import { CardView } from '../components/cards/CardView';

import { useAppDispatch } from '../store';
import { Piece } from './Piece';
import { type Section } from './section';

const nothing = () => {};

function HomeCards() {
  const dispatch = useAppDispatch();
  useState(() => {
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

export const home: Section = { title: 'Home', render: HomeCards };
