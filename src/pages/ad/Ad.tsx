import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import picture from '../../../assets/icon.png';

export const screenProps = { options: standardOptions() };

/** The app's picture as at its launch, then Home. */
export default function Ad() {
  const navigation = useAppNavigation();
  const { top, right } = useSafeAreaInsets();
  const [seconds, setSeconds] = useState(6);

  useEffect(() => {
    const timer = setTimeout(
      () => (seconds > 1 ? setSeconds(seconds - 1) : navigation.navigate('HomeMain')),
      1000,
    );
    return () => clearTimeout(timer);
  }, [seconds, navigation]);

  return (
    <View style={styles.screen}>
      <Image source={picture} style={styles.picture} />
      <Press
        hitSlop={10}
        onPress={() => navigation.navigate('HomeMain')}
        style={[styles.skip, { top: top + 15, right: right + 15 }]}
      >
        <Text style={styles.text}>{`${seconds}${tx('s跳过')}`}</Text>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.nightPage,
  },
  picture: { width: 128, height: 128 },
  skip: {
    position: 'absolute',
    width: 60,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.nightField,
  },
  text: { color: '#fff', fontSize: 15 },
});
