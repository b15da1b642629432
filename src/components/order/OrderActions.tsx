import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrderButton } from './OrderButton';

/** The studio's yes or no. */
export type Flag = boolean | number | undefined;

/** What can be done with an order. */
export interface OrderActionProps {
  showCancelBtn?: Flag;
  showLogisticsBtn?: Flag;
  showEvaluateBtn?: Flag;
  showPayBtn?: Flag;
  showReceiveBtn?: Flag;
  onCancel?: () => void;
  onLogistics?: () => void;
  onEvaluate?: () => void;
  onPay?: () => void;
  onReceive?: () => void;
}

export interface OrderAction extends ComponentProps<typeof OrderButton> {
  text: string;
  shown: Flag;
}

/** Those of the buttons that are to be shown, at the right end of a row. */
export const OrderActions = ({ actions }: { actions: OrderAction[] }) => (
  <View style={styles.row}>
    {actions.map(({ shown, ...button }) => !!shown && <OrderButton key={button.text} {...button} />)}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 10 },
});
