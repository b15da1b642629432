import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { useWrite } from '@/components/useWrite';
import { tx } from '@/i18n/tx';
import { systemAlert } from '@/platform/systemAlert';
import { useLatest } from '@/utils/latest';
import { launchImagePickerWithUpload } from './launchImagePicker';
import { PhotoTile } from './PhotoTile';
import type { PhotoUploads } from './PhotoUploads';
import { usePhotosUnderWay } from './usePhotoUploads';

interface ImageUploadProps {
  maxNum?: number;
  /** Read once, when the list first shows. */
  defaultValue?: string[];
  /** Called with the whole list after each change. */
  onChange?: (change: { images: string[] }) => void;
  /** The form's `usePhotoUploads`, so that it does not go out without a photo that is on its way. */
  uploads: PhotoUploads;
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
  uploads,
  addRender,
  imgStyle,
  wrapStyle,
}: ImageUploadProps) {
  const [field] = useState({});
  const underWay = usePhotosUnderWay(uploads).filter(photo => photo.field === field);
  useEffect(() => () => uploads.dropAll(field), [uploads, field]);
  const [images, setImages] = useState(defaultValue);
  // Uploads answer late: each joins the list as it then is, so a photo deleted meanwhile stays deleted.
  const held = useRef(images);
  const report = useLatest(onChange);

  function change(next: string[]) {
    held.current = next;
    setImages(next);
    report.current?.({ images: next });
  }

  const [add] = useWrite(() =>
    launchImagePickerWithUpload({
      options: { selectionLimit: maxNum - images.length - underWay.length },
      onSuccess: paths => change([...held.current, ...paths.slice(-1)]),
      uploads,
      field,
    }),
  );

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
        <PhotoTile key={`${path} ${index}`} uri={path} style={imgStyle} onRemove={() => remove(index)} />
      ))}
      {underWay.map((photo, index) => (
        <PhotoTile
          key={`${photo.uri} ${index}`}
          uri={photo.uri}
          style={imgStyle}
          state={photo.failed ? 'failed' : 'sending'}
          onRetry={() => uploads.retry(photo)}
          onRemove={() => uploads.drop(photo)}
        />
      ))}
      {images.length + underWay.length < maxNum && (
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
