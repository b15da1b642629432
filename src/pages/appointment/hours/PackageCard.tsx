/*
 * Shows one package of class hours: its title, expiry, state, the hours free to book, a bar of the
 * share left, and the hours held by bookings. packageTexts works out the figures and decides what
 * is unknown; the card only lays them out. The tag turns green by isUsable, while its words come
 * from the state alone.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import type { HourPackage } from '../shared/api/records';
import { isUsable } from '../shared/rules/classHours';
import { packageStateText } from '../shared/rules/states';
import { INK, LINE, MUTED } from '../shared/ui/colors';
import { pageStyles } from '../shared/ui/pageStyle';
import { Tag } from '../shared/ui/Tag';
import { packageTexts } from './packageView';

interface Props {
  hourPackage: HourPackage;
  /**
   * Sets the calendar day of the expiry: the same moment can be a day later at the store than in
   * UTC.
   */
  timeZone?: string;
}

export function PackageCard({ hourPackage, timeZone }: Props) {
  // share is undefined for a term entitlement or a package without total hours, and then there is
  // no bar. A share of 0 still draws the empty track, as for a lapsed package.
  const { expiry, available, share, occupied, unconsumed } = packageTexts(hourPackage, timeZone);
  // 7.5 of 10 hours gives a share of 0.75 and a bar 75% wide. packageTexts caps the share at 1, so
  // the bar does not outgrow its track.
  return (
    <View style={pageStyles.card}>
      <View style={styles.head}>
        <View style={styles.fill}>
          <Text style={styles.title}>{written(hourPackage.title)}</Text>
          <Text style={styles.expiry}>到期：{expiry}</Text>
        </View>
        <Tag
          tone={isUsable(hourPackage) ? 'green' : 'grey'}
          text={packageStateText(Number(hourPackage.state))}
        />
      </View>
      <Text style={styles.available}>{available}</Text>
      {share !== undefined && (
        <View style={styles.bar}>
          <View style={[styles.left, { width: `${share * 100}%` }]} />
        </View>
      )}
      <View style={styles.rest}>
        <Text style={styles.text}>已预约待结算：{occupied}</Text>
        <Text style={styles.text}>剩余（含预占）：{unconsumed}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minWidth: 0 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  title: { color: INK, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  expiry: { marginTop: 3, color: MUTED, fontSize: 13, lineHeight: 18 },
  available: { marginTop: 12, color: INK, fontSize: 19, lineHeight: 26, fontWeight: '700' },
  bar: { height: 5, marginTop: 10, borderRadius: 3, backgroundColor: LINE, overflow: 'hidden' },
  left: { height: '100%', borderRadius: 3, backgroundColor: INK },
  rest: { gap: 4, marginTop: 12 },
  text: { color: MUTED, fontSize: 13, lineHeight: 18 },
});
