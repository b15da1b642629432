/*
 * Draws an eye from one path scaled to the given size. The even-odd rule leaves the ring between
 * the circles of radius 5 and 3 empty, so the pupil stands apart.
 */
import Svg, { Path } from 'react-native-svg';

interface SvgComponentProps {
  width?: number;
  height?: number;
  color?: string;
}

/** The eye that switches a password between hidden and plain text. */
export const SvgComponent = ({ width = 24, height = 24, color = '#000000' }: SvgComponentProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
    <Path
      fill={color}
      fillRule="evenodd"
      clipRule="evenodd"
      d="M1 12.5C3 8 7 5 12 5s9 3 11 7.5C21 17 17 20 12 20s-9-3-11-7.5Zm11 5a5 5 0 1 0 0-10 5 5 0 0 0 0 10Zm0-2a3 3 0 1 0 0-6 3 3 0 0 0 0 6Z"
    />
  </Svg>
);
