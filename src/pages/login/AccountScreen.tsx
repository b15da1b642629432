/*
 * Puts a form into a dark, titled frame, with the app's icon above it on request. A screen passes
 * its rows and buttons as children; while `hidden` is set they aren't mounted, but the title and
 * the logo stay.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import { ScreenFrame } from '@/components/ScreenFrame';
import { AppIcon } from '@/config/config';

interface Props {
  title: string;
  withLogo?: boolean;
  /** Draws no form. */
  hidden?: boolean;
  children: ReactNode;
}

/** The frame of the sign-in forms. */
export const AccountScreen = ({ title, withLogo = false, hidden = false, children }: Props) => (
  <ScreenFrame dark title={title} contentStyle={styles.content}>
    {withLogo && <Image source={AppIcon} style={styles.logo} />}
    {!hidden && children}
  </ScreenFrame>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 30, paddingTop: 8, gap: 16 },
  logo: { width: 80, height: 80, marginBottom: 8, alignSelf: 'center', borderRadius: 16 },
});
