import { downloadLocalImage } from '@/components/saveImage';
import { download } from '@/platform/download';
import { toasts } from '@/utils/toasts';

/** Puts a picture of the studio into the member's album. */
export async function savePicture(url: string): Promise<void> {
  const name = `${Date.now()}${Math.floor(Math.random() * 1_000_000)}.jpg`;
  const file = await download(url, name).catch(() => undefined);
  if (file) await downloadLocalImage(file, () => toasts.success('已保存'));
  else toasts.fail('图片下载失败，请稍后重试');
}
