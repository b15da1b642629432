import { use, useState } from 'react';
import { RefreshControl } from 'react-native';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { DarkGround } from '@/theme/look';
import { ThemeStyle } from '@/theme/styles';

const onDark = { tintColor: colors.white, titleColor: colors.white };

/**
 * What a scroll view or list shows when the member pulls it down: busy until the promise ends, or while its owner says.
 * It appears below what covers the top.
 */
export function useRefreshControl(onRefresh?: () => Promise<unknown>, busy?: boolean, coveredTop = 0) {
  const dark = use(DarkGround);
  const [refreshing, setRefreshing] = useState(false);
  if (!onRefresh) return undefined;
  const refresh = async () => {
    setRefreshing(true);
    await onRefresh().finally(() => setRefreshing(false));
  };
  return (
    <RefreshControl
      {...ThemeStyle.refreshControl}
      {...(dark && onDark)}
      progressViewOffset={ThemeStyle.refreshControl.progressViewOffset + coveredTop}
      title={tx('加载中...')}
      refreshing={busy ?? refreshing}
      onRefresh={refresh}
    />
  );
}
