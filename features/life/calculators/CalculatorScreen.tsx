/*
 * Shows a grid of calculator tiles and opens the pressed one in the app's web view. The table of
 * tiles supplies title, address and icon, and the partner's code is added to the address at the
 * moment of the press.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Grid } from '../../../components/cards/Grid';
import { HelpDeskCard } from '../../../components/cards/HelpDeskCard';
import { IconDisc, type IconName } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { staticUrl } from '../../../config/staticUrl';
import { usePartnerCode } from '../../../store/partner';
import { navigate } from '../../../utils/navigation';

/**
 * The title is also the tile's key and the heading passed to the web view, so no two may be the
 * same. The address must come without a query, because `open` appends its own `?`.
 */
const tiles: [title: string, url: string, icon: IconName][] = [
  ['Savings Investment', staticUrl.Savings_Calculator, 'savings'],
  ['Systematic Investment Plan(SIP)', staticUrl.Sip_Calculator, 'trending-up'],
  ['Fixed Deposit(FD)', staticUrl.Fd_Calculator, 'account-balance'],
  ['Retirement Planning', staticUrl.Retirement_Calculator, 'elderly'],
  ['Loan Protection', staticUrl.Loan_Calculator, 'verified-user'],
  ['Child Education Planning', staticUrl.Child_Calculator, 'school'],
  ['Income Replacement', staticUrl.Income_Calculator, 'currency-rupee'],
  ['Term Insurance Coverage', staticUrl.Term_Calculator, 'umbrella'],
  ['Tax-Saving Calculator', staticUrl.Tax_Calculator, 'percent'],
];

/** The calculators of the advisors' web app, which is told who asks. */
export function CalculatorScreen() {
  // May be missing, in which case the address ends in `?userName=P`; a code `A1` gives
  // `?userName=A1P`. The closing `P` is added after the encoding.
  const code = usePartnerCode();
  // The page reads the code behind its own "#/…" part.
  const open = (title: string, url: string) =>
    navigate('WebView', { title, url: `${url}?userName=${encodeURIComponent(code ?? '')}P` });
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Grid columns={2} gap={12}>
        {tiles.map(([title, url, icon]) => (
          <HelpDeskCard
            key={title}
            title={title}
            image={<IconDisc icon={icon} size={48} color={colors.accent} background="#D3DFFF" />}
            borderColor="#E3E6EE"
            onClick={() => open(title, url)}
          />
        ))}
      </Grid>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 16 } });
