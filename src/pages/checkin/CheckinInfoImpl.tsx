/*
 * Shows a group's page, whose head collapses as the tab beneath it scrolls. CheckinInfoImpl loads
 * the group and mounts GroupPage once there is a value. In GroupPage, useCollapsing ties the parts
 * together: the pages get their scroll props from it, the tab view reports turns to it, and the
 * head and the title in the bar both follow its offset.
 */
import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavHeader } from '@/components/header/NavHeader';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Loaded } from '@/components/Loaded';
import { useParams } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { CustomTabView } from '@/components/tabs/CustomTabView';
import { useBottomSpace } from '@/components/useBottomSpace';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import { type CheckinGroup, checkinService } from '@/services/checkin';
import { CheckinIntro } from './group/CheckinIntro';
import { GroupHead } from './group/GroupHead';
import { GroupNotes } from './group/GroupNotes';
import { JoinButton } from './group/JoinButton';
import { Ranking } from './group/Ranking';
import { useCollapsing } from './group/useCollapsing';
import { GroupSharing } from './share/GroupSharing';
import { periodOf } from './shared/period';

export const screenProps = { options: standardOptions() };

/** A check-in group, its notes and who is in it. */
export default function CheckinInfoImpl() {
  // The title from the route fills the bar until the group is loaded.
  const { id = 0, nav_title } = useParams<'checkin/detail'>();
  const load = useLoad(signal => checkinService.info({ id }, { signal }), { subject: id, forEveryone: true });
  // Asks for the value, not for the loading state, so a group once loaded keeps its page. The key
  // gives another group a fresh one, with its own offset and sheet.
  if (load.value) return <GroupPage key={id} group={load.value} />;
  // Loaded stands here only for waiting and failure; with a value the page has already returned
  // above, so its child draws nothing.
  return (
    <ScreenFrame dark title={written(nav_title ?? '')} scroll={false}>
      <Loaded load={load}>{() => null}</Loaded>
    </ScreenFrame>
  );
}

/**
 * NAV and COVER leave out the safe area at the top, which GroupPage adds to both.
 */
const NAV = 50;
const COVER = 230;
const TABS = 48;

/** A check-in group: its rules, notes and ranking under one head. */
function GroupPage({ group }: { group: CheckinGroup }) {
  const { top } = useSafeAreaInsets();
  // The head's height when open and when collapsed. With a top inset of 47 they are 277 and 97.
  const [height, least] = [top + COVER, top + NAV];
  // What covers the top of the pages: the open head, the tab bar and a gap of 12, or 277 + 48 + 12
  // = 337 with that inset.
  const { offset, page, turnTo } = useCollapsing(height + TABS + 12);
  const [sharing, setSharing] = useState(false);
  const bottom = useBottomSpace(16);
  // Taken out here because the rules are a plain ScrollView and need the props one by one; the
  // other two pages get theirs spread.
  const rules = page(0);
  // The inset cancels out, so the head always travels 230 - 50 = 180. The title starts to show at
  // 108, when 60% is gone, and is full at 180. Clamping keeps the opacity within 0 and 1 when the
  // offset runs past either end.
  const titleOpacity = offset.interpolate({
    inputRange: [(height - least) * 0.6, height - least],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  // The number given to `page` is the tab's place in this list, and turnTo gets the same index.
  // Moving a tab means changing its number too.
  const tabs = [
    {
      key: 'rules',
      title: '介绍',
      component: (
        <ScrollView
          onScroll={rules.onScroll}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingTop: rules.coveredTop, paddingBottom: 100 }}
        >
          <CheckinIntro group={group} />
        </ScrollView>
      ),
    },
    { key: 'notes', title: '动态', component: <GroupNotes groupId={group.id} {...page(1)} /> },
    { key: 'ranking', title: '荣耀排名', component: <Ranking groupId={group.id} {...page(2)} /> },
  ];
  // The header lies over the head, so its own background is transparent. The join button floats
  // over the pages in a "box-none" view, which lets touches beside the button through to the list.
  return (
    <ScreenFrame
      dark
      scroll={false}
      header={
        <NavHeader
          dark
          transparent
          left
          wrapperStyle={styles.nav}
          pageTitle={group.title}
          title={
            <Animated.View style={[styles.title, { opacity: titleOpacity }]}>
              <Text numberOfLines={1} style={styles.titleText}>
                {written(group.title)}
              </Text>
              <Text numberOfLines={2} style={styles.period}>
                {periodOf(group)}
              </Text>
            </Animated.View>
          }
          right={
            <Press accessibilityLabel={tx('分享')} onPress={() => setSharing(true)} style={styles.more}>
              <LucideIcon name="more-horizontal" size={22} color={colors.white} />
            </Press>
          }
        />
      }
    >
      <CustomTabView
        tabs={tabs}
        onIndexChange={turnTo}
        tabBarStyle={styles.tabs}
        frameTabBar={bar => (
          <GroupHead group={group} offset={offset} height={height} least={least}>
            {bar}
          </GroupHead>
        )}
      />
      <View pointerEvents="box-none" style={[styles.join, { bottom }]}>
        <JoinButton groupId={group.id} />
      </View>
      <GroupSharing groupId={group.id} open={sharing} onClose={() => setSharing(false)} />
    </ScreenFrame>
  );
}

/**
 * The tab bar's height is the TABS counted in the covered height above; with another height the
 * pages would start too low or too high.
 */
const styles = StyleSheet.create({
  nav: { position: 'absolute', zIndex: 2, top: 0, left: 0, right: 0 },
  title: { maxWidth: '66%' },
  titleText: { color: colors.white, fontSize: 16, fontWeight: '500', textAlign: 'center' },
  period: { color: colors.nightSecond, fontSize: 11, textAlign: 'center' },
  more: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  tabs: { height: TABS },
  join: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});
