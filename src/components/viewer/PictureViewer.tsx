import Portal from '@ant-design/react-native/es/portal';
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useBackButton } from '@/components/useBackButton';
import { tx } from '@/i18n/tx';
import { ActionSheet } from '@/ui/ActionSheet';
import { savePicture } from './savePicture';
import { ZoomGallery } from './ZoomGallery';

interface PictureViewerProps {
  uris: string[];
  index: number;
  onClose: () => void;
}

export default function PictureViewer({ uris, index, onClose }: PictureViewerProps) {
  const [current, setCurrent] = useState(index);
  useBackButton(true, onClose);

  const offerSave = () => {
    const url = uris[current];
    if (!url) return;
    const options = [tx('保存到相册'), tx('取消')];
    ActionSheet.showActionSheetWithOptions({ options, cancelButtonIndex: 1 }, chosen => {
      if (chosen === 0) void savePicture(url);
    });
  };
  return (
    <Portal>
      <View style={[StyleSheet.absoluteFill, styles.viewer]} accessibilityViewIsModal>
        <StatusBar hidden animated />
        <ZoomGallery
          uris={uris}
          index={index}
          onIndexChange={setCurrent}
          onTap={onClose}
          onSwipeDown={onClose}
          onLongPress={offerSave}
        />
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create({ viewer: { zIndex: 999 } });
