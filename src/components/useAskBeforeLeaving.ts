import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { askFirst } from './askFirst';

/** While the member has written something that is sent nowhere yet, asks before the screen closes, whatever closes it. */
export function useAskBeforeLeaving(unsent: boolean): void {
  const navigation = useNavigation();
  usePreventRemove(unsent, ({ data }) =>
    askFirst('要离开吗？', () => navigation.dispatch(data.action), {
      text: '写好的内容还没有发出，离开后不会保留。',
      label: '离开',
      final: true,
    }),
  );
}
