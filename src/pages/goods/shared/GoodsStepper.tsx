import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { toasts } from '@/utils/toasts';

interface Props {
  stock: number;
  /** The most that can be taken, where that is less than the stock. */
  most?: number;
  value: number;
  /** Says nothing at either end. */
  quiet?: boolean;
  onChange: (count: number) => void;
}

/** How many of a goods the member takes, from 1 to the most there is. */
export function GoodsStepper({ stock, most = stock, value, quiet = false, onChange }: Props) {
  function step(by: 1 | -1) {
    // More than there is comes down to it at once.
    const next = by < 0 ? Math.min(value - 1, most) : value + 1;
    if (by < 0 ? next < 1 : next > most) {
      const withinStock = by > 0 && next <= stock;
      if (!quiet && !withinStock) toasts.info(stock < 1 ? '没有库存了' : by < 0 ? '至少一件' : '超出库存');
      return;
    }
    onChange(next);
  }

  return (
    <View style={styles.row}>
      <StepButton icon="minus" label="减少数量" off={value === 1 || most < 1} onPress={() => step(-1)} />
      <Text accessibilityLabel={tx('数量')} style={styles.value}>
        {value}
      </Text>
      <StepButton icon="plus" label="增加数量" off={value >= most} onPress={() => step(1)} />
    </View>
  );
}

interface ButtonProps {
  icon: IconName;
  label: string;
  /** It looks so, but still tells why. */
  off: boolean;
  onPress: () => void;
}

const StepButton = ({ icon, label, off, onPress }: ButtonProps) => (
  <Press repeats accessibilityLabel={tx(label)} onPress={onPress} style={[styles.button, off && styles.off]}>
    <LucideIcon name={icon} size={16} color={off ? colors.off : colors.text} />
  </Press>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  button: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: '#F4F4F4',
  },
  off: { backgroundColor: colors.page },
  value: {
    minWidth: 36,
    color: colors.text,
    fontSize: 15,
    fontWeight: '600',
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
  },
});
