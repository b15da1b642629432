import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetTextInput,
  BottomSheetView,
  useBottomSheetTimingConfigs,
} from '@gorhom/bottom-sheet';
import { createContext, type ReactNode, use, useEffect, useRef, useState } from 'react';
// biome-ignore lint/style/noRestrictedImports: it makes the fields of a sheet
import { Keyboard, Platform, TextInput, type TextInputProps, useWindowDimensions, View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { tx } from '@/i18n/tx';
import { lookStyles, useLook } from '@/theme/look';
import { Overlay } from '@/ui';
import { useLatest } from '@/utils/latest';
import { FieldInput, useTyped } from './fieldInput';
import { LucideIcon } from './icons/LucideIcon';
import { Press } from './Press';
import { Text } from './Text';
import { useBottomSpace } from './useBottomSpace';

interface SheetProps {
  open: boolean;
  title: string;
  /** As a share of the screen, for a sheet with a list. Without it the sheet is as high as its content. */
  height?: `${number}%`;
  /** What runs in it has to end before the member can close it. */
  busy?: boolean;
  /** Stands in place of the cross. */
  done?: string;
  /** It begins to close, whoever closes it: set `open` to false. */
  onClose: () => void;
  children: ReactNode;
}

/**
 * Slides up over everything and closes by a pull, a press beside it or the back button.
 * Lists in it are a `BottomSheetFlatList`.
 */
export function Sheet({ open, busy = false, ...props }: SheetProps) {
  const [drawn, setDrawn] = useState(open);
  if (open && !drawn) setDrawn(true);
  // Opened again while it still goes, it starts anew all the same.
  const [seen, setSeen] = useState({ open, opening: 0 });
  if (seen.open !== open) setSeen({ open, opening: seen.opening + Number(open) });
  if (!drawn) return null;
  return (
    <Overlay open={open} title={props.title} busy={busy} onClose={props.onClose}>
      <Busy value={busy}>
        <Panel key={seen.opening} {...props} open={open} onClosed={() => setDrawn(false)} />
      </Busy>
    </Overlay>
  );
}

const Busy = createContext(false);

interface PanelProps extends Omit<SheetProps, 'busy'> {
  onClosed: () => void;
}

function Panel({ open, title, height, done, onClose, onClosed, children }: PanelProps) {
  const styles = useStyles();
  const busy = use(Busy);
  const { muted } = useLook();
  const paddingBottom = useBottomSpace(height ? 0 : 16);
  const insets = use(SafeAreaInsetsContext);
  const screen = useWindowDimensions();
  const panel = useRef<BottomSheet>(null);
  const latest = useLatest({ open, onClose });
  const animation = useBottomSheetTimingConfigs({ duration: 250, easing: Easing.out(Easing.cubic) });

  const close = () => latest.current.open && latest.current.onClose();
  useEffect(() => {
    if (open) panel.current?.snapToIndex(0);
    else panel.current?.close();
  }, [open]);
  // A press beside it would sink it beneath the keyboard.
  useEffect(() => {
    if (busy) Keyboard.dismiss();
  }, [busy]);

  const head = (
    <View style={styles.head}>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Press
        accessibilityLabel={done ?? tx('关闭')}
        disabled={busy}
        hitSlop={8}
        onPress={close}
        style={done ? styles.done : styles.close}
      >
        {done ? (
          <Text style={styles.doneText}>{done}</Text>
        ) : (
          <LucideIcon name="close" size={18} color={muted} />
        )}
      </Press>
    </View>
  );
  return (
    <BottomSheet
      ref={panel}
      // The keyboard lifts it up to the status bar. The library's shares are of what is left below that.
      topInset={insets?.top}
      snapPoints={height && [(screen.height * Number.parseFloat(height)) / 100]}
      enableDynamicSizing={!height}
      enablePanDownToClose={!busy}
      enableContentPanningGesture={!height}
      animationConfigs={animation}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      // One element would hide all within it from an iPhone's screen reader.
      {...unsaid}
      backdropComponent={Backdrop}
      backgroundComponent={Board}
      backgroundStyle={styles.ground}
      handleComponent={Handle}
      onAnimate={(_, to) => to === -1 && close()}
      onClose={onClosed}
    >
      <FieldInput value={SheetInput}>
        {height ? (
          <>
            {head}
            {children}
            <View style={{ height: paddingBottom }} />
          </>
        ) : (
          <BottomSheetView style={{ paddingBottom }}>
            {head}
            {children}
          </BottomSheetView>
        )}
      </FieldInput>
    </BottomSheet>
  );
}

// The sheet's own input throws in a browser.
const LiftingInput = Platform.OS === 'web' ? TextInput : BottomSheetTextInput;
const SheetInput = (props: TextInputProps) => <LiftingInput {...useTyped(props)} />;

/** The library's own parts speak English, and say nothing that the head doesn't. */
const unsaid = { accessible: false, accessibilityRole: null, accessibilityLabel: null } as const;

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    {...unsaid}
    opacity={0.45}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    // To its first height, where it stands: without a behaviour the backdrop would be drawn anew, and clear.
    pressBehavior={use(Busy) ? 0 : 'close'}
  />
);

const Board = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={style} />
);

function Handle() {
  return <View style={useStyles().handle} />;
}

const useStyles = lookStyles(look => ({
  ground: { borderRadius: 22, backgroundColor: look.sheet },
  handle: {
    width: 36,
    height: 4,
    alignSelf: 'center',
    margin: 10,
    borderRadius: 2,
    backgroundColor: look.disabled,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 20,
    paddingBottom: 12,
  },
  title: { flexShrink: 1, color: look.ink, fontSize: 18, fontWeight: '600' },
  done: { minHeight: 32, justifyContent: 'center' },
  doneText: { color: look.ink, fontSize: 16, fontWeight: '600' },
  close: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: look.soft,
  },
}));
