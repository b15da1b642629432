import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { FloatPlayer } from '@/music/shared/FloatPlayer';
import { pageService } from '@/services/page';
import { DecoratedPage } from '../page/shared/DecoratedPage';

export const screenProps = { options: standardOptions() };

/** The decorated page on which the plain notes stand. */
const COMMUNITY_PAGE = 2;

export default function PlainCommunity() {
  const navigation = useAppNavigation();
  const load = useLoad(signal => pageService.info({ id: COMMUNITY_PAGE }, { signal }));
  return (
    <ScreenFrame
      dark
      scroll={false}
      title="社群"
      backgroundColor={colors.night}
      right={
        <Press
          accessibilityLabel={tx('发布')}
          onPress={() => navigation.navigate('microblog/add')}
          style={styles.write}
        >
          <LucideIcon name="square-pen" size={20} color={colors.white} />
        </Press>
      }
    >
      <DecoratedPage load={load} />
      <FloatPlayer />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  write: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
});
