import { type ReactNode, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ImageCache } from '@/components/image/ImageCache';
import { Press } from '@/components/Press';
import { useWrite } from '@/components/useWrite';
import { tx } from '@/i18n/tx';
import { systemAlert } from '@/platform/systemAlert';
import { launchImagePickerWithUpload } from './launchImagePicker';

interface ImageUploadProps {
  maxNum?: number;
  /** Read once, when the list first shows. */
  defaultValue?: string[];
  /** Called with the whole list after each change. */
  onChange?: (change: { images: string[] }) => void;
  /** Drawn in place of the box that adds a photo. */
  addRender?: ReactNode;
  imgStyle?: ImageStyle;
  wrapStyle?: StyleProp<ViewStyle>;
}

/** Photos that are uploaded as they are chosen: the list holds the paths of stored ones only. */
export function ImageUpload({
  maxNum = 3,
  defaultValue = [],
  onChange,
  addRender,
  imgStyle,
  wrapStyle,
}: ImageUploadProps) {
  const [images, setImages] = useState(defaultValue);
  const [batches, setBatches] = useState(new Map<object, number>());
  const running = [...batches.values()].reduce((sum, count) => sum + count, 0);
  // Uploads answer late: each joins the list as it then is, so a photo deleted meanwhile stays deleted.
  const held = useRef(images);
  const report = useRef(onChange);
  report.current = onChange;

  function change(next: string[]) {
    held.current = next;
    setImages(next);
    report.current?.({ images: next });
  }

  const [add] = useWrite(() => {
    const batch = {};
    return launchImagePickerWithUpload({
      options: { selectionLimit: maxNum - held.current.length - running },
      onSuccess: paths => {
        if (held.current.length < maxNum) change([...held.current, ...paths.slice(-1)]);
      },
      onRunning: count => setBatches(before => new Map(before).set(batch, count)),
    });
  });

  const remove = (index: number) =>
    systemAlert('要删除当前图片吗？', '', [
      { text: '取 消', style: 'cancel' },
      {
        text: '确 认',
        style: 'destructive',
        onPress: () => change(held.current.filter((_, at) => at !== index)),
      },
    ]);

  return (
    <View style={[styles.wrap, wrapStyle]}>
      {images.map((path, index) => (
        <View key={`${path} ${index}`} style={[styles.tile, imgStyle]}>
          <ImageCache source={{ uri: path }} style={[styles.image, imgStyle]} />
          <Press
            accessibilityLabel={tx('删除图片')}
            hitSlop={10}
            onPress={() => remove(index)}
            style={styles.remove}
          >
            <LucideIcon name="close-circle" size={20} color="#666" fill="#fff" />
          </Press>
        </View>
      ))}
      {Array.from({ length: running }, (_, index) => (
        <View key={index} style={[styles.tile, styles.running, imgStyle]}>
          <ActivityIndicator color="#999" />
        </View>
      ))}
      {images.length + running < maxNum && (
        <Press
          accessibilityLabel={tx('添加图片')}
          onPress={() => void add()}
          style={addRender ? styles.ownAdd : styles.add}
        >
          {addRender ?? <LucideIcon name="plus" size={22} color="rgba(255,255,255,0.5)" />}
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrap: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', padding: 15 },
  tile: { width: 75, height: 75, marginRight: 15, marginBottom: 10 },
  image: { width: 75, height: 75, borderRadius: 3 },
  running: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: 'rgba(153,153,153,0.15)',
  },
  remove: { position: 'absolute', top: -11, right: -11 },
  ownAdd: { marginBottom: 10, alignItems: 'center', justifyContent: 'center' },
  add: {
    width: 75,
    height: 75,
    marginBottom: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: 'rgba(255,255,255,0.2)',
    borderRadius: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
