/*
 * Lays out the hours of a member: a summary card, tiles with totals and a card for each package.
 * Undefined packages mean that they could not be read and bring a retry; an empty array means that
 * there are none and brings a notice instead.
 */
import { View } from 'react-native';
import { Notice } from '@/components/Notice';
import { useMinute } from '@/components/useTime';
import { colors } from '@/config/colors';
import type { MemberHours } from '../shared/screen/memberRecords';
import { Failure } from '../shared/ui/Failure';
import { HoursCard } from '../shared/ui/HoursCard';
import { pageStyles } from '../shared/ui/pageStyle';
import { Tiles } from '../shared/ui/Tiles';
import { PackageCard } from './PackageCard';
import { packageTotals } from './packageView';

/**
 * Kept outside the component so that each render passes the same array.
 */
const GROUND = [colors.night, colors.night] as const;

interface Props {
  hours: MemberHours;
  onRetry: () => void;
}

export function PackageList({ hours: { store, packages }, onRetry }: Props) {
  // The expiring packages in the tiles are counted from this moment, so the count can change while
  // the screen stays open.
  const now = useMinute();
  return (
    <View style={pageStyles.content}>
      <HoursCard
        context={store.context}
        packages={packages}
        expiring={count => `30 天临期 ${count}`}
        ground={GROUND}
      />
      <Tiles tiles={packageTotals(packages, now)} />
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
}
