/*
 * A header button that switches managing on and off, labelled with what the press will do.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { ThemeHeaderButton } from '@/components/theme/ThemeHeaderButton';
import { colors } from '@/config/colors';
import type { Cart } from './useCart';
import type { Managing } from './useManaging';

/**
 * Without lines there is nothing to choose, so the button goes away; `useManaging` ends the mode
 * by itself then.
 */
export const ManageSwitch = ({ cart, managing }: { cart: Cart; managing: Managing }) =>
  cart.lines.length > 0 ? (
    <ThemeHeaderButton onPress={managing.toggle} buttonStyle={styles.button}>
      <Text style={styles.text}>{managing.on ? '完成' : '管理'}</Text>
    </ThemeHeaderButton>
  ) : null;

const styles = StyleSheet.create({
  button: { paddingRight: 0 },
  text: { color: colors.text, fontSize: 15 },
});
