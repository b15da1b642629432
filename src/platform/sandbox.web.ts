import { setting } from '@/config/settings';

/** Where the stand-in studio plays the apps that a browser can't open; absent in a real build. */
export const sandbox = setting('WECHAT_SANDBOX');

const AGREE = '同意';

/** A dialog of the browser takes the place of another app. */
export async function askInPlaceOf(app: string, what: string): Promise<'agreed' | 'refused' | 'cancelled'> {
  if (!sandbox) throw new Error(`a browser can't open ${app}`);
  const answer = window.prompt(`${app}：${what}`, AGREE);
  if (answer === null) return 'cancelled';
  return answer === AGREE ? 'agreed' : 'refused';
}
