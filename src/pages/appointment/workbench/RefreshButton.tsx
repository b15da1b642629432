/*
 * Draws the round icon button that refreshes the workbench, leaving the work to its caller.
 */
import { Pressable, StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { APPOINTMENT_NAV_ACTION_BACKGROUND, APPOINTMENT_NAV_ACTION_TEXT } from '../shared/ui/pageStyle';

/**
 * The icon has no text, so the label is what screen readers tell of it. With the hitSlop of 6 the
 * 34 wide button takes presses over 46.
 */
export const RefreshButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="刷新老师工作台"
    hitSlop={6}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <LucideIcon name="refresh-cw" size={17} color={APPOINTMENT_NAV_ACTION_TEXT} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: APPOINTMENT_NAV_ACTION_BACKGROUND,
  },
  pressed: { opacity: 0.6 },
});
