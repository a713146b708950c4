import { DialogCard } from '../../components/dialogs/DialogCard';
import { Grid } from '../../components/cards/Grid';
import { InsuranceList } from '../../components/cards/InsuranceList';
import { blue, orange } from '../../components/cards/Tiles';
import { IconDisc } from '../../components/pictures/IconDisc';

type Props = {
  isPopUpOpen?: boolean;
  closePopup?: () => void;
  /** A quotation is asked for. */
  onFirstPress?: () => void;
  /** The policy is asked for, and paid directly. */
  onSecondPress?: () => void;
};

const nothing = () => {};

/** Lets the partner choose the request by which a commercial vehicle's policy is renewed offline. */
export const CVPopup = ({
  isPopUpOpen = false,
  closePopup = nothing,
  onFirstPress = nothing,
  onSecondPress = nothing,
}: Props) => (
  <DialogCard show={isPopUpOpen} onCross={closePopup}>
    <Grid columns={2}>
      <InsuranceList
        name="Raise Quotation Request"
        image={<IconDisc icon="request-quote" size={64} {...blue} />}
        onClicked={onFirstPress}
      />
      <InsuranceList
        name="Direct Payment Request"
        image={<IconDisc icon="payments" size={64} {...orange} />}
        onClicked={onSecondPress}
      />
    </Grid>
  </DialogCard>
);
