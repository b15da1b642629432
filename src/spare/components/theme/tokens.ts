/*
 * Gathers the design values that components share: two brand colours taken from the antd
 * configuration, and one larger object for a theme provider. That object mixes fixed hex values
 * with entries read from the colour configuration, so a change there moves some of the colours
 * here and leaves others. For example, primary follows colors.black, while black and default keep
 * their own #121217.
 */
import { antdTheme } from '@/config/antdTheme';
import { colors } from '@/config/colors';

/**
 * The names keep the spelling of the antd configuration, so a value can be looked up under the
 * same key in both.
 */
export const AntTheme = {
  brand_primary: antdTheme.brand_primary,
  brand_primary_tap: antdTheme.brand_primary_tap,
};

/** Colours, spaces and text sizes for a theme provider. */
export const themeV2 = {
  colors: {
    black: '#121217',
    default: '#121217',
    white: colors.white,
    primary: colors.black,
    successGreen: '#2DCA72',
    successColor: colors.success,
    errorColor: colors.error,
    primaryPink: '#FF56DF',
    warningColor: '#FF8F1F',
    linkColor: colors.link,
    border: colors.line,
    placeholder: '#9E9E9E',
    page: colors.page,
    card: colors.white,
    mask: colors.mask,
    transparent: 'transparent',
    grey1: '#F7F7F8',
    grey2: '#EDEDF0',
    grey3: '#DFDFE4',
    grey4: '#C6C6CE',
    grey5: '#A3A3AD',
    grey6: '#82828C',
    grey7: '#62626B',
    grey8: '#484858',
  },
  text: { title: { fontSize: 20, fontWeight: '600' } },
  input: { fontSize: 16, lineHeight: 18 },
  layout: { gap: 12, paddingHorizontal: 20 },
  shadow: { shadowColor: '#A1A1A1', shadowOpacity: 0.25, shadowRadius: 16 },
  shadowCard: { shadowColor: '#A1A1A1', shadowOpacity: 0.1, shadowRadius: 16 },
  spacing: { s: 8, m: 12, l: 24, xl: 40 },
  signIn: { paddingHorizontal: 30 },
  textVariants: {
    header: { fontSize: 34, fontWeight: 'bold' },
    body: { fontSize: 16, lineHeight: 24 },
    defaults: { fontSize: 14 },
  },
} as const;
