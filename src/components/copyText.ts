import { clipboard } from '@/platform/clipboard';
import { toasts } from '@/utils/toasts';

const sayCopied = () => toasts.info('已复制');

/** Copies a text and says so, or does what `onCopied` does. */
export async function copyText(text: string, onCopied = sayCopied): Promise<void> {
  const copied = await clipboard.set(text).then(
    () => true,
    () => false,
  );
  if (copied) onCopied();
  else toasts.info('复制失败，请重试');
}
