/*
 * Follows a recharge whose end is still open and shows it as a notice. The hook looks again after
 * a pause until the money has arrived, while the component draws whatever recharge it is handed.
 */
import { useEffect } from 'react';
import { Notice } from '@/components/Notice';
import { useAppNavigation } from '@/components/navigation';
import { type Load, useLoad } from '@/components/useLoad';
import { findOpenRecharge, type OpenRecharge } from './recharge';

const PAUSE = 5000;

/** The recharge that has not arrived yet, looked for until it has. */
export function useOpenRecharge(): Load<OpenRecharge | null> {
  const load = useLoad(findOpenRecharge, { onReturn: true, quiet: true });
  const { value, loading, reload } = load;
  // The effect below runs again only when isOpen or reload changes. Between two replies that are
  // both open it is loading, going up and down, that flips isOpen and so sets the next timer.
  const isOpen = !!value && !value.arrived && !loading;
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => void reload(), PAUSE);
    // Drops the pending look when isOpen turns false or the component unmounts, so two timers
    // never wait at once.
    return () => clearTimeout(timer);
  }, [isOpen, reload]);
  return load;
}

export function EarlierRecharge({ recharge }: { recharge: OpenRecharge | null | undefined }) {
  const navigation = useAppNavigation();
  if (!recharge) return null;
  const { arrived, amount } = recharge;
  return (
    <Notice
      within
      icon={arrived ? 'check-circle' : 'clock'}
      title={arrived ? `已到账 ¥${amount}` : `等待到账 ¥${amount}`}
      text={arrived ? undefined : '还没有收到付款结果。如果微信已经扣款，钱会自动到账，请不要重复支付。'}
      action="充值记录"
      onPress={() => navigation.navigate('balance/detail')}
    />
  );
}
