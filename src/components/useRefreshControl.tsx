import { useState } from 'react';
import { RefreshControl } from 'react-native';
import { tx } from '@/i18n/tx';
import { ThemeStyle } from '@/theme/styles';

const onDark = { tintColor: '#fff', titleColor: '#fff' };

/** The pull-to-refresh control of a scroll view or list, busy until the promise ends. */
export function useRefreshControl(onRefresh: (() => Promise<unknown>) | undefined, dark = false) {
  const [refreshing, setRefreshing] = useState(false);
  if (!onRefresh) return undefined;
  const refresh = async () => {
    setRefreshing(true);
    try {
      await onRefresh();
    } finally {
      setRefreshing(false);
    }
  };
  return (
    <RefreshControl
      {...ThemeStyle.refreshControl}
      {...(dark && onDark)}
      title={tx('加载中...')}
      refreshing={refreshing}
      onRefresh={refresh}
    />
  );
}
