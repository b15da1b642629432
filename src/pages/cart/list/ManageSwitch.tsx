import { StyleSheet } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { Cart } from './useCart';
import type { Managing } from './useManaging';

export const ManageSwitch = ({ cart, managing }: { cart: Cart; managing: Managing }) =>
  cart.lines.length > 0 ? (
    <Press onPress={managing.toggle} style={styles.button}>
      <Text style={styles.text}>{managing.on ? '完成' : '管理'}</Text>
    </Press>
  ) : null;

const styles = StyleSheet.create({
  button: { height: 40, justifyContent: 'center', paddingLeft: 15 },
  text: { color: colors.text, fontSize: 15 },
});
