import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/config/colors';

/** One order of a list: its header, goods and footer. */
export const OrderCard = ({ children }: { children?: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

/** Shows nothing. */
export const OrderCardButton = (_: { text?: string; active?: boolean }) => <View />;

const styles = StyleSheet.create({ card: { marginTop: 8, backgroundColor: colors.white } });
