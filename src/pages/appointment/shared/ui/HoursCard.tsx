/*
 * Shows the current store, the hours left and a line about the member and the packages. The caller
 * passes in the context and the packages; either may be absent, and each has its own placeholder.
 * useTime supplies the time by which the expiring packages are counted.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { useTime } from '@/components/useTime';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { AppointmentClientContext, HourPackage } from '../api/records';
import { expiringPackages, memberHours } from '../rules/classHours';
import { formatHour } from '../rules/texts';
import { FAINT, INK } from './colors';

interface Props {
  /**
   * While it is absent the store's line holds a single space, which keeps the line's height.
   */
  context?: AppointmentClientContext | null;
  /** Absent where they could not be read. */
  packages?: HourPackage[];
  /** Says how many packages expire soon. */
  expiring: (count: number) => string;
  ground?: readonly [string, string];
}

/**
 * Kept outside the component so that the default is the same array on each render; as const makes
 * it the pair that ground asks for.
 */
const GROUND = [INK, '#1F2937'] as const;

/** The class hours that the member has left. */
export function HoursCard({ context, packages, expiring, ground = GROUND }: Props) {
  const member = context?.currentMember;
  // Absent packages count as an empty list here, but summary then leaves the count out.
  const soon = useTime(now => expiringPackages(packages ?? [], now));
  // An empty list differs from an absent one: it reads as 0 packages, while an absent one gives
  // the text for data still to be refreshed, and -- for the hours.
  const summary = packages ? `${packages.length} 个课时包 · ${expiring(soon)}` : '课时包信息待刷新';
  return (
    <LinearGradient colors={ground} style={styles.card}>
      <Text style={styles.label}>当前门店</Text>
      <Text numberOfLines={1} style={styles.store}>
        {context ? written(context.currentStore?.name) || '未选择门店' : ' '}
      </Text>
      <Text style={styles.label}>可用课时</Text>
      <View style={styles.line}>
        <Text style={styles.hours}>{packages ? formatHour(memberHours(packages, context)) : '--'}</Text>
        <Text style={styles.unit}>课时</Text>
      </View>
      <Text style={styles.label}>
        {member?.phone || written(member?.name) || '会员'} · {summary}
      </Text>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: 22, overflow: 'hidden' },
  label: { color: FAINT, fontSize: 13, lineHeight: 18 },
  store: {
    marginTop: 2,
    marginBottom: 14,
    color: colors.white,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: '600',
  },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 6, marginTop: 4, marginBottom: 8 },
  hours: { color: colors.white, fontSize: 40, lineHeight: 48, fontWeight: '700' },
  unit: { color: '#D1D5DB', fontSize: 14 },
});
