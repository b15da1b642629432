/*
 * Shows the description of a group on a card under a fixed heading. The group is optional: while
 * it is undefined, or has no description, the card keeps its heading and shows an empty text.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import type { CheckinGroup } from '@/services/checkin';
import { lookStyles } from '@/theme/look';

/** How a group is played. */
export function CheckinIntro({ group }: { group?: CheckinGroup }) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        规则说明
      </Text>
      <Text style={styles.text}>{group?.desc ?? ''}</Text>
    </View>
  );
}

const useStyles = lookStyles(look => ({
  card: { gap: 10, marginHorizontal: 16, padding: 20, borderRadius: 18, backgroundColor: look.card },
  title: { color: look.ink, fontSize: 16, fontWeight: '600' },
  text: { color: look.body, fontSize: 15, lineHeight: 26 },
}));
