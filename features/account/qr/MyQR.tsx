import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';

import { CardView } from '../../../components/cards/CardView';
import { invitation, useShareTap } from '../../../components/invitation';
import { RetryNote } from '../../../components/kit/RetryNote';
import { ScreenBusy } from '../../../components/kit/ScreenBusy';
import { useLoad } from '../../../components/kit/useLoad';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { IconDisc } from '../../../components/pictures/IconDisc';
import { Logo } from '../../../components/pictures/Logo';
import { colors } from '../../../config/colors';
import { Events } from '../../../config/events';
import { capture } from '../../../platform/capture';
import { log } from '../../../platform/log';
import { share } from '../../../platform/share';
import { useAppDispatch } from '../../../store';
import { usePartner } from '../../../store/partner';
import { ZVFirebase } from '../../../utils/analytics';
import { fullName } from '../../../utils/names';
import { isIOS } from '../../../utils/platform';
import { heightScale, widthScale } from '../../../utils/scale';
import { getInsuranceQRLinks, getLoanQRLinks, getTrivonaQRLinks } from '../actions/qrCode';
import type { QRLinks } from '../slices/qrCode';
import { ProductModal } from './ProductModal';
import { findProducts, type QrProduct, type Replies } from './products';

/** The partner's card with the QR code of a product's link, to show to customers or to send them. */
export function MyQR() {
  const dispatch = useAppDispatch();
  const partner = usePartner();
  const [replies, setReplies] = useState<Replies>({});
  const [picked, setPicked] = useState<string>();
  const [isModalOpen, setModalOpen] = useState(false);
  const card = useRef<View>(null);
  const isNewTap = useShareTap();

  const { isLoading, hasFailed, reload } = useLoad(async () => {
    const take = (from: keyof Replies) => (links?: QRLinks) => {
      if (links) setReplies((before) => ({ ...before, [from]: links }));
      if (links && from === 'insurance') ZVFirebase.shootEvent(Events.QR_2W);
      return links;
    };
    const links = await Promise.all([
      dispatch(getInsuranceQRLinks(partner?.executive_code)).then(take('insurance')),
      dispatch(getTrivonaQRLinks()).then(take('trivona')),
      dispatch(getLoanQRLinks()).then(take('loans')),
    ]);
    return links.includes(undefined) ? undefined : links;
  });

  const certificates = {
    isPos: partner?.pos_certified !== '0',
    isLife: partner?.pos_life_certified === true,
  };
  const { selected, insurance, trivona } = findProducts(replies, certificates, picked);
  const link = selected?.link;

  const send = async () => {
    if (!link || !isNewTap()) return;
    try {
      const url = await capture(card.current);
      await share({ url, ...(!isIOS && { message: invitation(link) }) });
    } catch (error) {
      log.warn('The card was not shared', error);
    }
  };
  const choose = (product: QrProduct) => {
    ZVFirebase.shootEvent(product.event);
    setPicked(product.key);
  };

  return (
    <View style={styles.screen}>
      <ScreenBusy isLoading={isLoading && !Object.keys(replies).length} />
      <ScrollView contentContainerStyle={styles.content}>
        <CardView>
          {/* Without the frame: its shadow and round corners would spoil the picture. */}
          <View ref={card} collapsable={false} style={styles.card}>
            <Logo />
            <View>
              <ZVText style={styles.centred}>Get the right</ZVText>
              <ZVText fontType="bold" color={colors.indigo} style={styles.centred}>
                Insurance & Financial Advice
              </ZVText>
            </View>
            <View style={styles.partner}>
              <ZVText size="large" fontType="bold" color={colors.primaryDark} style={styles.centred}>
                {fullName(partner)}
              </ZVText>
              <ZVText style={styles.centred}>{String(partner?.mobile ?? '')}</ZVText>
              <ZVText style={styles.centred}>{String(partner?.email ?? '')}</ZVText>
            </View>
            {link && (
              <QRCode
                value={link}
                size={heightScale(145)}
                onError={(error: unknown) => log.warn('A link has no QR code', error)}
              />
            )}
            {selected && (
              <View style={styles.product}>
                <IconDisc {...selected} size={widthScale(50)} />
                <ZVText fontType="medium">{selected.title}</ZVText>
              </View>
            )}
          </View>
        </CardView>
        {hasFailed && <RetryNote text="Some products did not load." onPress={reload} />}
      </ScrollView>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <ZVTouchButton
            value="Share"
            leftIcon="share"
            marginHorizontal={0}
            active={!!link}
            onPress={() => void send()}
          />
        </View>
        <View style={styles.button}>
          <ZVTouchButton
            value="Products"
            leftIcon="apps"
            buttonType="wired"
            marginHorizontal={0}
            onPress={() => setModalOpen(true)}
          />
        </View>
      </View>
      <ProductModal
        openModal={isModalOpen}
        closeModal={() => setModalOpen(false)}
        insurance={insurance}
        trivona={trivona}
        onChangeProduct={choose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#F1F5FB' },
  content: { gap: 12, padding: 14 },
  card: { alignItems: 'center', gap: 16, margin: 10, padding: 10, backgroundColor: colors.white },
  centred: { textAlign: 'center' },
  partner: { alignSelf: 'stretch', gap: 2 },
  product: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 14, paddingVertical: 8 },
  button: { flex: 1 },
});
