/*
 * Shows whether the member's phone and WeChat are linked and starts the changes. The phone has a
 * screen of its own, while WeChat is handled here: linking asks for an authorisation and hands its
 * userData to the store, unlinking needs a confirmation and a linked phone. The links are not
 * copied into local state, so both rows follow state.user.self.
 */
import { StyleSheet, View } from 'react-native';
import { askFirst } from '@/components/askFirst';
import { useAppNavigation } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useMembersOnly } from '@/components/useMembersOnly';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { AppTitle } from '@/config/config';
import { tx } from '@/i18n/tx';
import { useAsk, useStore } from '@/store/hooks';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { Shy } from '@/utils/shy';
import { toasts } from '@/utils/toasts';
import { sendWechatAuthRequest } from '@/utils/wechatAuth';
import { CellList } from './menu/CellList';

export const screenProps = { options: standardOptions('绑定关系') };

/** Phone and WeChat of the member. A phone is replaced, not taken away: nothing else signs them in here. */
export default function UserRelationImpl() {
  useMembersOnly();
  const navigation = useAppNavigation();
  const ask = useAsk();
  const { phone, wechat_open } = useStore(state => state.user.self);
  // Judged by the openid and not by the object: a wechat_open with a missing or empty openid
  // counts as not linked.
  const hasWechat = Boolean(wechat_open?.openid);

  const [unbindWechat] = useWrite(async () => {
    const reply = await ask({ type: 'user/unbindWechat' });
    if (succeeded(reply)) toasts.info('解除关联成功');
    else toasts.fail(reasonOf(reply));
  });
  const [bindWechat] = useWrite(async () => {
    // A rejected authorisation turns into undefined and ends the attempt here, with no error shown
    // and nothing sent to the store.
    const given = await sendWechatAuthRequest().catch(() => undefined);
    if (!given) return;
    const { userData } = given;
    const reply = await ask({ type: 'user/bindWechat', userData });
    if (!succeeded(reply)) toasts.fail(reasonOf(reply));
  });

  function changeWechat() {
    if (!hasWechat) return void bindWechat();
    // The phone is looked at after the member has confirmed. Without one, the explanation is shown
    // and no request is made, so WeChat is not removed while no phone is linked.
    const unbind = () =>
      phone
        ? void unbindWechat()
        : toasts.info(`${tx('您当前还未关联过其他验证方式')}\n${tx('所以无法解除微信')}`);
    askFirst('解除绑定', unbind, { text: '是否要解除关联微信？', label: '解除关联' });
  }

  return (
    <ScreenFrame dark title="绑定关系" contentStyle={styles.content}>
      <CellList
        data={[
          {
            icon: 'phone',
            title: '手机号',
            state: binding(Shy.phone(phone)),
            note: phone ? '更换手机号' : '去绑定',
            // First binding and replacement share this route; only the note beside the row
            // differs.
            onPress: () => navigation.navigate('user/bindPhone'),
          },
          {
            icon: 'message1',
            title: '微信',
            state: binding(hasWechat && '已绑定'),
            note: hasWechat ? '去解绑' : '去绑定',
            onPress: changeWechat,
          },
        ]}
      />
      <View>
        <Text style={styles.tip}>{`目前只能用手机号登录 ${AppTitle} ，因此手机号可以更换，不能解绑。`}</Text>
        <Text style={styles.tip}>{`${AppTitle} 承诺保障您的账号隐私安全。`}</Text>
      </View>
    </ScreenFrame>
  );
}

/**
 * Takes the text to show, or something falsy for not linked. '已绑定' appears as given in the success
 * colour, while false, null and '' all read 未绑定 in the hint colour.
 */
const binding = (bound: string | null | false) => (
  <Text style={bound ? styles.bound : styles.unbound}>{bound || '未绑定'}</Text>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, gap: 16 },
  bound: { color: colors.success, fontSize: 13 },
  unbound: { color: colors.nightHint, fontSize: 13 },
  tip: { paddingHorizontal: 4, color: colors.nightHint, fontSize: 12, lineHeight: 20 },
});
