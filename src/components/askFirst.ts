import { systemAlert } from '@/platform/systemAlert';

interface Question {
  text?: string;
  /** On the button that does it. */
  label?: string;
  /** It can't be undone. */
  final?: boolean;
}

/** Does something once the member has confirmed it. */
export const askFirst = (title: string, onConfirm: () => void, question: Question = {}) =>
  systemAlert(title, question.text, [
    { text: '取消', style: 'cancel' },
    { text: question.label ?? '确定', style: question.final ? 'destructive' : 'default', onPress: onConfirm },
  ]);

export const askToDelete = (remove: () => void) =>
  askFirst('您确认删除吗？一旦删除不可恢复', remove, { label: '确认', final: true });
