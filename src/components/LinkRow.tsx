import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { lookStyles, useLook } from '@/theme/look';
import { type IconName, LucideIcon } from './icons/LucideIcon';
import { Press, type PressProps } from './Press';
import { Text } from './Text';

interface Props extends Pick<PressProps, 'accessibilityRole' | 'onPress' | 'style'> {
  /** Stands before the texts: an icon or a picture. */
  lead?: ReactNode;
  title: ReactNode;
  /** Stands below the title. */
  text?: ReactNode;
  /** Stands at the right. */
  value?: string;
  /** In place of the arrow. */
  mark?: IconName;
  /** A line parts it from the row above. */
  divided?: boolean;
}

/** A row that leads on. */
export function LinkRow({ lead, title, text, value, mark, divided, style, ...press }: Props) {
  const styles = useStyles();
  const { faint } = useLook();
  return (
    <Press {...press} style={[styles.row, divided && styles.divided, style]}>
      {lead}
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {typeof text === 'string' ? <Text style={styles.text}>{text}</Text> : text}
      </View>
      {value !== undefined && <Text style={[styles.text, styles.value]}>{value}</Text>}
      <LucideIcon name={mark ?? 'chevron-right'} size={18} color={faint} />
    </Press>
  );
}

const useStyles = lookStyles(look => ({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: look.card,
  },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: look.line },
  texts: { flex: 1, gap: 4 },
  title: { color: look.ink, fontSize: 15, lineHeight: 21 },
  text: { color: look.muted, fontSize: 13, lineHeight: 18 },
  value: { flexShrink: 1, maxWidth: '60%' },
}));
