import { type ReactElement, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/components/LoadFailed';
import { useReconnect } from '@/components/useReconnect';
import type { PageRecord } from '@/services/pageRecords';
import { useStore } from '@/store/hooks';
import { DarkGround } from '@/theme/look';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';
import { fa } from '@/utils/fa';
import { useLatestLoad } from '@/utils/latest';
import { BasePage, type BasePageHandle, type BasePageProps } from './BasePage';
import { PageSkeleton } from './PageSkeleton';

export interface DecoratedPageProps
  extends Omit<BasePageProps, 'ref' | 'onPullDownRefresh' | 'ListEmptyComponent'> {
  /** Asks the studio for the page. */
  load: () => Promise<ApiResponse<PageRecord>>;
  /** Told of each page that is shown. */
  onPage?: (page: PageRecord) => void;
}

/**
 * A decorated page that fetches itself. A failed refresh keeps the page that is there; without one it tells why.
 * After a failure the page comes by itself once the phone is connected again.
 */
export function DecoratedPage({ load, onPage, ...rest }: DecoratedPageProps) {
  const page = useRef<BasePageHandle>(null);
  const latest = useLatestLoad();
  const [empty, setEmpty] = useState(true);
  const [failure, setFailure] = useState<string>();

  const member = useStore(state => state.user.userToken);
  const asked = useRef(member);

  const refresh = async () => {
    asked.current = member;
    setFailure(undefined);
    const signal = latest.start();
    const reply = await load();
    if (signal.aborted || !page.current) return;
    if (!succeeded(reply)) {
      if (!empty) fa.toast.show({ title: reply.msg, time: 2 });
      return setFailure(reply.msg);
    }
    page.current.initPageInfoData(reply.result);
    setEmpty(false);
    onPage?.(reply.result);
  };
  useReconnect(failure !== undefined, refresh);
  // A page that was refused for an expired sign-in is there for the guest.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another member, or none, asks anew
  useEffect(() => {
    if (failure !== undefined && asked.current !== member) void refresh();
  }, [failure, member]);

  let instead: ReactElement | undefined;
  if (empty && failure === undefined) instead = <PageSkeleton />;
  else if (empty) {
    instead = (
      <View style={styles.failed}>
        <LoadFailed reason={failure ?? ''} onRetry={refresh} />
      </View>
    );
  }
  return (
    <DarkGround value>
      <BasePage ref={page} onPullDownRefresh={refresh} ListEmptyComponent={instead} {...rest} />
    </DarkGround>
  );
}

const styles = StyleSheet.create({ failed: { paddingTop: 120 } });
