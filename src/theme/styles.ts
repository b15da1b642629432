/*
 * Holds the colours, text styles and tag styles that screens share, most values coming from the
 * two colour configs and the fonts. Importing it also runs `./appTheme`, for its effect alone.
 */
import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { antdTheme } from '@/config/antdTheme';
import { colors } from '@/config/colors';
import './appTheme';
import { fonts } from './fonts';

/** Pictures are asked for at this many times the width they are shown at. */
export const imageScale = 2;

/**
 * Sets family and weight together; spread it whole, so that the two stay in step.
 */
const medium: TextStyle = { fontFamily: fonts.medium, fontWeight: '500' };

/**
 * A plain object, because it mixes bare colour strings and control properties with a text style.
 * In `refreshControl`, Android reads `colors` and the progress values, iOS the tint and title
 * colours.
 */
export const ThemeStyle = {
  themeColor: antdTheme.brand_primary,
  themeColor2: '#1A191E',
  themeColor4: '#FE7C04',
  fontColor: '#77481B',
  themeBorderColor: '#e3e3e3',
  priceColor: colors.price,
  /** The properties of every pull-to-refresh control. */
  refreshControl: {
    colors: [colors.white],
    tintColor: colors.text,
    titleColor: colors.text,
    progressBackgroundColor: colors.text,
    progressViewOffset: 30,
  },
  listTagTitleDefault: { color: colors.text, fontSize: 13, ...medium },
};

/**
 * Has no background of its own: each tag below adds one. Without `overflow`, iOS would paint that
 * background past the rounded corners of a text.
 */
const marketingTag: TextStyle = {
  color: colors.white,
  borderRadius: 3,
  paddingVertical: 2,
  overflow: 'hidden',
  fontSize: 10,
};

/**
 * `descFour9` differs from `desc9` on iOS only, at 14 instead of 13.
 */
export const PublicStyles = StyleSheet.create({
  viewOut: { flex: 1, backgroundColor: colors.white },
  viewMax: { flex: 1, backgroundColor: colors.page },
  rowCenter: { flexDirection: 'row', alignItems: 'center' },
  rowBetweenCenter: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  boldTitle: { fontSize: 16, color: colors.text, ...medium },
  title: { fontSize: 16, color: colors.text, fontFamily: fonts.regular },
  font: { color: colors.text, fontFamily: fonts.regular },
  descFour9: { fontSize: Platform.OS === 'ios' ? 14 : 13, color: colors.faint, fontFamily: fonts.regular },
  desc9: { fontSize: 13, color: colors.faint, fontFamily: fonts.regular },
  desc6: { fontSize: 13, color: colors.second, fontFamily: fonts.regular },
  descc: { fontSize: 13, color: colors.off, fontFamily: fonts.regular },
  overseasTag: { ...marketingTag, backgroundColor: '#ED486F' },
  seckillTag: { ...marketingTag, backgroundColor: '#F6003C' },
});
