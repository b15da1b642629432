/*
 * Puts the zoomable gallery in an overlay, with an optional indicator and close button, and offers
 * to save a picture after a long press. The gallery does the paging and reports each turn through
 * `onIndexChange`; `current` follows it for the indicator and the save. A tap, a swipe down and
 * the button all end in the same `onClose`.
 */
import { useState } from 'react';
import { Platform, StatusBar, StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { ActionSheet, Overlay } from '@/ui';
import type { ViewerSettings } from './ImageViewerModal';
import { savePicture } from './savePicture';
import { ZoomGallery } from './ZoomGallery';

interface PictureViewerProps extends ViewerSettings {
  uris: string[];
  index: number;
  onClose: () => void;
}

export default function PictureViewer({ uris, index, onClose, ...settings }: PictureViewerProps) {
  const { closeBtnVisible = false, renderIndicator, enablePreload } = settings;
  const [current, setCurrent] = useState(index);

  const offerSave = () => {
    // Read before the sheet opens, so the save concerns the picture that was pressed. With an
    // empty list there is none, and no sheet appears.
    const url = uris[current];
    if (!url) return;
    const options = [tx('保存到相册'), tx('取消')];
    ActionSheet.showActionSheetWithOptions({ options, cancelButtonIndex: 1 }, chosen => {
      // 0 and the cancel index 1 are places in `options`; a new order there must change both.
      if (chosen === 0) void savePicture(url);
    });
  };
  return (
    <Overlay title="图片" onClose={onClose} style={styles.viewer}>
      <StatusBar hidden animated />
      <ZoomGallery
        uris={uris}
        index={index}
        preload={enablePreload}
        onIndexChange={setCurrent}
        onTap={onClose}
        onSwipeDown={onClose}
        onLongPress={offerSave}
      />
      {renderIndicator?.(current + 1, uris.length)}
      {closeBtnVisible && (
        <Press accessibilityLabel={tx('关闭')} onPress={onClose} style={styles.close}>
          <LucideIcon name="close" size={30} color={colors.white} />
        </Press>
      )}
    </Overlay>
  );
}

const styles = StyleSheet.create({
  viewer: { zIndex: 999 },
  close: {
    position: 'absolute',
    top: Platform.OS === 'ios' ? 40 : 15,
    left: 15,
    height: 40,
    justifyContent: 'center',
  },
});
