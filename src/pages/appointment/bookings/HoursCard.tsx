/*
 * Shows the hours a member has left on a gradient card, with their phone or name and a summary of
 * the packages. All of it is computed from the props at each render. While the packages are
 * unknown, dashes and a hint take the place of the figures.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import type { AppointmentClientContext, HourPackage } from '../shared/records';
import { formatHour } from '../shared/texts';
import { availableHours, expiringPackages } from './bookingFilters';

interface Props {
  context?: AppointmentClientContext | null;
  packages: HourPackage[];
  /** The packages have not been read. */
  unknown: boolean;
}

/** The class hours that the member has left. */
export function HoursCard({ context, packages, unknown }: Props) {
  const member = context?.currentMember;
  // The package summary goes before the member's own balance. With ?? a balance of 0 counts as an
  // answer and does not fall through to the other source.
  const balance = context?.packageSummary?.remainingHourBalance ?? member?.remainingHourBalance;
  // Any package makes the packages the source of the figure; the balance serves only for an empty
  // list.
  const hours = packages.length > 0 ? availableHours(packages) : balance;
  // An empty list does not tell "none" from "not read", so unknown decides; otherwise unread
  // packages would be told as 0.
  const summary = unknown
    ? '课时包信息待刷新'
    : `${packages.length} 个课时包 · 30 天内到期 ${expiringPackages(packages)} 个`;
  return (
    <LinearGradient colors={['#111827', '#1F2937']} style={styles.card}>
      <Text style={styles.label}>可用课时</Text>
      <View style={styles.line}>
        <Text style={styles.hours}>{unknown ? '--' : formatHour(hours)}</Text>
        <Text style={styles.unit}>课时</Text>
      </View>
      <Text style={styles.label}>
        {member?.phone || member?.name || '会员'} · {summary}
      </Text>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: 22, overflow: 'hidden' },
  label: { color: '#9CA3AF', fontSize: 13, lineHeight: 18 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 6, marginTop: 4, marginBottom: 8 },
  hours: { color: '#FFFFFF', fontSize: 40, lineHeight: 48, fontWeight: '700' },
  unit: { color: '#D1D5DB', fontSize: 14 },
});
