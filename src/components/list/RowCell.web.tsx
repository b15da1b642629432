import { type ComponentRef, type ReactNode, useLayoutEffect, useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';
import { useLatest } from '@/utils/latest';
import './measureLayout';

interface Props extends ViewProps {
  children?: ReactNode;
}

/**
 * The cell of a list whose rows grow while they load. A browser tells of new sizes but not of new places, and a list
 * that thinks its rows are elsewhere draws and loads the wrong ones.
 */
export function RowCell({ onLayout, ...rest }: Props) {
  const cell = useRef<ComponentRef<typeof View>>(null);
  const latest = useLatest(onLayout);

  useLayoutEffect(() => {
    const element = cell.current as unknown as HTMLElement | null;
    if (!element?.parentElement) return;
    let told = '';
    // A row moves when the whole grows.
    const observer = new ResizeObserver(() => {
      const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = element;
      const now = `${y} ${height}`;
      if (now === told) return;
      told = now;
      latest.current?.({ nativeEvent: { layout: { x, y, width, height } } } as LayoutChangeEvent);
    });
    observer.observe(element.parentElement);
    observer.observe(element);
    return () => observer.disconnect();
  }, [latest]);

  return <View ref={cell} {...rest} />;
}
