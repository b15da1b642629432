/*
 * Draws one pressable line of the checkout list: a title, the present choice beside it and a
 * chevron. It holds no state and only reports the press; the parent opens whatever changes the
 * value and passes the new one back in.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

interface Props {
  title: ReactNode;
  /** What is chosen now. */
  value: string;
  onPress: () => void;
}

/** A choice of the checkout, made in a sheet of its own. */
export const CheckoutRow = ({ title, value, onPress }: Props) => (
  <Press onPress={onPress} style={checkoutRow.row}>
    <Text style={checkoutRow.title}>{title}</Text>
    <Text numberOfLines={1} style={styles.value}>
      {value}
    </Text>
    <LucideIcon name="chevron-right" size={16} color={colors.off} />
  </Press>
);

/**
 * The component above can use this constant because its body runs at render, after the module has
 * been evaluated.
 */
export const checkoutRow = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  title: { color: colors.text, fontSize: 14 },
});

const styles = StyleSheet.create({
  value: { flex: 1, color: colors.second, fontSize: 14, textAlign: 'right' },
});
