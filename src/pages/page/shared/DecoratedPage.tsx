import { type ReactElement, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/components/list/LoadFailed';
import { reachability } from '@/platform/reachability';
import type { PageRecord } from '@/services/pageRecords';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';
import { fa } from '@/utils/fa';
import { BasePage, type BasePageHandle, type BasePageProps } from './BasePage';
import { PageSkeleton } from './PageSkeleton';

interface Props extends Omit<BasePageProps, 'ref' | 'onPullDownRefresh' | 'ListEmptyComponent'> {
  /** Asks the studio for the page. */
  load: () => Promise<ApiResponse<PageRecord>>;
  /** Told of each page that is shown. */
  onPage?: (page: PageRecord) => void;
}

/**
 * A decorated page that fetches itself. A failed refresh keeps the page that is there; a page that has never come
 * tells why, and comes by itself once the phone is connected again.
 */
export function DecoratedPage({ load, onPage, ...rest }: Props) {
  const page = useRef<BasePageHandle>(null);
  const shown = useRef(false);
  const [failure, setFailure] = useState<string>();

  const refresh = async () => {
    setFailure(undefined);
    const reply = await load();
    if (!page.current) return;
    if (succeeded(reply)) {
      shown.current = true;
      page.current.initPageInfoData(reply.result);
      onPage?.(reply.result);
    } else if (shown.current) {
      fa.toast.show({ title: reply.msg, time: 2 });
    } else {
      setFailure(reply.msg);
    }
  };
  useReconnect(failure !== undefined, refresh);

  let empty: ReactElement | undefined;
  if (failure !== undefined) {
    empty = (
      <View style={styles.failed}>
        <LoadFailed reason={failure} onRetry={refresh} />
      </View>
    );
  } else if (!shown.current) empty = <PageSkeleton />;

  return <BasePage ref={page} onPullDownRefresh={refresh} ListEmptyComponent={empty} {...rest} />;
}

/** Calls back once a connection that was lost is there again. */
function useReconnect(waiting: boolean, onReconnect: () => void) {
  const latest = useRef(onReconnect);
  latest.current = onReconnect;
  useEffect(() => {
    if (!waiting) return;
    let lost = false;
    return reachability.subscribe(({ connected }) => {
      if (connected && lost) latest.current();
      lost = connected === false;
    });
  }, [waiting]);
}

const styles = StyleSheet.create({ failed: { paddingTop: 120 } });
