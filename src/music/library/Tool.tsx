import type { ReactNode } from 'react';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { lookStyles, useLook } from '@/theme/look';

interface Props {
  icon: IconName;
  label: string;
  disabled?: boolean;
  /** Without a ground of its own: one of several that stand in a row of a list. */
  plain?: boolean;
  /** Takes the icon's place. */
  sign?: ReactNode;
  accessibilityLabel?: string;
  onPress: () => void;
}

/** One of the things to do with a list or with one of its rows. */
export function Tool({ icon, label, disabled, plain = false, sign, accessibilityLabel, onPress }: Props) {
  const styles = useStyles();
  const { body, muted } = useLook();
  return (
    <Press
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      onPress={onPress}
      style={[styles.tool, plain ? styles.plain : styles.pill, disabled && styles.disabled]}
    >
      {sign ?? <LucideIcon name={icon} size={plain ? 14 : 16} color={plain ? muted : body} />}
      <Text numberOfLines={1} style={[styles.label, plain && styles.plainLabel]}>
        {label}
      </Text>
    </Press>
  );
}

const useStyles = lookStyles(look => ({
  tool: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  pill: { minHeight: 36, paddingHorizontal: 14, borderRadius: 18, backgroundColor: look.soft },
  plain: { minHeight: 32, gap: 4 },
  disabled: { opacity: 0.45 },
  label: { flexShrink: 1, color: look.body, fontSize: 13 },
  plainLabel: { color: look.muted, fontSize: 12 },
}));
