import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetTextInput,
  BottomSheetView,
  useBottomSheetTimingConfigs,
} from '@gorhom/bottom-sheet';
import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect, useRef, useState } from 'react';
import { Platform, TextInput, View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { tx } from '@/i18n/tx';
import { DarkGround, lookStyles, useLook } from '@/theme/look';
import { Portal } from '@/ui';
import { useLatest } from '@/utils/latest';
import { FieldInput } from './fieldInput';
import { LucideIcon } from './icons/LucideIcon';
import { Press } from './Press';
import { Text } from './Text';
import { useBackButton } from './useBackButton';
import { useBottomSpace } from './useBottomSpace';

interface SheetProps {
  open: boolean;
  title: string;
  /** As a share of the screen, for a sheet with a list. Without it the sheet is as high as its content. */
  height?: `${number}%`;
  /** It begins to close, whoever closes it: set `open` to false. */
  onClose: () => void;
  children: ReactNode;
}

/**
 * Slides up over everything and closes by a pull, a press beside it, the back button or when its screen is left.
 * Lists in it are a `BottomSheetFlatList`.
 */
export function Sheet({ open, ...props }: SheetProps) {
  const dark = use(DarkGround);
  const navigation = use(NavigationContext);
  const [drawn, setDrawn] = useState(open);
  if (open && !drawn) setDrawn(true);
  if (!drawn) return null;
  return (
    <Portal>
      <NavigationContext value={navigation}>
        <DarkGround value={dark}>
          <Panel {...props} open={open} onClosed={() => setDrawn(false)} />
        </DarkGround>
      </NavigationContext>
    </Portal>
  );
}

function Panel({ open, title, height, onClose, onClosed, children }: SheetProps & { onClosed: () => void }) {
  const styles = useStyles();
  const { muted } = useLook();
  const paddingBottom = useBottomSpace(height ? 0 : 16);
  const navigation = use(NavigationContext);
  const panel = useRef<BottomSheet>(null);
  const latest = useLatest({ open, onClose });
  const animation = useBottomSheetTimingConfigs({ duration: 250, easing: Easing.out(Easing.cubic) });

  const close = () => latest.current.open && latest.current.onClose();
  useEffect(() => {
    if (open) panel.current?.snapToIndex(0);
    else panel.current?.close();
  }, [open]);
  useBackButton(open, onClose);
  useEffect(() => navigation?.addListener('blur', () => latest.current.onClose()), [navigation, latest]);

  const head = (
    <View style={styles.head}>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Press accessibilityLabel={tx('关闭')} hitSlop={8} onPress={close} style={styles.close}>
        <LucideIcon name="close" size={18} color={muted} />
      </Press>
    </View>
  );
  return (
    <BottomSheet
      ref={panel}
      snapPoints={height && [height]}
      enableDynamicSizing={!height}
      enablePanDownToClose
      enableContentPanningGesture={!height}
      animationConfigs={animation}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      backdropComponent={Backdrop}
      backgroundStyle={styles.ground}
      handleIndicatorStyle={styles.handle}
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
const SheetInput = Platform.OS === 'web' ? TextInput : BottomSheetTextInput;

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    opacity={0.45}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    pressBehavior="close"
  />
);

const useStyles = lookStyles(look => ({
  ground: { borderRadius: 22, backgroundColor: look.sheet },
  handle: { width: 36, backgroundColor: look.disabled },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 20,
    paddingBottom: 12,
  },
  title: { flexShrink: 1, color: look.ink, fontSize: 18, fontWeight: '600' },
  close: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: look.soft,
  },
}));
