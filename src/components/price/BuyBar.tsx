import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/MainButton';

interface Props {
  /** The price, as it is paid. */
  children: ReactNode;
  label?: string;
  busy?: boolean;
  onBuy: () => void;
}

/** At the foot of what is sold: its price, and the button that buys it. */
export const BuyBar = ({ children, label = '购买', busy, onBuy }: Props) => (
  <View style={styles.bar}>
    {children}
    <View style={styles.button}>
      <MainButton label={label} busy={busy} onPress={onBuy} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  button: { flexShrink: 1, width: 150 },
});
