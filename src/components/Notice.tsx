import { View } from 'react-native';
import { lookStyles, useLook } from '@/theme/look';
import { type IconName, LucideIcon } from './icons/LucideIcon';
import { SmallButton } from './SmallButton';
import { Text } from './Text';

export interface NoticeProps {
  icon?: IconName;
  iconSize?: number;
  title: string;
  text?: string;
  /** The button's text; without one there is no button. */
  action?: string;
  onPress?: () => void;
  /** It stands among other content, whose margins it has. */
  within?: boolean;
}

/** In place of content when there is none to show: what is so, and what the member can do. */
export function Notice({
  icon = 'inbox',
  iconSize = 38,
  title,
  text,
  action,
  onPress,
  within = false,
}: NoticeProps) {
  const styles = useStyles();
  const { faint } = useLook();
  return (
    <View style={!within && styles.area}>
      <View style={styles.card}>
        <LucideIcon name={icon} size={iconSize} color={faint} strokeWidth={1.5} />
        <Text style={styles.title}>{title}</Text>
        {text !== undefined && text !== '' && <Text style={styles.text}>{text}</Text>}
        {action && <SmallButton large kind="main" label={action} onPress={onPress} style={styles.action} />}
      </View>
    </View>
  );
}

const useStyles = lookStyles(look => ({
  area: { flex: 1, justifyContent: 'center', padding: 16, paddingBottom: 80 },
  card: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 10,
    padding: 28,
    borderRadius: 18,
    backgroundColor: look.card,
  },
  title: { marginTop: 4, color: look.ink, fontSize: 17, fontWeight: '600', textAlign: 'center' },
  text: { color: look.muted, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  action: { marginTop: 8 },
}));
