import { StyleSheet, View } from 'react-native';
import { Notice } from '@/components/Notice';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { MemberHours } from '../shared/screen/memberRecords';
import { FAINT } from '../shared/ui/colors';
import { Failure } from '../shared/ui/Failure';
import { HoursCard } from '../shared/ui/HoursCard';
import { pageStyles } from '../shared/ui/pageStyle';
import { Tiles } from '../shared/ui/Tiles';
import { PackageCard } from './PackageCard';
import { packageTotals } from './packageView';

const GROUND = [colors.night, colors.night] as const;

interface Props {
  hours: MemberHours;
  onRetry: () => void;
}

export const PackageList = ({ hours: { store, packages }, onRetry }: Props) => (
  <View style={pageStyles.content}>
    <HoursCard
      context={store.context}
      packages={packages}
      expiring={count => `30 天临期 ${count}`}
      ground={GROUND}
    >
      <Text style={styles.label}>当前门店</Text>
      <Text numberOfLines={1} style={styles.store}>
        {store.context?.currentStore?.name || '未选择门店'}
      </Text>
    </HoursCard>
    <Tiles tiles={packageTotals(packages)} />
    {!packages && (
      <Failure
        within
        icon="wallet-outline"
        title="课时包暂时无法读取"
        text="请稍后重试，已有权益不会因此变为零"
        onRetry={onRetry}
      />
    )}
    {packages?.length === 0 && (
      <Notice within icon="wallet-outline" title="暂无课时包" text="请联系门店开通课时" />
    )}
    {packages?.map(one => (
      <PackageCard key={one.id} hourPackage={one} timeZone={store.timeZone} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  label: { color: FAINT, fontSize: 13, lineHeight: 18 },
  store: {
    marginTop: 2,
    marginBottom: 14,
    color: colors.white,
    fontSize: 17,
    lineHeight: 24,
    fontWeight: '600',
  },
});
