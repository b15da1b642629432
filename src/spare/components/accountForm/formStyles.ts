/*
 * Gathers the shared styles for form inputs, their error states, a tab bar, a card shadow and a
 * button height. Two of the styles are plain objects defined first, because more than one key
 * points at them.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/config/colors';

/**
 * Serves the normal and the dark account key alike, so a change here shows in both.
 */
const accountWrap: ViewStyle = {
  borderRadius: 16,
  paddingHorizontal: 16,
  backgroundColor: colors.nightField,
  borderWidth: 0,
};
/**
 * Sets the border alone, so when it is laid over a wrap style the padding and corner radius
 * underneath stay.
 */
const error: ViewStyle = { borderWidth: 1, borderColor: 'red' };

export const formStyles = StyleSheet.create({
  inputItemNormal: { paddingHorizontal: 10 },
  inputText: { fontWeight: '400', fontSize: 16, lineHeight: 18 },
  inputTextDark: { fontWeight: '400', fontSize: 16, lineHeight: 18, color: colors.white },
  inputWrap: { borderRadius: 0, paddingHorizontal: 16 },
  inputWrapRadius: { paddingHorizontal: 16, borderRadius: 6 },
  accountInputWrap: accountWrap,
  accountInputWrapDark: accountWrap,
  accountErrorWrapStyle: error,
  errorWrapStyle: error,
  errorWrapLineStyle: { borderBottomWidth: 1, borderColor: 'red', borderRadius: 0 },
  errorFontStyle: { color: colors.error, fontSize: 12, lineHeight: 16, fontWeight: '400' },
  tabBar: {
    backgroundColor: colors.white,
    borderTopColor: 'transparent',
    shadowColor: 'rgba(161, 161, 161, 0.1)',
    shadowRadius: 8,
    shadowOpacity: 1,
    shadowOffset: { width: 0, height: -4 },
    paddingTop: 18,
    elevation: 4,
  },
  cardShadow: {
    shadowColor: '#A1A1A1',
    shadowRadius: 4,
    shadowOpacity: 0.25,
    shadowOffset: { width: 2, height: 4 },
    elevation: 4,
  },
  btnNormalHeight: { height: 48 },
});
