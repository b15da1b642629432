import { StyleSheet, View } from 'react-native';
import { primaryBackgroundColor } from '@/config/config';
import { FloatPlayer } from '@/music/shared/FloatPlayer';
import { TabScreenHeader, type TabScreenHeaderProps } from '../renderer/TabScreenHeader';
import { DecoratedPage, type DecoratedPageProps } from './DecoratedPage';

type Props = TabScreenHeaderProps & Pick<DecoratedPageProps, 'load'>;

/** A tab with a decorated page: its header above, the mini player below. */
export function DecoratedTab({ load, ...header }: Props) {
  return (
    <View style={styles.screen}>
      <TabScreenHeader {...header} />
      <DecoratedPage load={load} contentContainerStyle={styles.page} />
      <FloatPlayer />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: primaryBackgroundColor },
  // The tab bar stands between the page and the system's bar.
  page: { paddingBottom: 0 },
});
