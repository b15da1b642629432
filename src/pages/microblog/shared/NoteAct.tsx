import { StyleSheet } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { useLook } from '@/theme/look';

interface Props {
  icon: IconName;
  /** What a tap does. */
  name: string;
  /** How often it has been done. */
  count?: number | string;
  /** The name stands there as long as there is no count. */
  named?: boolean;
  /** Of a mark that the member can take back: whether it is set. */
  marked?: boolean;
  markColor?: string;
  size?: number;
  onPress: () => void;
}

/** One of the things to do about a note or comment, with how many have done it. */
export function NoteAct({
  icon,
  name,
  count,
  named,
  marked,
  markColor = colors.brand,
  size = 18,
  onPress,
}: Props) {
  const { muted } = useLook();
  const color = marked ? markColor : muted;
  const number = Number(count) || 0;
  return (
    <Press
      repeats={marked !== undefined}
      accessibilityLabel={count === undefined ? tx(name) : `${tx(name)} ${number}`}
      aria-pressed={marked}
      onPress={onPress}
      style={styles.act}
    >
      <LucideIcon name={icon} size={size} color={color} fill={marked ? color : 'none'} />
      <Text style={{ color, fontSize: 13 }}>{number ? String(number) : named ? name : ''}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  act: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 44 },
});
