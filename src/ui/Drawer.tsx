/*
 * Lays a side panel beside its content and keeps it in step with the owner's `open`. Changes go
 * down as calls on the layout's ref, and come back through its open and close events.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import DrawerLayout, {
  type DrawerLayoutMethods,
  DrawerPosition,
} from 'react-native-gesture-handler/ReanimatedDrawerLayout';
import { useBackButton } from '@/components/useBackButton';
import { colors } from '@/config/colors';

interface DrawerProps {
  sidebar?: ReactNode;
  open?: boolean;
  position?: 'left' | 'right';
  drawerWidth?: number;
  drawerBackgroundColor?: string;
  onOpenChange?: (open: boolean) => void;
  children?: ReactNode;
}

export function Drawer({
  sidebar,
  open = false,
  position = 'left',
  drawerWidth = 300,
  drawerBackgroundColor = colors.white,
  onOpenChange,
  children,
}: DrawerProps) {
  const drawer = useRef<DrawerLayoutMethods>(null);
  // Follows what the layout reports, not what the owner asked for, so the back button also closes
  // a drawer that was swiped open.
  const [shown, setShown] = useState(open);
  useBackButton(shown, () => drawer.current?.closeDrawer());
  const report = (next: boolean) => {
    setShown(next);
    onOpenChange?.(next);
  };
  // Runs only when `open` changes. An owner that ignores `onOpenChange` after a swipe keeps `open`
  // at true, and setting true again opens nothing.
  useEffect(() => {
    if (open) drawer.current?.openDrawer();
    else drawer.current?.closeDrawer();
  }, [open]);
  return (
    <DrawerLayout
      ref={drawer}
      renderNavigationView={() => sidebar}
      drawerPosition={position === 'left' ? DrawerPosition.LEFT : DrawerPosition.RIGHT}
      drawerWidth={drawerWidth}
      drawerBackgroundColor={drawerBackgroundColor}
      onDrawerOpen={() => report(true)}
      onDrawerClose={() => report(false)}
    >
      {children}
    </DrawerLayout>
  );
}
