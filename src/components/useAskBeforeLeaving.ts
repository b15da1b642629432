import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { askFirst } from './askFirst';

/** What is written and not sent goes only once the member agrees. It may be on its way: then it says so. */
export const askToLeave = (onLeave: () => void, sending = false) =>
  askFirst('要离开吗？', onLeave, {
    text: sending
      ? '内容正在发出。现在离开的话，万一没有发出，写好的内容不会保留。'
      : '写好的内容还没有发出，离开后不会保留。',
    label: '离开',
    final: true,
  });

/**
 * While the member has written something that the studio doesn't hold yet, asks before the screen closes, whatever
 * closes it.
 */
export function useAskBeforeLeaving(unsent: boolean, sending = false): void {
  const navigation = useNavigation();
  usePreventRemove(unsent, ({ data }) => askToLeave(() => navigation.dispatch(data.action), sending));
}
