import type { ReactNode } from 'react';

interface NeedWrapProps {
  /** Draws the frame around the children, where they need one. */
  wrap?: ((children: ReactNode) => ReactNode) | false;
  children: ReactNode;
}

export const NeedWrap = ({ wrap, children }: NeedWrapProps) => (wrap ? wrap(children) : children);
