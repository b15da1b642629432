import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useLatest } from '@/utils/latest';
import { useLateWrite } from './useLateWrite';
import { useLongAway } from './useLongAway';

/**
 * Calls back whenever the screen comes into view again, also after a while with the app closed, and when what it shows has
 * changed since, unless `off`.
 */
export function useReturn(onReturn: () => unknown, off = false): void {
  const navigation = useContext(NavigationContext);
  const latest = useLatest(onReturn);
  useLongAway(() => navigation?.isFocused() && latest.current(), off);
  useLateWrite(onReturn, off);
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
