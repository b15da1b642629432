/*
 * Centres an icon on a soft, rounded square of 40 by 40; size changes only the icon, so it has to
 * stay below 40 for the ground to show around it.
 */
import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { INK, SOFT } from './colors';

/** The icon at the head of a row or card. */
export const IconTile = ({ name, size }: { name: IconName; size: number }) => (
  <View style={styles.tile}>
    <LucideIcon name={name} size={size} color={INK} />
  </View>
);

const styles = StyleSheet.create({
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: SOFT,
  },
});
