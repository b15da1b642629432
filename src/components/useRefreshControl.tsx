import { useState } from 'react';
import { RefreshControl } from 'react-native';
import { tx } from '@/i18n/tx';
import { ThemeStyle } from '@/theme/styles';

interface Pull {
  refreshing: boolean;
  onRefresh: () => void;
  dark?: boolean;
}

const onDark = { tintColor: '#fff', titleColor: '#fff' };

/** What a scroll view or list shows when the member pulls it down. */
export const refreshControl = ({ dark = false, ...pull }: Pull) => (
  <RefreshControl {...ThemeStyle.refreshControl} {...(dark && onDark)} title={tx('加载中...')} {...pull} />
);

/** The same, busy until the promise ends. */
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
  return refreshControl({ refreshing, onRefresh: refresh, dark });
}
