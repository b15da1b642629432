/*
 * Draws a strip as high as the top safe area and below it a row of 60 with the button that goes
 * back. `dark` decides the colour of the arrow and title, the ground of both parts and the look of
 * the status bar together, so that they stay readable against each other.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFocusedStatusBar } from '@/components/header/SystemBarsProvider';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useGoBack } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { primaryBackgroundColor } from '@/config/config';
import { tx } from '@/i18n/tx';

interface SearchNavHeaderProps {
  title: string;
  dark?: boolean;
  /** Over the row. */
  style?: StyleProp<ViewStyle>;
  /** Over the whole header. */
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** The header of the search screens: its arrow and title are one button that goes back. */
export function SearchNavHeader({ title, dark = false, style, wrapperStyle }: SearchNavHeaderProps) {
  const goBack = useGoBack();
  const { top } = useSafeAreaInsets();
  // The background passed here is the one the strip has by default, so a change to one colour has
  // to be made to the other.
  useFocusedStatusBar({
    barStyle: dark ? 'light-content' : 'dark-content',
    backgroundColor: dark ? primaryBackgroundColor : '#FFFFFF',
  });
  const color = dark ? '#FFFFFF' : '#231F20';
  return (
    <View style={[styles.wrapper, wrapperStyle]}>
      <View style={[{ height: top }, dark && styles.dark]} />
      <View style={[styles.row, dark && styles.dark, style]}>
        <Press accessibilityLabel={tx('返回')} onPress={goBack} style={styles.back}>
          <LucideIcon name="left" size={22} color={color} />
          <Text style={[styles.title, { color }]}>{title}</Text>
        </Press>
      </View>
    </View>
  );
}

/**
 * The strip and the row have no ground of their own unless `dark` is set. A background in
 * `wrapperStyle` therefore shows through the light header but is covered in the dark one, where
 * only `style` can still change the row.
 */
const styles = StyleSheet.create({
  wrapper: { backgroundColor: '#FFFFFF' },
  dark: { backgroundColor: primaryBackgroundColor },
  row: { height: 60, flexDirection: 'row', alignItems: 'center' },
  back: { height: '100%', marginLeft: 15, flexDirection: 'row', alignItems: 'center', gap: 15 },
  title: { fontSize: 18, fontWeight: '500' },
});
