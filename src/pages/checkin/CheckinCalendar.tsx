/*
 * Signs the member in to a group for today and shows the signed days, the day count and the log.
 * CheckinCalendar loads the group and hands it with today's date to Days, which holds everything
 * that changes. The month, the log and the member's progress come from separate requests, so
 * signing in has to refresh all three. The count comes from the progress or from the log,
 * depending on the group's reward_choice.
 */
import dayjs from 'dayjs';
import { type ReactElement, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicAvatar } from '@/components/image/PublicAvatar';
import { Loaded } from '@/components/Loaded';
import { FlatListCom } from '@/components/list/FlatListCom';
import type { PagedLoader } from '@/components/list/PagedLoader';
import { MainButton } from '@/components/MainButton';
import { MembersOnly } from '@/components/MembersOnly';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { useTime } from '@/components/useTime';
import { useWrite } from '@/components/useWrite';
import emptyPicture from '@/images/fetchStatus/note_empty.png';
import { type CheckinGroup, checkinService, type SignInEntry } from '@/services/checkin';
import { lookStyles } from '@/theme/look';
import { isUnsure, mapResult, succeeded } from '@/utils/apiResponse';
import { changeOnce } from '@/utils/once';
import { dateTime } from '@/utils/time';
import { toasts } from '@/utils/toasts';
import { takesSignIns } from './calendar/days';
import { SignedMonth } from './calendar/SignedMonth';

export const screenProps = { options: standardOptions() };

/** Where the member signs in to a group day by day. */
export default function CheckinCalendar() {
  const { id } = useParams<'checkin/calendar'>();
  // Cut to the day, so the key made from it below stays the same until the date changes. Then Days
  // mounts anew and its month starts from the new day.
  const today = useTime(now => dayjs(now).format('YYYY-MM-DD'));
  const group = useLoad(signal => checkinService.info({ id }, { signal }), { subject: id });
  return (
    <ScreenFrame dark title="打卡" scroll={false}>
      <MembersOnly>
        <Loaded load={group}>{value => <Days key={`${id} ${today}`} group={value} today={today} />}</Loaded>
      </MembersOnly>
    </ScreenFrame>
  );
}

/** As they stand today: another day begins anew. */
function Days({ group, today }: { group: CheckinGroup; today: string }) {
  const styles = useStyles();
  const { id } = group;
  const log = useRef<PagedLoader<SignInEntry>>(null);
  // The first seven characters are the year and month, the form that the calendar request and
  // SignedMonth take.
  const [date, setDate] = useState(() => today.slice(0, 7));
  // The month on show is the subject, so turning the page through setDate loads the days of that
  // month.
  const month = useLoad(signal => checkinService.calendar({ id, date }, { signal }), {
    subject: date,
    onReturn: true,
  });
  // Tells whether today is signed and how many days in a row there are.
  const progress = useLoad(signal => checkinService.userState({ id }, { signal }), {
    quiet: true,
    onReturn: true,
  });
  // Works with the clock, so the button can come or go while the page is open.
  const takes = useTime(now => takesSignIns(group, now));
  // Also false while there is no progress yet. The button shows busy during that first load, so it
  // doesn't offer a sign-in before the answer is in.
  const signed = progress.value?.state === 1;
  // Filled from the log's own reply through getNativeData, and undefined until one has arrived.
  const [total, setTotal] = useState<number>();
  const inARow = group.reward_choice === 1;
  // Undefined means not known yet and is drawn as a dash. Once the progress is there, a missing
  // consecutive_days counts as 0.
  const days = inARow ? progress.value && (progress.value.consecutive_days ?? 0) : total;

  // changeOnce is passed, not called, so React runs it for the first render only and each press
  // shares the same guard.
  const [once] = useState(changeOnce);
  // Gives the guard two things: the write itself, and a question to the server whether today now
  // counts as signed (state 1).
  const [signIn, busy] = useWrite(async () => {
    const reply = await once(
      () => checkinService.signin({ checkin_id: id }),
      async () => mapResult(await checkinService.userState({ id }), now => now.state === 1),
    );
    if (succeeded(reply)) toasts.success('打卡成功');
    else toasts.notDone(reply);
    // With an unsure outcome the page stays as it is. A plain refusal does go on to the reloads,
    // since the server's state may differ from what is shown.
    if (isUnsure(reply)) return;
    // The month and the log refresh on their own. Only the progress is awaited, because `signed`
    // comes from it: the write isn't over until the button can know its new state.
    void month.reload();
    void log.current?.refresh();
    await progress.reload();
  });

  // An element, not a component made here: that would be a new type at each render, and the month
  // would be mounted again each time.
  const head: ReactElement = (
    <View style={fixed.head}>
      <View style={fixed.streak}>
        <Text style={styles.text}>{inARow ? '当前已连续打卡' : '当前已累计打卡'}</Text>
        <Text style={styles.days}>{String(days ?? '–')}</Text>
        <Text style={styles.text}>{' 天'}</Text>
      </View>
      <View style={styles.month}>
        <SignedMonth month={date} today={today} signed={month.value?.list} onMonth={setDate} />
      </View>
      {takes && (
        <MainButton
          label={signed ? '今日已打卡' : '立即打卡'}
          disabled={signed}
          busy={busy || (progress.loading && !progress.value)}
          onPress={() => void signIn()}
        />
      )}
      <Text accessibilityRole="header" style={styles.title}>
        我的打卡记录
      </Text>
    </View>
  );
  return (
    <FlatListCom
      ref={log}
      service={checkinService.userLog}
      fetchParams={{ id }}
      renderItem={drawEntry}
      getNativeData={({ result }) => setTotal(result.total_number)}
      ListHeaderComponent={head}
      emptyProps={{ source: emptyPicture, desc: '暂无打卡记录' }}
    />
  );
}

/**
 * Kept outside Days so that the list gets the same function at each render.
 */
const drawEntry = ({ item }: { item: SignInEntry }) => <Entry entry={item} />;

function Entry({ entry: { user, create_time } }: { entry: SignInEntry }) {
  const styles = useStyles();
  return (
    <View style={styles.entry}>
      <PublicAvatar avatar={user?.avatar} size={32} />
      <Text style={styles.time}>{dateTime(create_time)}</Text>
    </View>
  );
}

const fixed = StyleSheet.create({
  head: { gap: 16, paddingHorizontal: 16 },
  streak: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center', gap: 6 },
});

/**
 * Colours that follow the look; what doesn't depend on it stays in `fixed`.
 */
const useStyles = lookStyles(look => ({
  text: { color: look.body, fontSize: 15 },
  days: { color: look.ink, fontSize: 34, fontWeight: '700' },
  month: { padding: 8, borderRadius: 18, backgroundColor: look.card },
  title: { marginTop: 8, color: look.ink, fontSize: 16, fontWeight: '600' },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: look.line,
  },
  time: { color: look.muted, fontSize: 14 },
}));
