import { Image, type ImageProps } from 'expo-image';
import { StyleSheet } from 'react-native';
import { svgIcons } from './svgIcons';

interface SvgIconProps extends Omit<ImageProps, 'source'> {
  name: keyof typeof svgIcons;
}

/** An icon of the app's own set; `tintColor` gives it another colour. */
export const SvgIcon = ({ name, style, ...rest }: SvgIconProps) => (
  <Image accessibilityLabel="" {...rest} source={svgIcons[name]} style={[styles.icon, style]} />
);

const styles = StyleSheet.create({ icon: { width: 24, height: 24 } });
