/*
 * Offers to pay a part of an order with coins, with an icon that explains the rules. The row keeps
 * no state of its own: used and saving come from the parent, and both the switch and the button of
 * the alert report through onChange.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { checkoutRow } from '@/pages/cart/shared/CheckoutRow';
import { systemAlert } from '@/platform/systemAlert';
import type { Amount } from '@/services/goodsRecords';
import { Switch } from '@/ui';

interface Props {
  coins: number;
  used: boolean;
  /** What they take off the price, once it has been asked with them. */
  saving?: Amount;
  onChange: (used: boolean) => void;
}

const RULES = ['不同商品的可使用积分比例不同', '实际可抵扣的积分以订单优惠后的实付金额计算为准'];

/** Whether the member's coins pay a part. */
export function CoinsRow({ coins, used, saving, onChange }: Props) {
  function explain() {
    // Number(undefined) is NaN, which isn't above 0, so the general sentence shows as long as
    // there is no saving to name.
    const worth = Number(saving) > 0 ? `本单积分抵扣 ¥${saving}` : '使用后，订单会显示抵扣的金额';
    const text = [worth, ...RULES].map(line => tx(line)).join('\n');
    systemAlert('积分使用规则', text, [{ text: '知道了', onPress: () => onChange(true) }]);
  }
  return (
    <View style={checkoutRow.row}>
      <Text style={checkoutRow.title}>{`共 ${coins} 枚，积分抵扣`}</Text>
      <LucideIcon
        name="help-circle"
        size={16}
        color={colors.faint}
        accessibilityLabel={tx('积分使用规则')}
        onPress={explain}
      />
      <Switch accessibilityLabel={tx('积分抵扣')} checked={used} onChange={onChange} style={styles.switch} />
    </View>
  );
}

/**
 * The auto margin takes up the free space and pushes the switch to the end of the row.
 */
const styles = StyleSheet.create({ switch: { marginLeft: 'auto' } });
