/*
 * Draws a pen button that opens the `microblog/add` screen without params, white unless the header
 * passes another color.
 */
import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';

/** Leads from a header to a new plain note. */
export function WriteNote({ color = colors.white }: { color?: string }) {
  const navigation = useAppNavigation();
  return (
    <Press
      accessibilityLabel={tx('发布')}
      onPress={() => navigation.navigate('microblog/add')}
      style={styles.button}
    >
      <LucideIcon name="square-pen" size={20} color={color} />
    </Press>
  );
}

/**
 * The icon is 20 wide in a box of 44: `flex-end` sets it against the right edge, so the spare
 * touch width lies to its left.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
});
