import { StyleSheet } from 'react-native';
import { colors } from '@/config/colors';
import { BODY, INK } from './colors';

export const APPOINTMENT_PAGE_BACKGROUND = '#F4F5F7';
export const APPOINTMENT_NAV_ACTION_BACKGROUND = 'rgba(17,24,39,0.08)';
export const APPOINTMENT_NAV_ACTION_TEXT = INK;

/** Every booking screen's header melts into the page. */
export const appointmentTransparentHeaderProps = {
  transparent: true,
  backgroundColor: APPOINTMENT_PAGE_BACKGROUND,
  statusBarTranslucent: true,
} as const;

/** What all pages are made of: cards below each other. */
export const pageStyles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 16, paddingTop: 4 },
  list: { paddingHorizontal: 16, paddingTop: 4 },
  card: { padding: 16, borderRadius: 18, backgroundColor: colors.white },
  text: { color: BODY, fontSize: 14, lineHeight: 21 },
});
