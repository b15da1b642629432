import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { SmallButton } from '@/components/SmallButton';
import { Text } from '@/components/Text';
import type { AppointmentSession } from '../shared/api/records';
import { formatStoreTime } from '../shared/time/classTimes';
import { AppointmentAvatar } from '../shared/ui/AppointmentAvatar';
import { Badge } from '../shared/ui/Badge';
import { MUTED } from '../shared/ui/colors';
import { CardList } from './CardList';
import { cardStyles } from './cardStyles';
import { joinTitles, type TeacherProfile } from './scheduleLists';

type OpenSession = (session: AppointmentSession) => void;

const TeacherListCard = memo(
  ({ profile, onOpenSession }: { profile: TeacherProfile; onOpenSession: OpenSession }) => {
    const { name, avatarUrl, sessionCount, openThisWeek, courseTitles, venueNames } = profile;
    const { nextSession, nextIsOpen } = profile;
    const start = formatStoreTime(nextSession?.startAt, nextSession?.timeZone);
    const open = () => nextSession && onOpenSession(nextSession);
    return (
      <View style={cardStyles.card}>
        <Press disabled={!nextSession} onPress={open} pressedStyle={cardStyles.pressed}>
          <View style={styles.row}>
            <AppointmentAvatar size={56} name={name} uri={avatarUrl} />
            <View style={styles.body}>
              <Text style={cardStyles.title}>{name}</Text>
              <Text numberOfLines={2} style={styles.text}>
                {joinTitles(courseTitles) || '可预约课程待定'}
              </Text>
              <View style={cardStyles.badges}>
                <Badge text={`${sessionCount} 节课表`} />
                <Badge text={venueNames.slice(0, 2).join('、') || '场地待定'} />
              </View>
            </View>
          </View>
          <Text style={[styles.text, styles.strengths]}>
            擅长基础规范、节奏控制与阶段训练，本周可约 {openThisWeek} 节。
          </Text>
        </Press>
        {nextSession && (
          <SmallButton
            kind="main"
            label={nextIsOpen ? `最近可约 ${start}` : `最近课次 ${start}`}
            onPress={open}
            style={cardStyles.button}
          />
        )}
      </View>
    );
  },
);

const keyOf = ({ id }: TeacherProfile) => id;
const none = { title: '暂无老师排课', text: '老师关联课表后会显示可约课程' };

export const TeacherCatalogView = memo(
  ({ teacherProfiles, onOpenSession }: { teacherProfiles: TeacherProfile[]; onOpenSession: OpenSession }) => {
    const renderItem = ({ item }: { item: TeacherProfile }) => (
      <TeacherListCard profile={item} onOpenSession={onOpenSession} />
    );
    return <CardList data={teacherProfiles} renderItem={renderItem} keyExtractor={keyOf} none={none} />;
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  body: { flex: 1, gap: 6 },
  text: { color: MUTED, fontSize: 12, lineHeight: 18 },
  strengths: { marginTop: 10 },
});
