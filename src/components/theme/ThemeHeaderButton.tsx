import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';

interface ThemeHeaderButtonProps extends Omit<TouchableOpacityProps, 'style'> {
  buttonStyle?: StyleProp<ViewStyle>;
}

/** A button at either end of a screen's header. An icon alone needs an `accessibilityLabel`. */
export const ThemeHeaderButton = ({ buttonStyle, ...rest }: ThemeHeaderButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.5}
    {...rest}
    style={[styles.button, buttonStyle]}
  />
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
