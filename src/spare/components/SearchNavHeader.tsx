/*
 * Fills the left slot of `NavHeader` with a single button that holds both arrow and title. `dark`
 * turns both white and leaves out the white ground.
 */
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { NavHeader } from '@/components/header/NavHeader';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useGoBack } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';

interface SearchNavHeaderProps {
  title: string;
  dark?: boolean;
  /** Of the bar itself. */
  style?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** A header whose arrow and title are one button that goes back. */
export function SearchNavHeader({ title, dark = false, style, wrapperStyle }: SearchNavHeaderProps) {
  // The 30 is the bar's inset of 15 on both sides: in a window 390 wide the button grows to 360 at
  // most.
  const { width } = useWindowDimensions();
  const color = dark ? colors.white : '#231F20';
  // `useGoBack()` is a hook that runs at each render and returns the press handler, so it must not
  // move into a condition or a callback. `wrapperStyle` comes last and can override the white
  // ground.
  return (
    <NavHeader
      dark={dark}
      contentHeight={60}
      horizontalInset={15}
      left={
        <Press
          accessibilityLabel={tx('返回')}
          hitSlop={10}
          onPress={useGoBack()}
          style={[styles.back, { maxWidth: width - 30 }]}
        >
          <LucideIcon name="left" size={22} color={color} />
          <Text style={[styles.title, { color }]}>{title}</Text>
        </Press>
      }
      style={style}
      wrapperStyle={[!dark && { backgroundColor: colors.white }, wrapperStyle]}
    />
  );
}

const styles = StyleSheet.create({
  back: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 15 },
  title: { fontSize: 18, fontWeight: '500' },
});
