/*
 * Draws a native view whose style comes from the theme's "View" variants, then `style`, then the
 * layout properties.
 */
import { View as NativeView, type ViewProps as NativeViewProps, type ViewStyle } from 'react-native';
import { extractStyleCompose } from './extractStyle';
import { given } from './given';

type Layout = Pick<ViewStyle, 'flex' | 'flexDirection' | 'justifyContent' | 'alignItems' | 'gap'>;

export interface ViewProps extends NativeViewProps, Layout {
  row?: boolean;
  middle?: boolean;
  center?: boolean;
}

export function View({ style, ...props }: ViewProps) {
  const { flex, flexDirection, justifyContent, alignItems, gap } = props;
  // Falsy fields are left out: `gap={0}` does not undo the gap of a variant, while a zero in
  // `style` does.
  const layout = given({ flex, flexDirection, justifyContent, alignItems, gap });
  return <NativeView {...props} style={{ ...extractStyleCompose('View', props, style), ...layout }} />;
}
