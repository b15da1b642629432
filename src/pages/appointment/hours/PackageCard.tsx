import { StyleSheet, Text, View } from 'react-native';
import type { HourPackage } from '../shared/api/records';
import { packageStateText } from '../shared/rules/states';
import { packageTexts } from './packageView';

interface Props {
  hourPackage: HourPackage;
  timeZone?: string;
}

export function PackageCard({ hourPackage, timeZone }: Props) {
  const { expiry, available, share, occupied, unconsumed } = packageTexts(hourPackage, timeZone);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.fill}>
          <Text style={styles.title}>{hourPackage.title}</Text>
          <Text style={styles.expiry}>到期：{expiry}</Text>
        </View>
        <Text style={styles.state}>{packageStateText(Number(hourPackage.state))}</Text>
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
  card: { padding: 16, borderRadius: 18, backgroundColor: '#FFFFFF' },
  fill: { flex: 1, minWidth: 0 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  title: { color: '#111827', fontSize: 16, lineHeight: 22, fontWeight: '600' },
  expiry: { marginTop: 3, color: '#6B7280', fontSize: 13, lineHeight: 18 },
  state: {
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    color: '#047857',
    fontSize: 12,
    fontWeight: '600',
    backgroundColor: '#ECFDF5',
  },
  available: { marginTop: 12, color: '#111827', fontSize: 19, lineHeight: 26, fontWeight: '700' },
  bar: { height: 5, marginTop: 10, borderRadius: 3, backgroundColor: '#E5E7EB', overflow: 'hidden' },
  left: { height: '100%', borderRadius: 3, backgroundColor: '#111827' },
  rest: { gap: 4, marginTop: 12 },
  text: { color: '#6B7280', fontSize: 13, lineHeight: 18 },
});
