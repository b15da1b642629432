/*
 * Wraps a modal bottom sheet with a title, a close button, a dimmed backdrop and room for the
 * phone's lower edge. The caller opens it through the ref it passes in; the close button and the
 * back button dismiss it through that same ref. Every way of closing ends in the animation
 * callback, which is where the caller hears of it.
 */
import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetModal,
  useBottomSheetTimingConfigs,
} from '@gorhom/bottom-sheet';
import { type ReactNode, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useBackButton } from '@/components/useBackButton';
import { BODY, INK, SOFT } from '../shared/ui/colors';
import type { SheetRef } from './useSheetOpener';

interface Props {
  sheetRef: SheetRef;
  title: string;
  /** As a share of the screen. */
  height?: `${number}%`;
  /** It begins to close, whoever closes it. */
  onClose: () => void;
  /**
   * Runs when the sheet has gone completely, so later than onClose.
   */
  onDismiss?: () => void;
  children: ReactNode;
}

/** The frame of the sheets in which a member chooses from a list. */
export function PickerSheet({ sheetRef, title, height = '72%', onClose, onDismiss, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const animation = useBottomSheetTimingConfigs({ duration: 250, easing: Easing.linear });
  // Follows the direction of the movement, not its end: true as soon as the sheet starts to open,
  // false as soon as it starts to close. The back button is caught only in between.
  const [open, setOpen] = useState(false);
  const onAnimate = useCallback(
    (_: number, to: number) => {
      // Index -1 is the closed position. The sheet has a single snap point, so opening moves to 0
      // and gives true, while closing moves to -1, gives false and calls onClose.
      setOpen(to !== -1);
      if (to === -1) onClose();
    },
    [onClose],
  );
  // The phone's back button closes the sheet, not the tab behind it.
  useBackButton(open, () => sheetRef.current?.dismiss());
  return (
    <BottomSheetModal
      ref={sheetRef}
      snapPoints={[height]}
      enableDynamicSizing={false}
      enableContentPanningGesture={false}
      stackBehavior="replace"
      animationConfigs={animation}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      backdropComponent={Backdrop}
      backgroundStyle={styles.ground}
      handleIndicatorStyle={styles.handle}
      onAnimate={onAnimate}
      onDismiss={onDismiss}
    >
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Press
          accessibilityLabel="关闭"
          hitSlop={8}
          onPress={() => sheetRef.current?.dismiss()}
          style={styles.close}
        >
          <LucideIcon name="close" size={18} color={BODY} />
        </Press>
      </View>
      {children}
      <View style={{ height: bottom }} />
    </BottomSheetModal>
  );
}

/**
 * The dimming grows from nothing at index -0.2 to 0.38 at index 0. On the way down to -1 it has
 * therefore faded out long before the sheet is gone.
 */
const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    opacity={0.38}
    appearsOnIndex={0}
    disappearsOnIndex={-0.2}
    pressBehavior="close"
  />
);

const styles = StyleSheet.create({
  ground: { borderRadius: 22, backgroundColor: '#FFFFFF' },
  handle: { width: 36, backgroundColor: '#D1D5DB' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingBottom: 12,
  },
  title: { color: INK, fontSize: 18, fontWeight: '600' },
  close: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: SOFT,
  },
});
