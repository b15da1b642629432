/*
 * Draws a checkbox that is ticked, empty or mixed, and takes its children into the same press
 * area. It holds no state: `checked` comes from the owner, and a press only calls `onPress`.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { colors } from '@/config/colors';
import { lookStyles, useLook } from '@/theme/look';

interface Props {
  checked: boolean | 'mixed';
  accessibilityLabel: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Stands beside the box and belongs to it. */
  children?: ReactNode;
}

/**
 * The keys are the string forms of `checked`: the template below turns `true` into 'true' and
 * leaves 'mixed' as it is. Being truthy, 'mixed' also gets the colour of a ticked box.
 */
const ICONS = { mixed: 'checkbox-mixed', true: 'checkbox-marked', false: 'checkbox-blank-outline' } as const;

export function Tick({ checked, accessibilityLabel, onPress, style, children }: Props) {
  const styles = useStyles();
  const { muted } = useLook();
  return (
    <Press
      role="checkbox"
      aria-checked={checked}
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={[styles.tick, style]}
    >
      <LucideIcon
        name={ICONS[`${checked}`]}
        size={20}
        color={checked ? colors.playing : muted}
        strokeWidth={1.5}
      />
      {children}
    </Press>
  );
}

const useStyles = lookStyles(() => ({
  tick: { flexDirection: 'row', alignItems: 'center', gap: 6, minWidth: 36, minHeight: 44 },
}));
