import { useState } from 'react';
import { View } from 'react-native';

import { Disclaimer } from '../components/kit/Disclaimer';
import { PlainCardView } from '../components/kit/PlainCardView';
import { PlainEmptyMessage } from '../components/kit/PlainEmptyMessage';
import { RetryNote } from '../components/kit/RetryNote';
import { Touch } from '../components/kit/Touch';
import { TextLink } from '../components/kit/TextLink';
import { ZVActivityIndicator } from '../components/kit/ZVActivityIndicator';
import { ZVButton } from '../components/kit/ZVButton';
import { ZVImage } from '../components/kit/ZVImage';
import { ZVLoader } from '../components/kit/ZVLoader';
import { ZVText } from '../components/kit/ZVText';
import { ZVTouchButton } from '../components/kit/ZVTouchButton';
import { colors } from '../config/colors';
import { Piece } from './Piece';
import { type Section } from './section';

const SIZES = ['small', 'medium', 'large', 'xLarge'] as const;
const FACES = ['light', 'regular', 'medium', 'bold'] as const;

function Kit() {
  const [taps, setTaps] = useState(0);
  const [busy, setBusy] = useState<'loader' | 'overlay' | 'plain' | 'gradient'>();
  const tap = () => setTaps(taps + 1);
  const show = (what: typeof busy) => () => {
    setBusy(what);
    setTimeout(() => setBusy(undefined), 2000);
  };
  return (
    <>
      <Piece name="TextLink: active, disabled">
        <TextLink label="Resend OTP" onPress={tap} />
        <TextLink label="Resend OTP" disabled onPress={tap} />
      </Piece>
      <Piece name="RetryNote">
        <RetryNote text="The renewals did not load." onPress={tap} />
      </Piece>
      <Piece name="ZVText">
        {SIZES.map((size, i) => (
          <ZVText key={size} size={size} fontType={FACES[i]}>
            {size}, {FACES[i]}: ₹ 12,45,600 premium
          </ZVText>
        ))}
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <ZVText isWired size="small" color="#43a10f">
            Paid
          </ZVText>
          <ZVText isWired size="small" color="#ff4444">
            Overdue
          </ZVText>
        </View>
      </Piece>
      <Piece
        name={`ZVButton: solid, inactive, wired, wired inactive, busy for two seconds after a tap, inline (${taps} taps)`}
      >
        <ZVButton value="Check Premium" onPress={tap} />
        <ZVButton value="Enroll Now" active={false} onPress={tap} />
        <ZVButton value="Learn More" buttonType="wired" onPress={tap} />
        <ZVButton value="Not Yet" buttonType="wired" active={false} onPress={tap} />
        <ZVButton value="Send" isLoading={busy === 'plain'} onPress={show('plain')} />
        <ZVButton value="Inline" buttonSize="inline" onPress={tap} />
      </Piece>
      <Piece name="ZVTouchButton: the same, then filled in light blue, without margins, and in other colours">
        <ZVTouchButton value="Submit" onPress={tap} />
        <ZVTouchButton value="Cannot submit" active={false} onPress={tap} />
        <ZVTouchButton value="Cancel" buttonType="wired" onPress={tap} />
        <ZVTouchButton value="Cannot cancel" buttonType="wired" active={false} onPress={tap} />
        <ZVTouchButton value="Send" isLoading={busy === 'gradient'} onPress={show('gradient')} />
        <ZVTouchButton value="View Details" buttonType="wired" buttonBackground onPress={tap} />
        <ZVTouchButton value="To the edges" marginHorizontal={0} onPress={tap} />
        <ZVTouchButton value="Know More" gradient={['#5BB8E8', colors.inspectionBlue]} onPress={tap} />
      </Piece>
      <Piece name="ZVLoader and ZVActivityIndicator, for two seconds">
        <ZVButton value="Show loader" buttonType="wired" onPress={show('loader')} />
        <ZVButton value="Show overlay" buttonType="wired" onPress={show('overlay')} />
        <ZVLoader loading={busy === 'loader'} message="Fetching your policies..." />
        <ZVActivityIndicator isLoading={busy === 'overlay'} />
      </Piece>
      <Piece name="PlainCardView, ZVImage, Touch, PlainEmptyMessage">
        <PlainCardView contentPadding={16}>
          <Touch accessibilityLabel="Notifications" onPress={tap} style={{ flexDirection: 'row', gap: 10 }}>
            <ZVImage name="notifications" color="#fc8704" />
            <ZVText>3 new notifications</ZVText>
          </Touch>
        </PlainCardView>
        <View style={{ height: 80 }}>
          <PlainEmptyMessage />
        </View>
      </Piece>
      <Piece name="Disclaimer">
        <Disclaimer />
      </Piece>
    </>
  );
}

export const kit: Section = { title: 'Kit', render: Kit };
