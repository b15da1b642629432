/*
 * Draws grey bars and blocks in place of content. A frame sets a column between two optional side
 * parts and hands its theme down by context, so that the shapes inside need none of their own.
 * Each shape takes its colour from its props, that context or the ground it lies on.
 */
import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { DarkGround } from '@/theme/look';

const COLORS = { dark: '#302c35', light: '#e5e5e5' };

type PlaceholderTheme = keyof typeof COLORS;

/** Without one the shapes follow the ground. */
const Theme = createContext<PlaceholderTheme | undefined>(undefined);

interface ShapeProps extends ViewProps {
  color?: string;
  theme?: PlaceholderTheme;
}

/**
 * The nearest choice wins: the shape's own `color`, its `theme`, the theme of the frame around it,
 * then the ground. So `light` on a shape gives #e5e5e5 even within a dark frame.
 */
function useColor({ color, theme }: ShapeProps): string {
  const enclosing = useContext(Theme);
  const ground = useContext(DarkGround) ? 'dark' : 'light';
  return color ?? COLORS[theme ?? enclosing ?? ground];
}

interface PlaceholderProps extends ViewProps {
  /** Drawn beside the content, with the gap to it as `style`. */
  Left?: ComponentType<{ style: StyleProp<ViewStyle> }>;
  Right?: ComponentType<{ style: StyleProp<ViewStyle> }>;
  theme?: PlaceholderTheme;
  children?: ReactNode;
}

/** The grey shapes that stand for content until it has come. */
export function Placeholder({ Left, Right, theme, style, children, ...rest }: PlaceholderProps) {
  // A frame without a theme passes on the outer one; a bare `undefined` as value would hide that
  // from its shapes.
  const enclosing = useContext(Theme);
  return (
    <Theme value={theme ?? enclosing}>
      <View {...rest} style={[styles.row, style]}>
        {Left && <Left style={styles.left} />}
        <View style={styles.content}>{children}</View>
        {Right && <Right style={styles.right} />}
      </View>
    </Theme>
  );
}

interface PlaceholderLineProps extends ShapeProps {
  /** Per cent of the column. */
  width?: number;
  height?: number;
  noMargin?: boolean;
}

export function PlaceholderLine(props: PlaceholderLineProps) {
  const { width = 100, height = 12, noMargin = false, color, theme, style, ...rest } = props;
  const backgroundColor = useColor({ color, theme });
  // Corners and the gap below follow the height: 12 gives a radius of 3 and a gap of 12.
  const bar: ViewStyle = {
    width: `${width}%`,
    height,
    backgroundColor,
    borderRadius: height / 4,
    marginBottom: noMargin ? 0 : height,
  };
  return <View {...rest} style={[styles.clipped, bar, style]} />;
}

interface PlaceholderMediaProps extends ShapeProps {
  size?: number;
  isRound?: boolean;
}

export function PlaceholderMedia(props: PlaceholderMediaProps) {
  const { size = 40, isRound = false, color, theme, style, ...rest } = props;
  const backgroundColor = useColor({ color, theme });
  // Half the size as radius makes a circle: 20 for the usual 40.
  const square = { width: size, height: size, backgroundColor, borderRadius: isRound ? size / 2 : 3 };
  return <View {...rest} style={[styles.clipped, square, style]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%' },
  content: { flex: 1 },
  left: { marginRight: 12 },
  right: { marginLeft: 12 },
  clipped: { overflow: 'hidden' },
});
