/*
 * Shows lessons in a Rail that gets them through lessonService.list and opens lesson/info on a
 * press. Rail calls back with a lesson for its badge, which appears only if isPolyvLiveVisible
 * accepts the lesson's live channel.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { colors } from '@/config/colors';
import { isPolyvLiveVisible, type LessonRecord, lessonService } from '@/services/lesson';
import { Paragraph } from '@/ui';
import { Rail, type RailBlock } from '../rows/Rail';

export default function Lesson(props: RailBlock<LessonRecord>) {
  const navigation = useAppNavigation();
  return (
    <Rail
      {...props}
      service={lessonService.list}
      query={{ fields: 3 }}
      onPress={lesson => navigation.push('lesson/info', { ...lesson })}
      badge={({ polyv_live_channel }) => isPolyvLiveVisible(polyv_live_channel) && <LiveBadge />}
    />
  );
}

const LiveBadge = () => (
  <View style={styles.badge}>
    <LucideIcon name="camrecorder" size={15} color="#fd3232" />
    <Paragraph level={1} color={colors.white}>
      直播/回放
    </Paragraph>
  </View>
);

/**
 * Placed absolutely, the badge takes no room of its own: it lies 3 from the top and right of the
 * box around it and leaves the rest of the card where it is.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 3,
    right: 3,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    padding: 5,
    borderRadius: 5,
    backgroundColor: 'rgba(0,0,0,0.76)',
  },
});
