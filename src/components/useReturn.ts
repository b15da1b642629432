import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useLatest } from '@/utils/latest';

/** Calls back whenever the screen comes into view again, unless `off`. */
export function useReturn(onReturn: () => unknown, off = false): void {
  const navigation = useContext(NavigationContext);
  const latest = useLatest(onReturn);
  useEffect(() => {
    if (off || !navigation) return;
    let away = !navigation.isFocused();
    const ends = [
      navigation.addListener('blur', () => {
        away = true;
      }),
      navigation.addListener('focus', () => {
        if (away) latest.current();
        away = false;
      }),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [off, navigation, latest]);
}
