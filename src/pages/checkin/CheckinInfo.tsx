/*
 * Shows the notes of one set group, COMMUNITY_GROUP, with joining in the header and the rules in a
 * sheet. The notes and the join button need only the group's id, while the loaded group feeds
 * nothing but the sheet.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BackArrow, NavHeader } from '@/components/header/NavHeader';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { Sheet } from '@/components/Sheet';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import { FloatPlayer } from '@/music/shared/FloatPlayer';
import { COMMUNITY_GROUP, checkinService } from '@/services/checkin';
import { CheckinIntro } from './group/CheckinIntro';
import { GroupNotes } from './group/GroupNotes';
import { JoinButton } from './group/JoinButton';

export const screenProps = { options: standardOptions() };

/** The community's notes, with the ways to join and to write. */
export default function CheckinInfo() {
  const [rulesOpen, setRulesOpen] = useState(false);
  // No Loaded stands around the page, so the notes show whether or not this succeeds. CheckinIntro
  // gets undefined until the group has arrived.
  const group = useLoad(signal => checkinService.info({ id: COMMUNITY_GROUP }, { signal }), { quiet: true });
  return (
    <ScreenFrame
      dark
      scroll={false}
      header={
        <NavHeader
          dark
          title="社群"
          left={<WayBackAndIn />}
          right={
            <Press onPress={() => setRulesOpen(true)} style={styles.rules}>
              <Text style={styles.rulesText}>社群规则</Text>
            </Press>
          }
        />
      }
    >
      <View style={styles.notes}>
        <GroupNotes groupId={COMMUNITY_GROUP} />
      </View>
      <FloatPlayer />
      <Sheet open={rulesOpen} title="社群规则" height="70%" onClose={() => setRulesOpen(false)}>
        <ScrollView showsVerticalScrollIndicator={false}>
          <CheckinIntro group={group.value} />
        </ScrollView>
      </Sheet>
    </ScreenFrame>
  );
}

/**
 * The header takes one element for its left side, so the back arrow is drawn here together with
 * the join button.
 */
const WayBackAndIn = () => (
  <>
    <BackArrow dark />
    <JoinButton small groupId={COMMUNITY_GROUP} />
  </>
);

/**
 * The frame doesn't scroll, so `flex: 1` gives the notes the height that is left, within which
 * they can scroll.
 */
const styles = StyleSheet.create({
  notes: { flex: 1 },
  rules: { height: 44, justifyContent: 'center' },
  rulesText: { color: colors.white, fontSize: 14 },
});
