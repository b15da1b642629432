import { useEffect, useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import type { VerifyCodeRequest } from '@/services/verifyCode';
import { type ApiResponse, failure, NO_REPLY, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';

/** Seconds until another code may be asked for. */
const WAIT = 60;

interface CountdownButtonProps {
  service: (request: VerifyCodeRequest) => Promise<ApiResponse>;
  /** Called at each press. */
  getParams: () => VerifyCodeRequest;
  text?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Has a code sent by text message, then counts down until it may be pressed again. */
export function CountdownButton({
  service,
  getParams,
  text = '获取验证码',
  style,
  textStyle,
}: CountdownButtonProps) {
  const [elapsed, start] = useSecondsSince();
  const [send, sending] = useWrite(async () => {
    Keyboard.dismiss();
    const reply = await service(getParams()).catch(failed);
    if (succeeded(reply)) start();
    const told = succeeded(reply) ? '验证码已发送' : reply.msg || '获取验证码失败，请重试';
    toasts.info(told);
  });
  const ready = !sending && elapsed === undefined;
  return (
    <Press
      repeats
      disabled={!ready}
      hitSlop={{ top: 14, bottom: 14, left: 8, right: 8 }}
      onPress={send}
      style={[styles.button, style]}
    >
      <Text style={[styles.label, textStyle, !ready && styles.waiting]}>
        {elapsed ? `剩余${WAIT - elapsed}秒` : text}
      </Text>
    </Press>
  );
}

function failed(error: unknown): ApiResponse<never> {
  const { msg, message } = (error ?? {}) as { msg?: string; message?: string };
  return failure(NO_REPLY, msg || message || '网络错误，请重试');
}

/** Whole seconds since the start until the wait is over, told by the clock: timers rest while the app does. */
function useSecondsSince(): [elapsed: number | undefined, start: () => void] {
  const [startedAt, setStartedAt] = useState<number>();
  const [elapsed, setElapsed] = useState<number>();
  useEffect(() => {
    if (startedAt === undefined) return;
    const timer = setInterval(() => {
      const seconds = Math.round((Date.now() - startedAt) / 1000);
      // A clock that was set back must not make the wait longer.
      if (seconds >= 0 && seconds <= WAIT) return setElapsed(seconds);
      setStartedAt(undefined);
      setElapsed(undefined);
    }, 1000);
    return () => clearInterval(timer);
  }, [startedAt]);
  const start = () => {
    setStartedAt(Date.now());
    setElapsed(0);
  };
  return [elapsed, start];
}

const styles = StyleSheet.create({
  button: { justifyContent: 'center', alignItems: 'center', paddingLeft: 12 },
  label: { fontSize: 17, color: colors.faint, fontVariant: ['tabular-nums'] },
  waiting: { color: colors.faint },
});
