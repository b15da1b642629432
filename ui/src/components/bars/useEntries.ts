/*
 * Turns the children of a bar into a list of entries and keeps the active key, held by the owner
 * or by the bar itself. Both bars draw from this list, and `activate` leads a press back to
 * `onChange`.
 */
import { Children, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react';
import { usePropsValue } from '../usePropsValue';

export interface BarProps {
  activeKey?: string | null;
  /** Else the first entry is active. */
  defaultActiveKey?: string | null;
  onChange?: (key: string) => void;
  children?: ReactNode;
}

/**
 * Opens fragments at any depth, so entries grouped in one still count. `Children.forEach` leaves
 * the keys as written; `Children.toArray` would prefix them, and they would no longer equal
 * `activeKey`.
 */
const opened = (children: ReactNode): ReactNode[] => {
  const all: ReactNode[] = [];
  Children.forEach(children, child => {
    if (isValidElement<{ children?: ReactNode }>(child) && child.type === Fragment) {
      all.push(...opened(child.props.children));
    } else all.push(child);
  });
  return all;
};

/** The entries of a bar, its children that have a key, and which of them is active. */
export function useEntries<Item>({ activeKey, defaultActiveKey, onChange, children }: BarProps) {
  const all = opened(children);
  const keyed = (child: ReactNode): child is ReactElement<Item> & { key: string } =>
    isValidElement(child) && child.key !== null;
  const first = all[0];
  // A `defaultActiveKey` of null starts with no active entry; only undefined falls back to the
  // first child.
  const [active, activate] = usePropsValue({
    value: activeKey,
    defaultValue: defaultActiveKey === undefined && keyed(first) ? first.key : (defaultActiveKey ?? null),
    onChange: key => key !== null && onChange?.(key),
  });
  const entries = all
    .filter(keyed)
    .map(({ key, props }) => ({ key, props, active: key === active, activate: () => activate(key) }));
  return entries;
}
