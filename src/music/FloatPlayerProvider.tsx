/*
 * Shares one folded or unfolded state through a React context, which starts unfolded and lasts as
 * long as its provider is mounted.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';

export interface FloatPlayerState {
  isCollapsed: boolean;
  toggleCollapse: () => void;
  setCollapsed: (collapsed: boolean) => void;
}

/**
 * Without a provider above it, a component reads an unfolded player and its calls do nothing.
 */
const FloatPlayerContext = createContext<FloatPlayerState>({
  isCollapsed: false,
  toggleCollapse: () => undefined,
  setCollapsed: () => undefined,
});

/** Whether the mini player is folded up, for all the screens that show it. */
export function FloatPlayerProvider({ children }: { children: ReactNode }) {
  const [isCollapsed, setCollapsed] = useState(false);
  const state = { isCollapsed, setCollapsed, toggleCollapse: () => setCollapsed(collapsed => !collapsed) };
  return <FloatPlayerContext value={state}>{children}</FloatPlayerContext>;
}

export const useFloatPlayer = () => useContext(FloatPlayerContext);
