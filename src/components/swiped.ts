import { createContext, type RefObject } from 'react';

/** True while a row is swiped aside: a browser takes the end of that for a press on what is in it. */
export const Swiped = createContext<RefObject<boolean> | undefined>(undefined);
