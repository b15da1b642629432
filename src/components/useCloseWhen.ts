import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** Goes back once when `done`: at once, or when the screen comes to the front again. */
export function useCloseWhen(done: boolean): void {
  const navigation = useNavigation();
  const focused = useIsFocused();
  const closed = useRef(false);
  useEffect(() => {
    if (!done || !focused || closed.current) return;
    closed.current = true;
    navigation.goBack();
  }, [done, focused, navigation]);
}
