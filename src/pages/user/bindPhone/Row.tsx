/*
 * Draws the frame of a form field: an icon, whatever children it is given, and a message below
 * when there is one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { cardBackgroundColor } from '@/config/config';

export interface RowProps {
  icon: IconName;
  /** What is wrong with the value. */
  message?: string;
  children: ReactNode;
}

/**
 * An empty message counts as none, for the border as for the text. The live region lets Android's
 * screen reader read a message out when it changes, without moving the focus.
 */
export const Row = ({ icon, message, children }: RowProps) => (
  <View>
    <View style={[styles.row, !!message && styles.wrong]}>
      <LucideIcon name={icon} size={20} color="rgba(255,255,255,0.6)" />
      {children}
    </View>
    {!!message && (
      <Text accessibilityLiveRegion="polite" style={styles.message}>
        {message}
      </Text>
    )}
  </View>
);

/**
 * The border is there all the time but transparent, so an error changes its colour and doesn't
 * shift the children.
 */
const styles = StyleSheet.create({
  row: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: cardBackgroundColor,
  },
  wrong: { borderColor: '#EE3425' },
  message: { marginTop: 6, marginLeft: 16, color: '#EE3425', fontSize: 12, lineHeight: 16 },
});
