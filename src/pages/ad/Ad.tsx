/*
 * Shows a picture over the whole screen for six seconds and then goes to `HomeMain`, unless the
 * member skips it earlier. The countdown is a chain of one-second timers, each started by the
 * change of `seconds` that the one before it made.
 */
import { useEffect, useState } from 'react';
import { ImageBackground, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import picture from '../../../assets/icon.png';

export const screenProps = { options: standardOptions() };

export default function Ad() {
  const navigation = useAppNavigation();
  const { top, right } = useSafeAreaInsets();
  const [seconds, setSeconds] = useState(6);

  // Each run counts one second. 6 goes down to 1 in five seconds, and the sixth timer finds 1 and
  // navigates instead of showing 0.
  useEffect(() => {
    const timer = setTimeout(
      () => (seconds > 1 ? setSeconds(seconds - 1) : navigation.navigate('HomeMain')),
      1000,
    );
    // Ends the pending timer when the screen is closed, so that a skipped countdown doesn't
    // navigate a second time later.
    return () => clearTimeout(timer);
  }, [seconds, navigation]);

  return (
    <ImageBackground source={picture} resizeMode="cover" style={styles.screen}>
      <Press
        hitSlop={10}
        onPress={() => navigation.navigate('HomeMain')}
        style={[styles.skip, { top: top + 15, right: right + 15 }]}
      >
        <Text style={styles.text}>{`${seconds}${tx('s跳过')}`}</Text>
      </Press>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  skip: {
    position: 'absolute',
    minWidth: 60,
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.off,
  },
  text: { color: colors.white, fontSize: 15 },
});
