import { useState } from 'react';
import { View } from 'react-native';

import { ProgressStep, ProgressSteps } from '../components/header/ProgressSteps';
import { ZVNavHeader } from '../components/header/ZVNavHeader';
import { ZVText } from '../components/kit/ZVText';
import { Piece } from './Piece';
import { type Section } from './section';

const names = ['Registration', 'Bank Details', 'Start Earning'];

function Steps() {
  const [active, setActive] = useState(1);
  return (
    <>
      <Piece name="ZVNavHeader: plain, with all buttons">
        <ZVNavHeader />
        <ZVNavHeader showHome hideLogout={false} />
      </Piece>
      <Piece name="ProgressSteps: tap a step">
        <View style={{ height: 220 }}>
          <ProgressSteps activeStep={active}>
            {names.map((name, i) => (
              <ProgressStep key={name} labelValue={name} onPress={() => setActive(i)}>
                <ZVText>The page of {name}</ZVText>
              </ProgressStep>
            ))}
          </ProgressSteps>
        </View>
      </Piece>
      <Piece name="ProgressSteps: complete">
        <View style={{ height: 180 }}>
          <ProgressSteps isComplete activeStep={2}>
            {names.map((name) => (
              <ProgressStep key={name} labelValue={name} />
            ))}
          </ProgressSteps>
        </View>
      </Piece>
    </>
  );
}

export const steps: Section = { title: 'Steps', render: Steps };
