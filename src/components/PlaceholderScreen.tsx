/*
 * Makes a screen component that shows a centred title, with a button back only where navigation
 * has somewhere to go back to. The title is fixed when the factory is called, while the navigation
 * is read by hooks as the screen renders.
 */
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { primaryBackgroundColor } from '@/config/config';
import { useAppNavigation, useGoBack } from './navigation';

/** Stands where a screen is not built yet. */
export function placeholderScreen(title: string) {
  // Each call makes a new component type. Called during a render, it would have React unmount the
  // screen and mount it anew.
  return function PlaceholderScreen() {
    const navigation = useAppNavigation();
    const goBack = useGoBack();
    return (
      <View style={styles.screen}>
        <Text style={styles.title}>{title}</Text>
        {navigation.canGoBack() && (
          <Press onPress={goBack} style={styles.back}>
            <Text style={styles.backText}>返回</Text>
          </Press>
        )}
      </View>
    );
  };
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    backgroundColor: primaryBackgroundColor,
  },
  title: { color: '#fff', fontSize: 17 },
  back: {
    paddingHorizontal: 24,
    paddingVertical: 12,
    borderRadius: 22,
    backgroundColor: colors.nightField,
  },
  backText: { color: '#fff', fontSize: 15 },
});
