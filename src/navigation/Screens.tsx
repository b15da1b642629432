import { useEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { colors } from '@/config/colors';
import { portal } from '@/pages/page/shared/portal';
import { useDispatch, useStore } from '@/store/hooks';
import { LoadingView } from './LoadingView';
import { lazyPart } from './lazyPart';
import { PrivacyAgreement } from './PrivacyAgreement';
import { startRuntime } from './startRuntime';

const { Part: Business, open: openBusiness } = lazyPart(() => import('./Business'));

/** Lets nothing but the agreement dialog run until the member has accepted the current agreement. */
export function Screens() {
  const { agreement, agreementResolved, inited } = useStore(state => state.app);
  const dispatch = useDispatch();

  useEffect(() => {
    if (!agreementResolved) void dispatch({ type: 'app/resolvePrivacyAgreement' });
  }, [agreementResolved, dispatch]);

  useEffect(() => (agreement ? startRuntime() : undefined), [agreement]);

  useEffect(() => {
    if (!agreement || inited) return;
    // What the first screen shows is asked for at once, while it is still being found out who is signed in.
    portal.askEarly();
    void dispatch({ type: 'app/init' });
    openBusiness();
  }, [agreement, inited, dispatch]);

  if (inited) return <Business />;
  if (!agreementResolved || agreement) return <LoadingView />;
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <PrivacyAgreement
        visible
        onAgree={() =>
          new Promise(callback => void dispatch({ type: 'app/agreement', payload: true, callback }))
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.night } });
