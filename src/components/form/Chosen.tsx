/*
 * Shows the chosen text, or else the placeholder, with an arrow behind it, as one press area.
 * Colours and text size depend on whether the row stands on dark ground.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { txOptional } from '@/i18n/tx';
import { DarkGround } from '@/theme/look';

interface ChosenProps {
  /** What is chosen from, for a screen reader. */
  title?: string;
  /**
   * An empty string counts as nothing chosen, just like a missing value.
   */
  chosen?: string;
  /** Shown while nothing is chosen. */
  placeholder?: string;
  onPress: () => void;
}

/** What has been chosen; a press opens the picker. */
export function Chosen({ title = '', chosen, placeholder = '', onPress }: ChosenProps) {
  const dark = use(DarkGround);
  // The same text is drawn and read out after the title; `trim` removes the space left over when
  // one of the two is empty.
  const shown = txOptional(chosen || placeholder);
  return (
    <Press
      accessibilityLabel={`${txOptional(title)} ${shown}`.trim()}
      hitSlop={12}
      onPress={onPress}
      style={styles.row}
    >
      <Text style={[styles.text, dark && styles.dark, !chosen && (dark ? styles.darkHint : styles.hint)]}>
        {shown}
      </Text>
      <LucideIcon name="chevron-right" size={16} color={colors.off} />
    </Press>
  );
}

/**
 * Later styles win: on dark ground `dark` raises the size to 16, and `darkHint` then changes only
 * the colour, so a placeholder is as large as a choice.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, fontSize: 15, lineHeight: 20, color: colors.text },
  hint: { color: colors.quiet },
  dark: { fontSize: 16, color: colors.white },
  darkHint: { color: colors.nightHint },
});
