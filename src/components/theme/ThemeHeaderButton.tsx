import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Press, type PressProps } from '@/components/Press';

interface ThemeHeaderButtonProps extends Omit<PressProps, 'style'> {
  buttonStyle?: StyleProp<ViewStyle>;
}

/** A button at either end of a screen's header. An icon alone needs an `accessibilityLabel`. */
export const ThemeHeaderButton = ({ buttonStyle, ...rest }: ThemeHeaderButtonProps) => (
  <Press {...rest} style={[styles.button, buttonStyle]} />
);

const styles = StyleSheet.create({
  button: {
    height: 40,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
