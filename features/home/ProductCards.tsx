import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { InsuranceList } from '../../components/cards/InsuranceList';
import { IconDisc } from '../../components/pictures/IconDisc';
import { Events } from '../../config/events';
import { Spinner } from '../../platform/Spinner';
import { reportEvent } from '../../services/reportEvent';
import { useAppSelector } from '../../store';
import { late } from '../../utils/screen';
import { TrivonaPlan } from './cards/TrivonaPlan';
import { redirectToInsurance, useTrivonaGate } from './gates';
import { HomeCard } from './HomeCard';
import { PopUp } from './PopUp';
import { featureTiles, type HomeTile, insuranceTiles, trivonaTiles } from './tiles';

const InstaPayPopUp = late(() => import('./popups/InstaPayPopUp').then((m) => m.InstaPayPopUp));

/** The event goes out before anything opens. */
const press = (tile: HomeTile, open: (tile: HomeTile) => void) => () => {
  reportEvent(tile.event);
  open(tile);
};

const TileIcon = ({ icon, color }: HomeTile) => (
  <IconDisc icon={icon} size={SIZE} color={color} background={`${color}1F`} />
);

type TileProps = { tile: HomeTile; perRow: number; open: (tile: HomeTile) => void };

const Tile = ({ tile, perRow, open }: TileProps) => (
  <View style={[styles.place, { width: `${100 / perRow}%` }]}>
    <InsuranceList
      name={tile.name}
      isNew={tile.isNew}
      image={<TileIcon {...tile} />}
      onClicked={press(tile, open)}
    />
  </View>
);

/** The insurance that the partner sells. */
export const InsuranceCard = () => (
  <HomeCard isOneRow title="Insurance" subtitle="Powered by Norvane Insurance Broking Pvt. Ltd.">
    {insuranceTiles.map((tile) => (
      <Tile key={tile.name} tile={tile} perRow={5} open={redirectToInsurance} />
    ))}
  </HomeCard>
);

/** The financial products that he sells. */
export const TrivonaCard = () => {
  const { checked, validateTrivona } = useTrivonaGate();
  return (
    <HomeCard isOneRow title="Trivona" subtitle="Powered by ZV Info Services Pvt. Ltd" boderColor="#FFCDAE">
      {trivonaTiles.map((tile) => (
        <TrivonaPlan
          key={tile.name}
          name={tile.name}
          image={
            tile === checked ? <Spinner color={tile.color} style={styles.busy} /> : <TileIcon {...tile} />
          }
          onPress={press(tile, validateTrivona)}
        />
      ))}
    </HomeCard>
  );
};

/** The ways to the rest of the app. */
export const FeaturesCard = () => {
  const [isInstaPayOpen, setInstaPayOpen] = useState(false);
  const isOffered = useAppSelector((state) => !!state.app.ams.userProfile.data?.instapay_option);
  const isOn = useAppSelector((state) => !!state.app.ams.userProfile.data?.instant_payout_status);
  const instaPay: HomeTile = {
    name: 'InstaPay',
    icon: isOn ? 'toggle-on' : 'toggle-off',
    color: isOn ? '#20A36B' : '#8A94A6',
    event: Events.INSTA_PAY,
    open: () => {
      setInstaPayOpen(!isInstaPayOpen);
      reportEvent(Events.INSTA_PAY);
    },
  };
  const closeInstaPay = () => setInstaPayOpen(false);
  return (
    <>
      <HomeCard
        title="Features"
        subtitle="Powered by Norvane Consulting Services Pvt. Ltd"
        boderColor="#EBDEFF"
      >
        {[...featureTiles, ...(isOffered ? [instaPay] : [])].map((tile) => (
          <Tile key={tile.name} tile={tile} perRow={4} open={tile.open} />
        ))}
      </HomeCard>
      <PopUp isOpen={isInstaPayOpen} close={closeInstaPay}>
        {(isVisible) => <InstaPayPopUp isVisible={isVisible} closeModal={closeInstaPay} />}
      </PopUp>
    </>
  );
};

const SIZE = 44;
const styles = StyleSheet.create({
  place: { flexDirection: 'row' },
  busy: { height: SIZE },
});
