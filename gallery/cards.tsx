import { View } from 'react-native';

import { CardView } from '../components/cards/CardView';
import { ComingSoon } from '../components/cards/ComingSoon';
import { ComingSoonBadge } from '../components/cards/ComingSoonBadge';
import { EmptyMessage } from '../components/cards/EmptyMessage';
import { FollowupStep } from '../components/cards/FollowupStep';
import { Grid } from '../components/cards/Grid';
import { InsuranceList } from '../components/cards/InsuranceList';
import { Cells, Line, ListCard, Rule } from '../components/cards/ListCard';
import { NoDataFound } from '../components/cards/NoDataFound';
import { PartnerCareButton } from '../components/cards/PartnerCareButton';
import { QueryTiles } from '../components/cards/QueryTiles';
import { SymbolKey } from '../components/cards/SymbolKey';
import { TicketCard } from '../components/cards/TicketCard';
import { Tiles } from '../components/cards/Tiles';
import { ZVImage } from '../components/kit/ZVImage';
import { ZVText } from '../components/kit/ZVText';
import { InsurerMark } from '../components/pictures/InsurerMark';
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

const blue = { color: '#3C79FF', background: '#D3DFFF' };
const ways = ['Two\nWheeler', 'Private\nCar', 'Health', 'Life', 'C-KYC'].map((name) => ({
  name,
  icon: 'folder' as const,
  ...blue,
  onPress: nothing,
}));
const queries = [
  { title: 'Claims', text: 'View status of raised claims' },
  { title: 'Endorsement', text: 'Raise a request to make changes in the policy Issued' },
  { title: 'Policy Issuance Request' },
].map((query) => ({ ...query, ...blue, icon: 'help-outline' as const, event: '', screen: '' }));
const insurers = ['Himadri General', 'Sagar Suraksha', 'Vindhya', 'Kaveri Insurance', 'Jeevan Setu Life'];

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
        <View style={{ paddingVertical: 14 }}>
          <Grid columns={4}>
            {tiles.map((tile) => (
              <InsuranceList key={tile.name} {...tile} onClicked={nothing} />
            ))}
          </Grid>
        </View>
        <ComingSoonBadge />
      </CardView>
      <CardView boderColor="#EBDEFF">
        <View style={{ paddingVertical: 14 }}>
          <Grid columns={4}>
            {tiles.map((tile) => (
              <InsuranceList key={tile.name} {...tile} count="12" onClicked={nothing} />
            ))}
          </Grid>
        </View>
      </CardView>
    </Piece>
    <Piece name="Tiles">
      <Tiles title="Insurance" tiles={ways} />
    </Piece>
    <Piece name="QueryTiles: a HelpDeskCard each">
      <QueryTiles tiles={queries} />
    </Piece>
    <Piece name="PartnerCareButton">
      <PartnerCareButton />
    </Piece>
    <Piece name="ListCard with Line, Rule and Cells">
      <ListCard>
        <Line label="Insurer Name :" value="Himadri General" />
        <Rule />
        <Cells
          values={{ 'Policy No.': 'ZV/2024/1002345', Premium: '₹ 12,450', 'Expiry Date': '05-03-2025' }}
        />
      </ListCard>
    </Piece>
    <Piece name="TicketCard">
      <TicketCard
        queue="quotation"
        title="Wrong spelling"
        transaction_date="2024-03-03T17:07:00"
        created="2024-03-05T15:05:00"
        values={{ 'Service Request ID': 69_001, 'Assigned To': 'Asha Rao' }}
        onViewDetails={nothing}
      />
    </Piece>
    <Piece name="FollowupStep: under way, resolved">
      <FollowupStep
        label="Request status:"
        title="Under review"
        comment="The insurer has been asked."
        date="2024-03-03T17:07:00"
        files={[{}]}
        isResolved={false}
      />
      <FollowupStep label="Request status:" title="Done" files={[]} isResolved />
    </Piece>
    <Piece name="InsurerMark: by name, without one, small">
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 10, alignItems: 'center' }}>
        {insurers.map((name) => (
          <InsurerMark key={name} name={name} />
        ))}
        <InsurerMark />
        <InsurerMark name={insurers[0]} size={30} />
      </View>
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
