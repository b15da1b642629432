/*
 * Lets the member choose between money back alone and a return of the goods, then goes on to the
 * application form with the line's id and the chosen type. OrderLineFrame supplies the line, whose
 * is_virtual decides which choices are offered.
 */
import { StackActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { LinkRow } from '@/components/LinkRow';
import { useAppNavigation, useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { colors } from '@/config/colors';
import { OrderLineFrame } from './OrderLineFrame';

export const screenProps = { options: standardOptions() };

interface Choice {
  /**
   * Travels to the form as a route parameter and also serves as the React key, so no two choices
   * offered together may share it.
   */
  refund_type: 1 | 2;
  icon: IconName;
  title: string;
  text: string;
}

const money: Choice = {
  refund_type: 1,
  icon: 'wallet-outline',
  title: '仅退款',
  text: '未收到货，或与商家协商一致不用退货',
};
/**
 * Type 2 makes the form ask whether the goods have arrived. A line with is_virtual 1 isn't offered
 * this choice.
 */
const goodsToo: Choice = {
  refund_type: 2,
  icon: 'rotate-ccw',
  title: '退货退款',
  text: '已收到货，需要退还商品',
};

/** Whether the goods go back along with the money. */
export default function ServiceTypeImpl() {
  const navigation = useAppNavigation();
  const { id } = useParams<'refund/serviceType'>();
  return (
    <OrderLineFrame id={id} title="选择服务类型">
      {line => (
        <View style={styles.choices}>
          {(line.is_virtual === 1 ? [money] : [money, goodsToo]).map(({ refund_type, icon, title, text }) => (
            <LinkRow
              key={refund_type}
              lead={<LucideIcon name={icon} size={22} color={colors.brand} />}
              title={title}
              text={text}
              // Back leads to the order.
              onPress={() =>
                navigation.dispatch(StackActions.replace('refund/serviceApply', { id, refund_type }))
              }
            />
          ))}
        </View>
      )}
    </OrderLineFrame>
  );
}

/**
 * The gap of one hairline lets the background through as a thin divider between the rows.
 */
const styles = StyleSheet.create({
  choices: { gap: StyleSheet.hairlineWidth },
});
