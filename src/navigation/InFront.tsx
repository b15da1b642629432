import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '@/components/outOfReach';

/** Around every screen: browsers keep those that another one covers, and the keyboard would wander into them. */
export const InFront = ({ children }: { children: ReactNode }) => (
  <View {...outOfReach(!useIsFocused())} style={styles.screen}>
    {children}
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
