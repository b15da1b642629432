import { Loaded } from '@/components/Loaded';
import { useAppNavigation, useGoBack, useRouteParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { Waiting } from '@/components/Waiting';
import { PackageList } from './hours/PackageList';
import { resolveStoreId } from './shared/api/replies';
import { useMemberHours } from './shared/screen/useMemberHours';
import { BookingScreen } from './shared/ui/BookingScreen';
import { NavAction } from './shared/ui/NavAction';
import { NoStore } from './shared/ui/NoStore';

export const screenProps = { options: standardOptions('课时包') };

/** The member's class-hour packages at one store. */
export default function AppointmentPackage() {
  const navigation = useAppNavigation();
  const load = useMemberHours(resolveStoreId(useRouteParams<'appointment/package'>()));
  const { value, loading, storeId, reload } = load;
  const back = useGoBack(() => navigation.replace('appointment/my', { storeId }));
  useMembersOnly(back);

  const openLedger = () => navigation.push('appointment/ledger', { storeId });
  return (
    <BookingScreen
      title="课时包"
      onBack={back}
      right={<NavAction text="流水" onPress={openLedger} />}
      onRefresh={value && reload}
    >
      <Loaded load={load} placeholder={<Waiting text="正在加载" />}>
        {hours => {
          if (storeId === '') {
            return <NoStore icon="wallet-outline" failed={hours.store.failed} onRetry={reload} />;
          }
          if (!hours.packages && loading) return <Waiting text="正在加载" />;
          return <PackageList hours={hours} onRetry={reload} />;
        }}
      </Loaded>
    </BookingScreen>
  );
}
