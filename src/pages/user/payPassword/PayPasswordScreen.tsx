/*
 * Asks for a code sent to the member's phone and for a new payment password, and for the present
 * one when it is to be replaced. The caller chooses the store action and the texts, so setting,
 * editing and resetting share this form. Sending checks the lengths in the order of the fields,
 * awaits the action's reply, and on success sets the flag that closes the screen. On failure the
 * screen stays with its entries kept.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { CountdownButton } from '@/components/form/CountdownButton';
import type { IconName } from '@/components/icons/LucideIcon';
import { MainButton } from '@/components/MainButton';
import { DEFAULT_PHONE_COUNTRY_CODE } from '@/components/phoneArea/phoneArea';
import { ScreenFrame } from '@/components/ScreenFrame';
import { Text } from '@/components/Text';
import { useCloseWhen } from '@/components/useCloseWhen';
import { useMembersOnly } from '@/components/useMembersOnly';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { cardBackgroundColor } from '@/config/config';
import { type VerifyCodeRequest, verifyCodeService } from '@/services/verifyCode';
import { useAsk, useDispatch, useStore } from '@/store/hooks';
import { succeeded } from '@/utils/apiResponse';
import { Shy } from '@/utils/shy';
import { toasts } from '@/utils/toasts';
import { Heading } from '../menu/Heading';
import { CodeInput } from './CodeInput';

interface Props {
  title: string;
  /**
   * Goes with the request for the code, while type names the action that sends the new password.
   * The caller has to pick two that belong together.
   */
  behavior: VerifyCodeRequest['behavior'];
  type: 'user/setPayPassword' | 'user/editPayPassword' | 'user/editPayPasswordByForget';
  /** The present password is asked for as well. */
  replaces?: boolean;
  submit: string;
  /**
   * Shown as a toast after success, when the screen is already told to close.
   */
  done: string;
  /** Below the fields. */
  children?: ReactNode;
}

/** Sets the six digits that points are spent with; a code sent to the member's phone allows it. */
export function PayPasswordScreen({ title, behavior, type, replaces, submit, done, children }: Props) {
  useMembersOnly();
  const ask = useAsk();
  const dispatch = useDispatch();
  // The number may have been replaced on another phone.
  useEffect(() => void dispatch({ type: 'user/self' }), [dispatch]);
  // Read from the store, so when the refresh above brings another number, the text, the code
  // request and the payload all take it up.
  const { phone, phone_country_code } = useStore(state => state.user.self);
  const [code, setCode] = useState('');
  const [old, setOld] = useState('');
  const [fresh, setFresh] = useState('');
  // Closing hangs on this state rather than on a call within send.
  const [changed, setChanged] = useState(false);
  useCloseWhen(changed);

  // Each failed check ends here with a toast and nothing is sent; busy then shows on the button
  // while a real request is under way.
  const [send, busy] = useWrite(async () => {
    // CodeInput already keeps out non-digits and anything too long, so only a code that is too
    // short can fail here. The 4 has to match the codeLength given below.
    if (code.length !== 4) return toasts.info('请输入4位验证码');
    // Skipped where the present password isn't asked for; otherwise its field, which isn't drawn,
    // would block every attempt.
    if (replaces && old.length !== 6) return toasts.info('请输入6位原密码');
    if (fresh.length !== 6) return toasts.info('请输入6位新密码');
    Keyboard.dismiss();
    // old_pay_password is part of the payload for all three actions and stays empty where the
    // field isn't drawn.
    const payload = { verify_code: code, old_pay_password: old, pay_password: fresh, phone };
    const reply = await ask({ type, payload });
    // The flag follows the reply, so a refusal leaves it false and the member can correct an entry
    // and send again.
    setChanged(succeeded(reply));
    if (succeeded(reply)) return toasts.info(done);
    toasts.notDone(reply);
  });

  return (
    <ScreenFrame
      dark
      title={title}
      contentStyle={styles.content}
      footer={<MainButton label={submit} busyLabel="提交中..." busy={busy} onPress={send} />}
    >
      <Section icon="phone" title="验证手机号" text={`已绑定 ${Shy.phone(phone) ?? ''}`}>
        <CodeInput
          label="请输入短信验证码"
          codeLength={4}
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          value={code}
          onFulfill={setCode}
        />
        <CountdownButton
          service={verifyCodeService.add}
          getParams={() => ({
            channel_type: 'sms',
            behavior,
            receiver: phone ?? '',
            phone_country_code: phone_country_code || DEFAULT_PHONE_COUNTRY_CODE,
          })}
          style={styles.send}
          textStyle={styles.sendText}
        />
      </Section>
      <Section icon="key-round" title="设置新密码" text="请输入6位数字密码">
        {replaces && <CodeInput secure label="原积分密码" value={old} onFulfill={setOld} />}
        <CodeInput secure label="新积分密码" value={fresh} onFulfill={setFresh} />
      </Section>
      {children}
    </ScreenFrame>
  );
}

interface SectionProps {
  icon: IconName;
  title: string;
  text: string;
  children: ReactNode;
}

/**
 * Declared outside the screen so that it stays the same component between renders. Declared
 * inside, it would be mounted anew on each digit and the input would lose its focus.
 */
const Section = ({ icon, title, text, children }: SectionProps) => (
  <View style={styles.section}>
    <Heading icon={icon} title={title} after={<Text style={styles.text}>{text}</Text>} />
    {children}
  </View>
);

/**
 * The text beside a heading grows into the space left over and aligns right, so it ends at the
 * edge of the card.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 8, gap: 16 },
  section: { gap: 18, padding: 16, borderRadius: 20, backgroundColor: cardBackgroundColor },
  text: { flexGrow: 1, color: colors.nightSecond, fontSize: 13, textAlign: 'right' },
  send: { alignSelf: 'flex-start', paddingLeft: 0 },
  sendText: { color: colors.white, fontSize: 15, fontWeight: '600' },
});
