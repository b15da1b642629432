import Yoga, {
  Align,
  BoxSizing,
  Direction,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
  type Node as YogaNode,
} from 'yoga-layout';
import { page } from '../page.ts';
import type { Props } from './node.ts';

export type Box = YogaNode;

const config = Yoga.Config.create();
config.setPointScaleFactor(3);
config.setErrata(Errata.All);
config.setUseWebDefaults(false);

const blank = Yoga.Node.create(config);

export const createBox = (): Box => Yoga.Node.create(config);

const EDGES: Record<string, Edge> = {
  '': Edge.All,
  Left: Edge.Left,
  Top: Edge.Top,
  Right: Edge.Right,
  Bottom: Edge.Bottom,
  Start: Edge.Start,
  End: Edge.End,
  Horizontal: Edge.Horizontal,
  Vertical: Edge.Vertical,
  Inline: Edge.Horizontal,
  Block: Edge.Vertical,
  InlineStart: Edge.Start,
  InlineEnd: Edge.End,
  BlockStart: Edge.Top,
  BlockEnd: Edge.Bottom,
};

const ALIGN: Record<string, Align> = {
  auto: Align.Auto,
  'flex-start': Align.FlexStart,
  start: Align.FlexStart,
  center: Align.Center,
  'flex-end': Align.FlexEnd,
  end: Align.FlexEnd,
  stretch: Align.Stretch,
  baseline: Align.Baseline,
  'space-between': Align.SpaceBetween,
  'space-around': Align.SpaceAround,
  'space-evenly': Align.SpaceEvenly,
};

const JUSTIFY: Record<string, Justify> = {
  'flex-start': Justify.FlexStart,
  start: Justify.FlexStart,
  center: Justify.Center,
  'flex-end': Justify.FlexEnd,
  end: Justify.FlexEnd,
  'space-between': Justify.SpaceBetween,
  'space-around': Justify.SpaceAround,
  'space-evenly': Justify.SpaceEvenly,
};

const DIRECTION: Record<string, FlexDirection> = {
  column: FlexDirection.Column,
  'column-reverse': FlexDirection.ColumnReverse,
  row: FlexDirection.Row,
  'row-reverse': FlexDirection.RowReverse,
};

const WRAP: Record<string, Wrap> = {
  nowrap: Wrap.NoWrap,
  wrap: Wrap.Wrap,
  'wrap-reverse': Wrap.WrapReverse,
};

const POSITION: Record<string, PositionType> = {
  static: PositionType.Static,
  relative: PositionType.Relative,
  absolute: PositionType.Absolute,
};

const DISPLAY: Record<string, Display> = {
  flex: Display.Flex,
  none: Display.None,
  contents: Display.Contents,
};

const OVERFLOW: Record<string, Overflow> = {
  visible: Overflow.Visible,
  hidden: Overflow.Hidden,
  scroll: Overflow.Scroll,
};

const ratio = (value: unknown) => {
  const [width, height = 1] = String(value).split('/').map(Number);
  return width && height ? width / height : undefined;
};

type Setter = (box: Box, value: never) => void;

const setters: Record<string, Setter> = {
  width: (box, value) => box.setWidth(value),
  height: (box, value) => box.setHeight(value),
  minWidth: (box, value) => box.setMinWidth(value),
  minHeight: (box, value) => box.setMinHeight(value),
  maxWidth: (box, value) => box.setMaxWidth(value),
  maxHeight: (box, value) => box.setMaxHeight(value),
  flex: (box, value) => box.setFlex(value),
  flexGrow: (box, value) => box.setFlexGrow(value),
  flexShrink: (box, value) => box.setFlexShrink(value),
  flexBasis: (box, value) => box.setFlexBasis(value),
  aspectRatio: (box, value) => box.setAspectRatio(ratio(value)),
  gap: (box, value) => box.setGap(Gutter.All, value),
  rowGap: (box, value) => box.setGap(Gutter.Row, value),
  columnGap: (box, value) => box.setGap(Gutter.Column, value),
  alignItems: (box, value) => box.setAlignItems(ALIGN[value] ?? Align.Stretch),
  alignSelf: (box, value) => box.setAlignSelf(ALIGN[value] ?? Align.Auto),
  alignContent: (box, value) => box.setAlignContent(ALIGN[value] ?? Align.FlexStart),
  justifyContent: (box, value) => box.setJustifyContent(JUSTIFY[value] ?? Justify.FlexStart),
  flexDirection: (box, value) => box.setFlexDirection(DIRECTION[value] ?? FlexDirection.Column),
  flexWrap: (box, value) => box.setFlexWrap(WRAP[value] ?? Wrap.NoWrap),
  position: (box, value) => box.setPositionType(POSITION[value] ?? PositionType.Relative),
  display: (box, value) => box.setDisplay(DISPLAY[value] ?? Display.Flex),
  overflow: (box, value) => box.setOverflow(OVERFLOW[value] ?? Overflow.Visible),
  boxSizing: (box, value) =>
    box.setBoxSizing(value === 'content-box' ? BoxSizing.ContentBox : BoxSizing.BorderBox),
};

for (const [name, edge] of Object.entries(EDGES)) {
  setters[`margin${name}`] = (box, value) => box.setMargin(edge, value);
  setters[`padding${name}`] = (box, value) => box.setPadding(edge, value);
  setters[`border${name}Width`] = (box, value) => box.setBorder(edge, value);
  const place = name ? name.charAt(0).toLowerCase() + name.slice(1) : '';
  if (/^(left|top|right|bottom|start|end)$/.test(place)) {
    setters[place] = (box, value) => box.setPosition(edge, value);
  }
  if (/^(inline|block|$)/.test(place)) {
    setters[`inset${name}`] = (box, value) => box.setPosition(edge, value);
  }
}

/** Gives a box the measures that its view asks for, and no earlier ones. */
export function shapeBox(box: Box, props: Props): void {
  box.copyStyle(blank);
  for (const name in props) {
    const value = props[name];
    if (value !== null && value !== undefined) setters[name]?.(box, value as never);
  }
}

/** Whether any of these decides on a box. */
export const shapes = (props: Props) => Object.keys(props).some(name => name in setters);

export const calculate = (box: Box, width?: number, height?: number) =>
  box.calculateLayout(width, height, Direction.LTR);

export const windowSize = () => ({ width: page.innerWidth, height: page.innerHeight });
