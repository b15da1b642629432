/*
 * Shows the consent line for goods from abroad: a checkbox followed by links to two pages of
 * terms. The ids of those pages come from the shop's configuration, while the tick itself belongs
 * to the parent, where `useCheckout` blocks the order as long as it is missing.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { goodsOverseasService } from '@/services/catalogue';
import { CartCheckbox } from '../rows/CartCheckbox';

interface Props {
  checked: boolean;
  onChange: (checked: boolean) => void;
}

/** The terms of goods from abroad, which the member accepts. */
export function OverseasAgreement({ checked, onChange }: Props) {
  // Undefined until the configuration has arrived. The row is drawn regardless, so the member can
  // tick the box before the links lead anywhere.
  const { value: pages } = useLoad(signal => goodsOverseasService.configInfo({}, { signal }), {
    quiet: true,
  });
  return (
    <View style={styles.row}>
      <CartCheckbox checked={checked} onPress={onChange} accessibilityLabel={tx('我接受')}>
        <Text style={styles.text}>我接受</Text>
      </CartCheckbox>
      <Terms title="《海淘用户协议》" page={pages?.consumer_rule_page_id} />
      <Text style={styles.text}>和</Text>
      <Terms title="《退换货规则》" page={pages?.refund_rule_page_id} />
    </View>
  );
}

function Terms({ title, page = 0 }: { title: string; page?: number }) {
  const navigation = useAppNavigation();
  return (
    <Press
      accessibilityRole="link"
      onPress={() => {
        // A missing id defaults to 0, so a press does nothing until a real page id is known.
        if (page > 0) navigation.navigate('page/detail', { id: page });
      }}
    >
      <Text style={[styles.text, styles.link]}>{title}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingHorizontal: 14 },
  text: { color: colors.second, fontSize: 13, lineHeight: 28 },
  link: { color: colors.link },
});
