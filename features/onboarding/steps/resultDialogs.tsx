import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { errorHandler } from '../../../api/failure';
import { DialogCard } from '../../../components/dialogs/DialogCard';
import { useSubmit } from '../../../components/kit/useSubmit';
import { ZVText } from '../../../components/kit/ZVText';
import { ZVTouchButton } from '../../../components/kit/ZVTouchButton';
import { IconDisc, type IconName } from '../../../components/pictures/IconDisc';
import { colors } from '../../../config/colors';
import { logout } from '../../../services/logout';
import { useAppDispatch } from '../../../store';
import { hideModal } from '../../../store/common/plain';
import { text } from '../../../utils/strings';
import { applyOfflineVerification } from '../actions/onKyc';
import { clearBankDetailData, retryOffLineVerification } from '../slices/onKyc';

type FrameProps = {
  show: boolean;
  icon: IconName;
  tint: string;
  /** The way back to the form. */
  onRetry?: () => void;
  label: string;
  onPress: () => unknown;
  children: ReactNode;
};

/** How the checks of the bank details ended. Only the buttons lead on. */
function ResultDialog({ show, icon, tint, onRetry, label, onPress, children }: FrameProps) {
  const { submit, isSubmitting } = useSubmit(async () => onPress());
  return (
    <DialogCard show={show} style={styles.card}>
      <IconDisc icon={icon} size={80} color={tint} background="#FFF3E4" />
      {children}
      <View style={styles.buttons}>
        {onRetry && (
          <View style={styles.button}>
            <ZVTouchButton
              value="Retry"
              buttonType="wired"
              marginHorizontal={0}
              active={!isSubmitting}
              onPress={onRetry}
            />
          </View>
        )}
        <View style={styles.button}>
          <ZVTouchButton
            value={label}
            marginHorizontal={0}
            isLoading={isSubmitting}
            onPress={() => void submit()}
          />
        </View>
      </View>
    </DialogCard>
  );
}

const Text = ({ children, color }: { children: ReactNode; color?: string }) => (
  <ZVText fontType="bold" color={color} style={styles.text}>
    {children}
  </ZVText>
);
const Strong = ({ children }: { children: string }) => (
  <ZVText size="large" fontType="bold" color={colors.primaryDark}>
    {children}
  </ZVText>
);

/** Closes a dialog and leaves the form empty for other details. */
function useFreshStart(dialog: string) {
  const dispatch = useAppDispatch();
  return () => {
    dispatch(hideModal(dialog, { show: false }));
    dispatch(clearBankDetailData());
  };
}

export type OfflineKycPayload = {
  panNumber: string;
  aadharNumber: string;
  accountNumber: string;
  ifscCode: string;
  accountName: string;
  panName: string;
  bankName: string;
  uniqueCode?: string;
  isCorporate: boolean;
};

/** The PAN and the bank account have different holders. */
export function KycVerfication({ show, payload }: { show: boolean; payload?: OfflineKycPayload }) {
  const dispatch = useAppDispatch();
  const retry = () => {
    dispatch(retryOffLineVerification());
    dispatch(hideModal('KYCVERIFICATION', { show: false }));
  };
  const apply = async () => {
    if (!payload) return;
    const { panNumber, aadharNumber, accountNumber, ifscCode, accountName, panName, bankName } = payload;
    const details = [
      panNumber,
      aadharNumber,
      accountNumber,
      ifscCode,
      accountName,
      panName,
      bankName,
    ] as const;
    const { uniqueCode, isCorporate } = payload;
    await dispatch(applyOfflineVerification(...details, uniqueCode, isCorporate));
  };
  return (
    <ResultDialog
      show={show}
      icon="compare-arrows"
      tint={colors.primary}
      onRetry={retry}
      label="Offline Verification"
      onPress={apply}
    >
      <ZVText fontType="medium" style={styles.text}>
        Name as per<ZVText fontType="bold"> PAN Card </ZVText>is not matching
        <ZVText fontType="bold"> with Name as per Bank</ZVText>
      </ZVText>
      <Text>Please retry with another Bank Account</Text>
      <Text>or</Text>
      <Text>Proceed with Offline Verification</Text>
    </ResultDialog>
  );
}

export const UnderVerfication = ({ show }: { show: boolean }) => (
  <ResultDialog show={show} icon="hourglass-top" tint={colors.primary} label="Logout" onPress={logout}>
    <Text>
      Documents<Strong>{'  Under Verification  '}</Strong>process.{'\n'}We’ll notify you once they are
      verified.
    </Text>
  </ResultDialog>
);

type ExistProps = { show: boolean; message?: unknown; buttonTxt?: string };

/** The PAN belongs to an account already. */
export const UserExistBox = (props: ExistProps & { mobile?: string | null; pan?: string | null }) => (
  <ResultDialog
    show={props.show}
    icon="person-search"
    tint={colors.primary}
    onRetry={useFreshStart('USEREXISTBOX')}
    label={props.buttonTxt || 'Sign In'}
    onPress={logout}
  >
    <Text>{errorHandler(props.message)}</Text>
    <Row label="PAN Number:" value={text(props.pan)} />
    <Row label="Contact Number:" value={text(props.mobile)} />
  </ResultDialog>
);

const Row = ({ label, value }: { label: string; value: string }) =>
  !!value && (
    <View style={styles.row}>
      {[label, value].map((half) => (
        <ZVText key={half} fontType="bold" color={colors.hintColor} style={styles.half}>
          {half}
        </ZVText>
      ))}
    </View>
  );

export const VerficationReject = ({ show }: { show: boolean }) => (
  <ResultDialog
    show={show}
    icon="cancel"
    tint={colors.error}
    label="Try Again"
    onPress={useFreshStart('VERIFICATIONREJECT')}
  >
    <Text>
      Details rejected during<Strong>{'  offline verification  '}</Strong>due to details mismatch.
    </Text>
  </ResultDialog>
);

export const PANExistBox = ({ show, message, buttonTxt }: ExistProps) => (
  <ResultDialog
    show={show}
    icon="cancel"
    tint={colors.error}
    onRetry={useFreshStart('PANEXISTBOX')}
    label={buttonTxt || 'Sign Out'}
    onPress={logout}
  >
    <Text>{errorHandler(message)}</Text>
    <Text color={colors.error}>Status: Under verification with OPS.</Text>
  </ResultDialog>
);

const styles = StyleSheet.create({
  card: { gap: 10, borderRadius: 20 },
  text: { textAlign: 'center', lineHeight: 22 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, marginTop: 8 },
  // Two stand side by side where both labels have room.
  button: { flexGrow: 1, flexBasis: 130 },
  row: { alignSelf: 'stretch', flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
