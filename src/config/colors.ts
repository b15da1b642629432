/** Every colour that has a name; whatever else names colours reads them here. */
export const colors = {
  black: '#000000',
  white: '#FFFFFF',
  brand: '#BB0724',
  brandTap: '#D8082A',
  gold: '#E8D5A5',
  /** The track that plays, and how far it is. */
  playing: '#FFD479',
  price: '#EE3B40',
  error: '#EE3425',
  success: '#42937D',
  link: '#1677ff',
  switchedOn: '#4DD865',
  mask: 'rgba(0,0,0,0.5)',

  /** The dark screens, from their ground up. */
  night: '#0E0B11',
  nightPage: '#0D0A0E',
  nightRaised: '#1F1C25',
  nightCard: 'rgba(255,255,255,0.06)',
  nightField: 'rgba(255,255,255,0.08)',
  nightSecond: 'rgba(255,255,255,0.6)',
  nightHint: 'rgba(255,255,255,0.5)',
  /** The brand as text, where its red would be too dark to read. */
  nightBrand: '#FF5A6E',

  /** The shop's light screens. */
  page: '#F8F8F8',
  line: '#EEEEEE',
  text: '#333333',
  second: '#666666',
  /** Texts that stand back. */
  quiet: '#707070',
  /** Icons, and the texts for which the design asks it: others would be too light to read. */
  faint: '#999999',
  hint: '#BBBBBB',
  off: '#CCCCCC',
};

/** What all screens share, on light and on dark ground. */
export const looks = {
  light: {
    ink: '#111827',
    body: '#4B5563',
    muted: '#6B7280',
    /** Icons: too light for texts. */
    faint: '#9CA3AF',
    card: colors.white,
    /** Grounds and rules on a card or sheet. */
    soft: '#F3F4F6',
    line: '#E5E7EB',
    sheet: colors.white,
    /** The main button. */
    action: '#111827',
    disabled: '#D1D5DB',
    /** What is chosen among others, and the text on it. */
    chosen: '#111827',
    onChosen: colors.white,
    link: colors.link,
    /** The brand as text and outline. */
    accent: colors.brand,
    /** Behind what a message has led to. */
    pointed: '#FFFBD6',
  },
  dark: {
    ink: colors.white,
    body: '#C9C6CC',
    muted: '#969699',
    faint: '#666666',
    card: colors.nightCard,
    soft: colors.nightField,
    line: 'rgba(255,255,255,0.12)',
    sheet: colors.nightRaised,
    action: colors.brand,
    disabled: 'rgba(255,255,255,0.12)',
    chosen: colors.white,
    onChosen: colors.night,
    link: '#7EA6FF',
    accent: colors.nightBrand,
    pointed: 'rgba(232,213,165,0.14)',
  },
};
