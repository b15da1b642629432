import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '@/components/outOfReach';
import { useTop } from './covers';

/** Holds the screens: out of reach while something lies over them. */
export const Ground = ({ children }: { children: ReactNode }) => (
  <View {...outOfReach(useTop() !== undefined)} style={styles.ground}>
    {children}
  </View>
);

const styles = StyleSheet.create({ ground: { flex: 1 } });
