import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZVNavHeader } from '../../components/header/ZVNavHeader';
import { Disclaimer } from '../../components/kit/Disclaimer';
import { TextLink } from '../../components/kit/TextLink';
import { ZVActivityIndicator } from '../../components/kit/ZVActivityIndicator';
import { ZVText } from '../../components/kit/ZVText';
import { AuthStyles } from '../../config/authStyles';
import { KeyboardScroll } from '../../platform/KeyboardScroll';
import { BackgroundIcon } from './BackgroundIcon';

type Props = {
  isLoading?: boolean;
  /** Between the logo and the page. */
  top?: ReactNode;
  children: ReactNode;
};

/** What the sign-in, sign-up and forgotten-password screens have in common. */
export const AuthPage = ({ isLoading, top, children }: Props) => (
  <View style={AuthStyles.page}>
    <ZVNavHeader />
    {top}
    <KeyboardScroll keyboardShouldPersistTaps="handled" contentContainerStyle={AuthStyles.scroll}>
      <ZVActivityIndicator isLoading={isLoading} />
      <BackgroundIcon />
      <View style={AuthStyles.form}>{children}</View>
      <View style={AuthStyles.footer}>
        <Disclaimer />
      </View>
    </KeyboardScroll>
  </View>
);

type LinkProps = { question: string; link: string; onPress: () => void };

/** The way to the neighbouring form: "New User? Sign Up". */
export const AuthLink = ({ question, link, onPress }: LinkProps) => (
  <View style={AuthStyles.links}>
    <ZVText size="small">{question} </ZVText>
    <TextLink label={link} onPress={onPress} />
  </View>
);
