/*
 * Asks for the popup of one occasion and lays its picture over the screen. A tap on the picture
 * closes the popup and follows its link; the button below only closes it. That it was closed is
 * held in this component's own state, so it is forgotten once the component is unmounted.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { modalService } from '@/services/modal';
import { Overlay } from '@/ui';
import { Link } from '../renderer/link';

interface Props {
  /** The occasion, one of `MODAL_SIGN`. The studio may have set up nothing for it. */
  sign: number;
  /**
   * Called on closing, also when the member follows the picture, but not when there was nothing to
   * show.
   */
  onClose?: () => void;
}

/** The picture that the studio shows over the app at some occasion. */
export function MarketingPopup({ sign, onClose }: Props) {
  const navigation = useAppNavigation();
  // A screen stays mounted beneath the one opened over it, so without this the popup could lie
  // over another screen.
  const focused = useIsFocused();
  const { width } = useWindowDimensions();
  const [closed, setClosed] = useState(false);
  const { value: popup } = useLoad(signal => modalService.info({ sign }, { signal }), {
    subject: sign,
    quiet: true,
  });
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on every draw.
  if (!popup?.visible || !popup.img || closed || !focused) return null;

  const close = () => {
    setClosed(true);
    onClose?.();
  };
  // Closing comes first: otherwise the popup would be there again when the member returns from the
  // linked screen.
  const follow = () => {
    close();
    Link.handel(navigation, popup.link);
  };
  // The ratio is a percentage of the window's width: 80 in a window 400 wide gives 320. Without a
  // ratio, or with 0, the picture is 280 wide.
  const pictureWidth = popup.img_width_ratio ? (width * popup.img_width_ratio) / 100 : 280;
  return (
    <Overlay title="活动" onClose={close}>
      <View style={styles.mask}>
        <Press accessibilityLabel={tx('查看活动')} onPress={follow} style={styles.picture}>
          <ThemeFastImage autoHeight source={{ uri: popup.img }} style={{ width: pictureWidth }} />
        </Press>
        <Press accessibilityLabel={tx('关闭')} onPress={close} style={styles.close}>
          <LucideIcon name="close-circle" size={34} strokeWidth={1.5} color={colors.white} />
        </Press>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  mask: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, backgroundColor: colors.mask },
  /** A browser marks what it focuses. */
  picture: { outlineWidth: 0 },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
