import Portal from '@ant-design/react-native/es/portal';
import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect, useId, useRef } from 'react';
import {
  type HostInstance,
  type Role,
  type StyleProp,
  StyleSheet,
  // biome-ignore lint/style/noRestrictedImports: it makes the fields of what lies over the screens
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { FieldInput, useTyped } from '@/components/fieldInput';
import { outOfReach } from '@/components/outOfReach';
import { useBackButton } from '@/components/useBackButton';
import { txOptional } from '@/i18n/tx';
import { screenReader } from '@/platform/screenReader';
import { DarkGround } from '@/theme/look';
import { useLatest } from '@/utils/latest';
import { cover, useTop } from './covers';

interface OverlayProps {
  /** False while it goes: what it covers can be used at once. */
  open?: boolean;
  /** What a screen reader calls it. */
  title?: string;
  role?: Role;
  /** What runs in it has to end first: only leaving its screen closes it. */
  busy?: boolean;
  /** The back button, and the gesture that stands for it. */
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Lies over the screens: sheets, dialogs, menus and pictures. It takes the focus, keeps all that is below out of reach,
 * and gives the focus back. It closes when its screen is left, as for a sign-in that has expired.
 */
export function Overlay(props: OverlayProps) {
  const dark = use(DarkGround);
  const navigation = use(NavigationContext);
  const { open = true, busy = false, onClose } = props;
  const latest = useLatest(onClose);
  const askToClose = () => {
    if (!busy) onClose();
  };
  useBackButton(open, askToClose);
  useEffect(
    () => (open ? navigation?.addListener('blur', () => latest.current()) : undefined),
    [open, navigation, latest],
  );
  return (
    <Portal>
      <NavigationContext value={navigation}>
        <DarkGround value={dark}>
          <FieldInput value={LayerInput}>
            <Layer {...props} onClose={askToClose} />
          </FieldInput>
        </DarkGround>
      </NavigationContext>
    </Portal>
  );
}

const LayerInput = (props: TextInputProps) => <TextInput {...useTyped(props)} />;

function Layer({ open: isOpen = true, title, role = 'dialog', onClose, style, children }: OverlayProps) {
  const id = useId();
  const top = useTop();
  const view = useRef<HostInstance>(null);
  useEffect(() => {
    if (!isOpen) return;
    const leave = screenReader.enter(view.current);
    const uncover = cover(id);
    return () => {
      uncover();
      leave();
    };
  }, [isOpen, id]);
  return (
    <View
      ref={view}
      role={role}
      aria-modal
      accessibilityViewIsModal={isOpen}
      aria-label={txOptional(title)}
      tabIndex={-1}
      onAccessibilityEscape={onClose}
      {...outOfReach(!isOpen || (top !== undefined && top !== id))}
      style={[StyleSheet.absoluteFill, styles.layer, !isOpen && styles.going, style]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // A browser marks what has the focus.
  layer: { pointerEvents: 'box-none', outlineStyle: 'solid', outlineWidth: 0 },
  going: { pointerEvents: 'none' },
});
