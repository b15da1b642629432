/*
 * Draws an icon from one of three sources, told apart by the text of `name`: SVG markup, a
 * picture's address or a built-in drawing. All share a sized box inside a `PressBox`; the
 * remaining properties reach only the picture.
 */
import { Image, type ImageProps, type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path, SvgXml } from 'react-native-svg';
import { PressBox } from '../PressBox';
import { drawings } from './drawings';
import { hexToRgb } from './hexToRgb';

const named = { small: 20, large: 36 };

interface IconProps extends Omit<ImageProps, 'source' | 'style'> {
  /** One of the drawings, the markup of an SVG, or the address of a picture. */
  name?: string;
  size?: number | keyof typeof named | `${number}%`;
  /** Takes the place of the first "black" in markup; a picture keeps its own colours. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  onClick?: () => void;
}

export function Icon({ name = '', size, color = 'black', style, onClick, ...rest }: IconProps) {
  const side = size === 'small' || size === 'large' ? named[size] : size;
  // Markup is tested first, since its closing tags contain a "/" and would pass for an address.
  const isMarkup = name.includes('<svg');
  const isPicture = !isMarkup && name.includes('/');
  // A drawing needs a size in points, so without one, or with "50%", it falls back to 20; markup
  // and pictures keep the percentage or stay unsized.
  const box = isMarkup || isPicture || typeof side === 'number' ? side : named.small;
  return (
    <PressBox onPress={onClick}>
      <View style={[{ width: box, height: box }, isPicture && { overflow: 'hidden' }, style]}>
        {isMarkup && <SvgXml xml={name.replace('black', hexToRgb(color))} width={box} height={box} />}
        {isPicture && <Image {...rest} source={{ uri: name }} style={{ width: '100%', height: '100%' }} />}
        {!isMarkup && !isPicture && <Drawing name={name} color={color} />}
      </View>
    </PressBox>
  );
}

function Drawing({ name, color }: { name: string; color: string }) {
  // An unknown name gives no units and draws nothing, though the box keeps its space.
  const [units, path] = drawings[name] ?? [];
  if (!units) return null;
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${units} ${units}`}>
      <Path d={path} fill={hexToRgb(color)} fillOpacity={units === 36 ? 0.85 : 1} />
    </Svg>
  );
}
