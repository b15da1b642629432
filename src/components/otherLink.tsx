import { useEffect } from 'react';
import { toasts } from '@/utils/toasts';
import { Notice } from './Notice';
import { LinkingFunc } from './openTel';

const REFUSED = '无法打开这个链接';

const phoneOf = (link: string) => /^\s*tel:\/*([+\d() -]+)\s*$/i.exec(link)?.[1]?.replace(/[^+\d]/g, '');

/** Follows a link that is no page of the web: a telephone number rings, and all else is refused. */
export function openOtherLink(link: string): void {
  const phone = phoneOf(link);
  if (phone) void LinkingFunc.openTel(phone);
  else toasts.fail(REFUSED);
}

/** The same where a screen is open for the page already. */
export function OtherLink({ link }: { link: string }) {
  const phone = phoneOf(link);
  useEffect(() => {
    if (phone) void LinkingFunc.openTel(phone);
  }, [phone]);
  return phone ? <Notice icon="phone" title={phone} /> : <Notice title={REFUSED} />;
}
