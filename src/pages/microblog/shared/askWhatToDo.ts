import { ActionSheet } from '@/ui';
import type { Remark } from './useTalk';

export interface Choices {
  answer: () => void;
  /** For the member's own. */
  remove?: () => void;
  cancel?: () => void;
  /** A long text is named by its beginning. */
  brief?: boolean;
}

const LONGEST = 20;

const shortened = (text: string) => (text.length > LONGEST ? `${text.slice(0, LONGEST)}...` : text);

/** Asks what the member wants to do with a comment or reply. */
export function askWhatToDo(
  { user, content = '' }: Remark,
  { answer, remove, cancel, brief }: Choices,
): void {
  const options = ['回复', ...(remove ? ['删除'] : []), '取消'];
  ActionSheet.showActionSheetWithOptions(
    {
      title: `${remove ? '你的评论' : (user?.nickname ?? '')}：${brief ? shortened(content) : content}`,
      options,
      cancelButtonIndex: options.length - 1,
      ...(remove && { destructiveButtonIndex: 1 }),
    },
    index => {
      if (options[index] === '回复') answer();
      else if (options[index] === '删除') remove?.();
      else cancel?.();
    },
  );
}
