/*
 * Shows pictures as square tiles, each with a mark to remove it, and a last tile to add one. It
 * keeps no state: every press is reported, and the grid changes only when the owner passes other
 * `files`.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';

interface PickedFile {
  url: string;
}

/**
 * Generic, so that the owner's files come back in the callbacks with all their own fields.
 */
interface ImagePickerProps<File extends PickedFile> {
  files?: File[];
  /** Shows the tile that adds a picture. */
  selectable?: boolean;
  /**
   * Gets a new list without the picture, and the position it had before. Removing the second of a,
   * b, c gives a, c and index 1.
   */
  onChange?: (files: File[], operation: 'remove', index: number) => void;
  onImageClick?: (index: number, files: File[]) => void;
  onAddImageClick?: () => void;
}

/** A grid of the pictures that its owner holds; choosing one from the phone is the owner's business. */
export function ImagePicker<File extends PickedFile>({
  files = [],
  selectable = true,
  onChange,
  onImageClick,
  onAddImageClick,
}: ImagePickerProps<File>) {
  // The key joins address and position, so a picture that is listed twice still has two distinct
  // keys.
  return (
    <View style={styles.grid}>
      {files.map((file, index) => (
        <Press key={`${file.url} ${index}`} onPress={() => onImageClick?.(index, files)}>
          <Image source={{ uri: file.url }} style={styles.tile} />
          <Press
            accessibilityLabel={tx('删除图片')}
            hitSlop={10}
            style={styles.remove}
            onPress={() =>
              onChange?.(
                files.filter((_, at) => at !== index),
                'remove',
                index,
              )
            }
          >
            <Text style={styles.cross}>×</Text>
          </Press>
        </Press>
      ))}
      {selectable && (
        <Press
          accessibilityLabel={tx('添加图片')}
          onPress={onAddImageClick}
          style={[styles.tile, styles.add]}
        >
          <Text style={styles.plus}>+</Text>
        </Press>
      )}
    </View>
  );
}

/**
 * The adding tile takes its size from `tile`, and `add` only brings the border. `remove` is 18
 * wide with a radius of 9, hence a circle, laid over the picture's corner.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: { width: 80, height: 80, borderRadius: 6 },
  add: { borderWidth: 1, borderColor: '#ddd', alignItems: 'center', justifyContent: 'center' },
  plus: { fontSize: 28, color: colors.quiet },
  remove: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 18,
    height: 18,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.mask,
  },
  cross: { color: colors.white, fontSize: 14, lineHeight: 16 },
});
