import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStore } from '@/store/hooks';
import { useLatest } from '@/utils/latest';
import { useAppNavigation, useGoBack } from './navigation';

/**
 * Sends a guest to sign in when the screen comes into view; one who comes back without having done so goes on back, as
 * the screen has nothing for them. Tells whether a member is signed in.
 */
export function useMembersOnly(back?: () => void): boolean {
  const login = useStore(state => state.user.login);
  const navigation = useAppNavigation();
  const goBack = useGoBack();
  const latest = useLatest(back ?? goBack);
  const sentToSignIn = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (login) sentToSignIn.current = false;
      else if (sentToSignIn.current) latest.current();
      else {
        sentToSignIn.current = true;
        navigation.navigate('login');
      }
    }, [login, navigation, latest]),
  );
  return login;
}
