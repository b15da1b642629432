/*
 * Edits the member's avatar, nickname, sex and birthday. What the store holds and what was touched
 * here are kept apart and merged for display, so a profile that arrives late fills the untouched
 * fields without overwriting edits. Saving sends the merged values, along with a way to read the
 * user back and compare. The user is requested on mount and again by the callback given to
 * useSend.
 */
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chosen } from '@/components/form/Chosen';
import { FormRow } from '@/components/form/FormRow';
import { TextRow } from '@/components/form/textRows';
import { usePhotosUnderWay, usePhotoUploads } from '@/components/imageUpload/usePhotoUploads';
import { MainButton } from '@/components/MainButton';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import { useSend } from '@/components/useSend';
import { type ProfileEditRequest, type UserProfile, userService } from '@/services/user';
import { useDispatch, useStore } from '@/store/hooks';
import { DatePicker, Picker } from '@/ui';
import { mapResult } from '@/utils/apiResponse';
import { changeOnce } from '@/utils/once';
import { AvatarPicker } from './profile/AvatarPicker';

export const screenProps = { options: standardOptions() };

/**
 * The picker works with strings and the profile with a number, hence String(sex) on the way in and
 * Number(value) on the way out.
 */
const SEXES = [
  { label: '男', value: '1' },
  { label: '女', value: '0' },
];
/**
 * A stored 2 reads as 男 just like 1; other numbers, 0 included, read as 女.
 */
const sexName = (sex: number) => (sex === 1 || sex === 2 ? '男' : '女');

const FIRST_DAY = new Date(1900, 0, 1);
/**
 * Where the date picker starts while no birthday is held. The row itself keeps its placeholder
 * until a date is chosen.
 */
const USUAL_DAY = new Date(2000, 0, 1);

/** What was left out is not compared. */
const isSaved = (wanted: ProfileEditRequest, held: UserProfile | null) =>
  (['avatar', 'nickname', 'sex', 'birthday'] as const).every(
    key => (wanted[key] ?? '') === '' || String(wanted[key]) === String(held?.[key]),
  );

/** What the member tells about themselves. */
export default function UserInfoImpl() {
  useMembersOnly();
  const dispatch = useDispatch();
  const held = useStore(state => state.user.self.profile);
  const [changes, setChanges] = useState<ProfileEditRequest>({});
  // Taken once, so the picker's upper limit stays the same Date through all renders.
  const [today] = useState(() => new Date());
  const [once] = useState(changeOnce);
  const photos = usePhotoUploads();
  // An upload that has not failed counts as a change even before its path arrives through
  // onChange.
  const photoComes = usePhotosUnderWay(photos).some(photo => !photo.failed);
  // Edits are spread last and win over the stored profile. A null profile spreads to nothing, so
  // the form can be drawn before the store has one.
  const { avatar, nickname, sex, birthday } = { ...held, ...changes };
  // Guards a nickname that already exists: held 'Tea' and typed '  ' give true. Someone who never
  // had one may leave it empty.
  const emptied = Boolean(held?.nickname) && !nickname?.trim();
  const [send, saving] = useSend(
    { changed: Object.keys(changes).length > 0 || photoComes, emptied },
    () => void dispatch({ type: 'user/self' }),
  );
  useEffect(() => void dispatch({ type: 'user/self' }), [dispatch]);

  // Builds on the latest state, so an avatar path that arrives late joins the edits made meanwhile
  // instead of replacing them.
  const change = (more: ProfileEditRequest) => setChanges(now => ({ ...now, ...more }));
  // Sex is tested by its type because 0 is a real choice; !sex would take it for missing.
  const nothing = !avatar && !nickname && !birthday && typeof sex !== 'number';

  const save = () => {
    // A picture that failed is not shown any more, so it holds nothing up.
    if (photoComes && !photos.ready()) return;
    // Untouched fields go along with their stored values. Those that are undefined, null or empty
    // are skipped by isSaved.
    const profile = { avatar, nickname, sex: sex ?? undefined, birthday };
    // The second function reads the user back to see whether the values have arrived. Both sides
    // are compared as text, so a birthday sent as '946684800' matches a stored number 946684800.
    send(() =>
      once<unknown>(
        () => userService.editProfile(profile),
        async () => mapResult(await userService.self(), now => isSaved(profile, now.profile)),
      ),
    );
  };

  return (
    <ScreenFrame
      dark
      title="个人资料"
      contentStyle={styles.content}
      footer={<MainButton label="保存" disabled={nothing} busy={saving} onPress={save} />}
    >
      <AvatarPicker avatar={avatar} uploads={photos} onChange={path => change({ avatar: path })} />
      <View style={styles.rows}>
        <TextRow
          title="昵称"
          placeholder="请输入昵称"
          maxLength={20}
          value={nickname ?? ''}
          message={emptied ? '已填写的内容不能清空' : undefined}
          onChange={text => change({ nickname: text })}
        />
        <FormRow title="性别">
          <Picker
            title="选择性别"
            data={SEXES}
            cols={1}
            value={typeof sex === 'number' ? [String(sex)] : []}
            onChange={([value]) => change({ sex: Number(value) })}
          >
            {({ toggle }) => (
              <Chosen
                title="性别"
                chosen={typeof sex === 'number' ? sexName(sex) : undefined}
                placeholder="请选择"
                onPress={toggle}
              />
            )}
          </Picker>
        </FormRow>
        <FormRow title="生日">
          <DatePicker
            title="选择生日"
            minDate={FIRST_DAY}
            maxDate={today}
            value={birthday ? dayjs.unix(Number(birthday)).toDate() : USUAL_DAY}
            onChange={date => change({ birthday: String(dayjs(date).unix()) })}
          >
            {({ toggle }) => (
              <Chosen
                title="生日"
                chosen={birthday ? dayjs.unix(Number(birthday)).format('YYYY-MM-DD') : undefined}
                placeholder="请选择"
                onPress={toggle}
              />
            )}
          </DatePicker>
        </FormRow>
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, gap: 28 },
  rows: { gap: 12 },
});
