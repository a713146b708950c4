import { View } from 'react-native';

import { CardView } from '../components/cards/CardView';
import { ComingSoon } from '../components/cards/ComingSoon';
import { ComingSoonBadge } from '../components/cards/ComingSoonBadge';
import { EmptyMessage } from '../components/cards/EmptyMessage';
import { InsuranceList } from '../components/cards/InsuranceList';
import { NoDataFound } from '../components/cards/NoDataFound';
import { SymbolKey } from '../components/cards/SymbolKey';
import { ZVImage } from '../components/kit/ZVImage';
import { ZVText } from '../components/kit/ZVText';
import { ImageSlider } from '../components/slider/ImageSlider';
import { tall, wide } from './dialogs';
import { Piece } from './Piece';
import { type Section } from './section';

const nothing = () => {};
const tiles = [
  { name: 'Private Car', image: <ZVImage name="directions-car" size={36} color="#fc8704" /> },
  { name: 'Two Wheeler', image: <ZVImage name="two-wheeler" size={36} color="#fc8704" />, isNew: true },
  { name: 'Commercial Vehicle', image: <ZVImage name="local-shipping" size={36} color="#fc8704" /> },
  { name: 'Health', image: <ZVImage name="favorite" size={36} color="#fc8704" /> },
];

const Cards = () => (
  <>
    <Piece name="ImageSlider">
      <ImageSlider width={332} data={[{ image: wide }, { image: tall }]} />
    </Piece>
    <Piece name="CardView with a corner picture; InsuranceList">
      <CardView image={<ZVImage name="umbrella" size={90} color="#fc870430" />}>
        <View style={{ padding: 16, gap: 4 }}>
          <ZVText fontType="bold">Motor</ZVText>
          <ZVText size="xLarge" fontType="bold" color="#003563">
            ₹ 12,45,600
          </ZVText>
          <ZVText size="small">148 policies this month</ZVText>
        </View>
      </CardView>
      <CardView boderColor="#FFCDAE">
        <View style={{ flexDirection: 'row', paddingVertical: 14 }}>
          {tiles.map((tile) => (
            <InsuranceList key={tile.name} {...tile} mainFlex={0.25} onClicked={nothing} />
          ))}
        </View>
        <ComingSoonBadge />
      </CardView>
      <CardView boderColor="#EBDEFF">
        <View style={{ flexDirection: 'row', paddingVertical: 14 }}>
          {tiles.map((tile) => (
            <InsuranceList key={tile.name} {...tile} mainFlex={0.25} onClicked={nothing} />
          ))}
        </View>
      </CardView>
    </Piece>
    <Piece name="SymbolKey">
      <SymbolKey />
    </Piece>
    <Piece name="NoDataFound">
      <NoDataFound message="No survey is open for you at the moment" />
    </Piece>
    <Piece name="EmptyMessage">
      <EmptyMessage text="Records" category="Private Car" />
    </Piece>
    <Piece name="ComingSoon">
      <View style={{ height: 320 }}>
        <ComingSoon />
      </View>
    </Piece>
  </>
);

export const cards: Section = { title: 'Cards', render: Cards };
