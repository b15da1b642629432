/*
 * Draws a row or column of dots and marks the one at `current`. The box measures its own length
 * after layout, which lets stretched dots divide it evenly.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Colors } from './theme/colors';

export interface PageIndicatorProps {
  total?: number;
  /**
   * Counts from 0; without it no dot is active.
   */
  current?: number;
  direction?: 'horizontal' | 'vertical';
  /** The dots share the length of the box. */
  stretch?: boolean;
  dotColor?: string;
  activeDotColor?: string;
  /** Widths run along the direction, heights across it. */
  dotWidth?: number;
  dotHeight?: number;
  activeDotWidth?: number;
  activeDotHeight?: number;
  dotBorderRadius?: number;
  activeDotBorderRadius?: number;
  dotSpacing?: number;
}

export function PageIndicator({
  total = 0,
  current,
  direction = 'horizontal',
  stretch = false,
  dotColor = Colors.weak,
  activeDotColor = Colors.primary,
  dotWidth = 3,
  dotHeight = 3,
  activeDotWidth = 3,
  activeDotHeight = 3,
  dotBorderRadius = 1,
  activeDotBorderRadius = 1,
  dotSpacing = 3,
}: PageIndicatorProps) {
  const [length, setLength] = useState(0);
  const flat = direction === 'horizontal';
  // What the gaps leave, divided by the dots: length 100, 4 dots and spacing 3 give (100 - 9) / 4
  // = 22.75. Before the first layout the length is 0 and the gaps would push this below 0, hence
  // the floor.
  const share = Math.max(0, (length - dotSpacing * (total - 1)) / total);

  const dot = (active: boolean) => {
    // When stretched, the active dot is as long as the others, and its own width setting has no
    // effect.
    const along = stretch ? share : active ? activeDotWidth : dotWidth;
    const across = active ? activeDotHeight : dotHeight;
    return {
      width: flat ? along : across,
      height: flat ? across : along,
      borderRadius: active ? activeDotBorderRadius : dotBorderRadius,
      backgroundColor: active ? activeDotColor : dotColor,
    };
  };
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setLength(flat ? layout.width : layout.height)}
      style={{ flex: 1, flexDirection: flat ? 'row' : 'column', gap: dotSpacing }}
    >
      {Array.from({ length: total }, (_, index) => (
        <View key={index} style={dot(index === current)} />
      ))}
    </View>
  );
}
