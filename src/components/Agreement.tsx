/*
 * Draws one tappable line with a check icon, the lead word and the names of two documents; a press
 * on it opens the agreement page in the webView screen. The icon is fixed: nothing here stores a
 * consent.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/config/colors';
import { agreementUrl } from '@/config/config';
import { useLocale } from '@/i18n/LocaleProvider';
import { LucideIcon } from './icons/LucideIcon';
import { useAppNavigation } from './navigation';
import { Press } from './Press';
import { Text } from './Text';

interface Props {
  centred?: boolean;
  /** What the member does with the documents. */
  lead?: string;
}

/** Says what the member agrees to, and opens it. */
export function Agreement({ centred = false, lead = '同意' }: Props) {
  const navigation = useAppNavigation();
  // Needed for the spacing alone: en-US puts a space between the lead and the document names,
  // other locales run them together.
  const { locale } = useLocale();
  return (
    <Press
      accessibilityRole="link"
      hitSlop={8}
      onPress={() => navigation.navigate('webView', { url: agreementUrl })}
      style={[styles.row, centred && styles.centred]}
    >
      <LucideIcon name="check-circle" size={18} color={colors.nightBrand} />
      <Text style={styles.text}>
        {lead}
        {locale === 'en-US' && ' '}
        <Text style={styles.documents}>《用户协议》和《隐私协议》</Text>
      </Text>
    </Press>
  );
}

/**
 * flexShrink lets a long text wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  centred: { justifyContent: 'center' },
  text: { flexShrink: 1, color: colors.white, fontSize: 14, lineHeight: 20, userSelect: 'none' },
  documents: { color: colors.nightBrand, fontWeight: '600' },
});
