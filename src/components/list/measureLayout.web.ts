import { UIManager } from 'react-native';

type Measure = (
  node: HTMLElement,
  outer: HTMLElement,
  onFail: () => void,
  tell: (x: number, y: number, width: number, height: number) => void,
) => void;

/**
 * Where a view lies within another doesn't depend on how far that one is scrolled. In a browser it would, and a list
 * inside a row would think that it is elsewhere and leave itself empty.
 */
const browser = UIManager as unknown as { measureLayout: Measure };
const { measureLayout } = browser;
browser.measureLayout = (node, outer, onFail, tell) =>
  measureLayout(node, outer, onFail, (x, y, width, height) =>
    tell(x + outer.scrollLeft, y + outer.scrollTop, width, height),
  );
