import NativeSlider, { type SliderProps as NativeSliderProps } from '@react-native-community/slider';
import { Colors } from './theme/colors';

interface SliderProps extends NativeSliderProps {
  min?: number;
  max?: number;
  /** Of the track beyond the thumb; `trackColor` is that of the track before it. */
  fillColor?: string;
  trackColor?: string;
}

export const Slider = ({
  min = 0,
  max = 100,
  fillColor = Colors.primary,
  trackColor = Colors.white,
  thumbTintColor = Colors.white,
  ...rest
}: SliderProps) => (
  <NativeSlider
    {...rest}
    minimumValue={min}
    maximumValue={max}
    minimumTrackTintColor={trackColor}
    maximumTrackTintColor={fillColor}
    thumbTintColor={thumbTintColor}
  />
);
