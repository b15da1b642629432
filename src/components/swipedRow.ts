import { createContext, type RefObject } from 'react';
import type { PressableProps } from 'react-native';

interface SwipedRow {
  /** True while it is swiped aside: a browser takes the end of that for a press on what is in it. */
  aside: RefObject<boolean>;
  /** Gives its links what the swipe uncovers, for who can't swipe. */
  offers: PressableProps;
}

export const SwipedRow = createContext<SwipedRow | undefined>(undefined);
