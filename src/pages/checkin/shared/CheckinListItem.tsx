/*
 * Draws a group as a card with its cover, title, period and present state, and opens the group's
 * page on a press. The state isn't read from the group but worked out from its start and end and
 * the time that useTime supplies. Callers can put content of their own between the title and the
 * foot.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useColumnWidth } from '@/components/useColumnWidth';
import { useTime } from '@/components/useTime';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { CheckinGroup } from '@/services/checkin';
import { lookStyles } from '@/theme/look';
import { Time } from '@/utils/time';
import { periodOf } from './period';

interface Props {
  group: CheckinGroup;
  /** Between its title and its dates. */
  children?: ReactNode;
}

/**
 * Indexed by what Time.status returns, so the order must match it: 2 is the ended state, which
 * takesSignIns also relies on.
 */
const STATES = ['未开始', '进行中', '已结束'];
/**
 * The margin on either side of the card. The width is computed from the same number, so change it
 * here only, or picture and card no longer fit.
 */
const SIDE = 16;

/** A check-in group in a list; it leads to its page. */
export function CheckinListItem({ group, children }: Props) {
  const styles = useStyles();
  const width = useColumnWidth(1, SIDE);
  const navigation = useAppNavigation();
  const { id, title, img, start_time, end_time } = group;
  // An empty period also hides the state, which would mean nothing without dates.
  const period = periodOf(group);
  const state = useTime(now => Time.status(start_time, end_time, now));
  // push adds a page even if another group's page is already open beneath.
  return (
    <Press
      accessibilityRole="link"
      onPress={() => navigation.push('checkin/detail', { id, nav_title: title })}
      style={styles.card}
    >
      <ImageCache source={{ uri: img }} style={{ width, height: width / 2 }} />
      <View style={fixed.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {written(title)}
        </Text>
        {children}
        <View style={fixed.foot}>
          <Text style={styles.period}>{period}</Text>
          {period !== '' && <Text style={fixed.state}>{STATES[state]}</Text>}
        </View>
      </View>
    </Press>
  );
}

const fixed = StyleSheet.create({
  texts: { gap: 6, padding: 16 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  state: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    color: colors.white,
    backgroundColor: colors.brand,
    fontSize: 11,
  },
});

const useStyles = lookStyles(look => ({
  card: {
    marginHorizontal: SIDE,
    marginBottom: 12,
    borderRadius: 18,
    overflow: 'hidden',
    backgroundColor: look.card,
  },
  title: { color: look.ink, fontSize: 16, fontWeight: '600' },
  period: { flexShrink: 1, color: look.muted, fontSize: 12 },
}));
