import { useState } from 'react';
import { View } from 'react-native';

import { TopTabBar } from '../components/period/TopTabBar';
import { ZVImage } from '../components/kit/ZVImage';
import { BusinessRow } from '../features/home/cards/BusinessRow';
import { TrivonaPlan } from '../features/home/cards/TrivonaPlan';
import { useAppDispatch } from '../store';
import { Piece } from './Piece';
import { type Section } from './section';

const nothing = () => {};

function HomeCards() {
  const dispatch = useAppDispatch();
  useState(() =>
    dispatch({
      type: 'GET_SALES_SUCCESS',
      payload: {
        motor: { number_of_policies: 1248, total_premium: 124836900 },
        health: { number_of_policies: 1, total_premium: 999.5 },
      },
    }),
  );
  return (
    <>
      <Piece name="TopTabBar, BusinessRow">
        <TopTabBar apiCallOnInitiate={false} />
        <BusinessRow />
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
