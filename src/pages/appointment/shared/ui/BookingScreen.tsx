import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavHeader } from '@/components/header/NavHeader';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { tx } from '@/i18n/tx';
import {
  APPOINTMENT_NAV_ICON_COLOR,
  APPOINTMENT_PAGE_BACKGROUND,
  appointmentTransparentHeaderProps,
} from './pageStyle';

interface Props extends Omit<ComponentProps<typeof ScreenFrame>, 'header' | 'dark' | 'backgroundColor'> {
  title: string;
  onBack: () => void;
  right?: ReactNode;
}

/** The frame of a booking screen: light, its header melting into the page. */
export const BookingScreen = ({ title, onBack, right, footer, ...content }: Props) => (
  <ScreenFrame
    {...content}
    footer={footer && <View style={styles.footer}>{footer}</View>}
    backgroundColor={APPOINTMENT_PAGE_BACKGROUND}
    header={
      <NavHeader
        {...appointmentTransparentHeaderProps}
        horizontalInset={16}
        title={title}
        left={
          <Press
            accessibilityLabel={tx('返回')}
            hitSlop={16}
            onPress={onBack}
            style={styles.back}
            pressedStyle={styles.pressed}
          >
            <LucideIcon name="chevron-left" size={22} color={APPOINTMENT_NAV_ICON_COLOR} />
          </Press>
        }
        right={right}
      />
    }
  />
);

const styles = StyleSheet.create({
  back: { width: 40, height: 40, marginLeft: -6, justifyContent: 'center' },
  // As wide as the cards above it.
  footer: { marginHorizontal: -4 },
  pressed: { opacity: 0.5 },
});
