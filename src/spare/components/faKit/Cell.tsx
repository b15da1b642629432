/*
 * Maps a small set of cell props onto a list item, passing the title, label and extra through the
 * translation helpers on the way.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { txNode, txOptional } from '@/i18n/tx';
import { List } from '@/ui';

interface CellProps {
  title?: ReactNode;
  /** A brief line under the title. */
  label?: ReactNode;
  extra?: ReactNode;
  arrow?: 'horizontal' | 'down' | 'up' | 'empty';
  /** The address of the image at the start. */
  icon?: string;
  /**
   * Despite its name this styles the whole row, not only the title.
   */
  titleStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /**
   * The row gets a wrapping handler even when this is left out; a press then does nothing.
   */
  onPress?: () => void;
}

export const Cell = ({
  title,
  label,
  extra,
  arrow = 'empty',
  icon,
  titleStyle,
  labelStyle,
  onPress,
}: CellProps) => (
  <List.Item
    thumb={icon}
    extra={txOptional(extra)}
    arrow={arrow}
    style={titleStyle}
    onPress={() => onPress?.()}
  >
    {txNode(title)}
    <List.Item.Brief style={[{ fontSize: 12 }, labelStyle]}>{txNode(label)}</List.Item.Brief>
  </List.Item>
);
