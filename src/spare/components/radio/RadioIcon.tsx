/*
 * Shows one of two bundled marks at 20 by 20 unless a style says otherwise. The source follows the
 * spread, so `name` decides the picture even if a caller passes a source.
 */
import { Image, type ImageProps } from 'expo-image';
import { StyleSheet } from 'react-native';
import check from './svg/check.svg';
import checked from './svg/checked.svg';

const marks = { check, checked };

interface RadioIconProps extends ImageProps {
  name: keyof typeof marks;
}

export const RadioIcon = ({ name, style, ...rest }: RadioIconProps) => (
  <Image accessibilityLabel="" {...rest} source={marks[name]} style={[styles.mark, style]} />
);

const styles = StyleSheet.create({ mark: { width: 20, height: 20 } });
