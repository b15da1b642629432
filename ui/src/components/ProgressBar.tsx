/*
 * Draws a rounded track with a filled part whose width is `percent` of it.
 */
import { View } from 'react-native';
import { Colors } from './theme/colors';
import { type NativeProps, withNativeProps } from './withNativeProps';

interface ProgressBarProps extends NativeProps {
  /**
   * From 0 to 100; beyond 100 the track's hidden overflow cuts the fill off at its end.
   */
  percent?: number;
  /**
   * The thickness of the bar, not its length; also the corner radius, which makes the ends round.
   */
  trackWidth?: number;
  trackColor?: string;
  fillColor?: string;
}

export function ProgressBar(props: ProgressBarProps) {
  const { percent = 0, trackWidth = 3, trackColor = '#e5e5e5', fillColor = Colors.primary } = props;
  return withNativeProps(
    props,
    <View>
      <View
        style={{
          height: trackWidth,
          borderRadius: trackWidth,
          backgroundColor: trackColor,
          overflow: 'hidden',
        }}
      >
        <View
          style={{
            width: `${percent}%`,
            height: trackWidth,
            borderRadius: trackWidth,
            backgroundColor: fillColor,
          }}
        />
      </View>
    </View>,
  );
}
