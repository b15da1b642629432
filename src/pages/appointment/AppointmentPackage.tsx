import { Loaded } from '@/components/Loaded';
import { useAppNavigation, useGoBack, useRouteParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { Waiting } from '@/components/Waiting';
import { useStore } from '@/store/hooks';
import { PackageList } from './hours/PackageList';
import { resolveStoreId } from './shared/api/replies';
import { type MemberHours, readMemberHours } from './shared/screen/memberRecords';
import { useRecord } from './shared/screen/useRecord';
import { BookingScreen } from './shared/ui/BookingScreen';
import { NavAction } from './shared/ui/NavAction';
import { NoStore } from './shared/ui/NoStore';

export const screenProps = { options: standardOptions('课时包') };

/** The member's class-hour packages at one store. */
export default function AppointmentPackage() {
  const navigation = useAppNavigation();
  const loggedIn = useStore(state => state.user.login);
  const routeStoreId = resolveStoreId(useRouteParams<'appointment/package'>());
  const load = useRecord<MemberHours>((signal, _show, last) => readMemberHours(routeStoreId, signal, last), {
    subject: routeStoreId,
    wait: !loggedIn,
  });
  const { value, reload } = load;
  const { storeId } = value?.store.owner ?? { storeId: routeStoreId };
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
        {hours =>
          storeId === '' ? (
            <NoStore icon="wallet-outline" failed={hours.store.failed} onRetry={reload} />
          ) : (
            <PackageList hours={hours} onRetry={reload} />
          )
        }
      </Loaded>
    </BookingScreen>
  );
}
