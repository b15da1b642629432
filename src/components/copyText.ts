import { clipboard } from '@/platform/clipboard';
import { toasts } from '@/utils/toasts';

/** Copies a text and says so. */
export async function copyText(text: string): Promise<void> {
  const copied = await clipboard.set(text).then(
    () => true,
    () => false,
  );
  toasts.info(copied ? '已复制' : '复制失败，请重试');
}
