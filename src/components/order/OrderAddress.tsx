/*
 * Shows a white block with an icon beside two texts: name and phone on the first line, the address
 * below. The texts take the width that the icon leaves, so a long address wraps.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

/**
 * A missing name or phone is dropped before joining, so the other stands without stray spaces.
 */
interface Props {
  name?: string;
  phone?: string;
  address?: string;
}

/** Who receives an order, and where. */
export const OrderAddress = ({ name, phone, address = '' }: Props) => (
  <View style={styles.block}>
    <LucideIcon name="area" size={18} color={colors.brand} style={styles.icon} />
    <View style={styles.texts}>
      <Text style={styles.name}>{[name, phone].filter(Boolean).join('  ')}</Text>
      <Text style={styles.where}>地址：{address}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { flexDirection: 'row', gap: 12, padding: 16, backgroundColor: colors.white },
  icon: { marginTop: 2 },
  texts: { flex: 1, gap: 4 },
  name: { color: colors.text, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  where: { color: colors.second, fontSize: 13, lineHeight: 19 },
});
