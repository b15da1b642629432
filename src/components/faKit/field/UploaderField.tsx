/*
 * Draws a form row with an image upload as the cell's child. The upload gets `value` only as its
 * default and keeps the list itself; its `images` go out through `onChange`, and nothing shown
 * here writes them back.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ImageUpload } from '@/components/imageUpload/ImageUpload';
import type { PhotoUploads } from '@/components/imageUpload/PhotoUploads';
import { FieldCell } from '../FieldCell';
import type { Labels, Report } from './types';

export interface UploaderFieldProps extends Labels {
  type: 'uploader';
  /** The paths it starts with; the list is its own from then on. */
  value?: string[] | null;
  /**
   * One image may be chosen unless this says otherwise.
   */
  uploaderMaxNum?: number;
  /** The form's `usePhotoUploads`. */
  uploads?: PhotoUploads;
  onChange?: Report<string[]>;
}

/**
 * A null or missing `value` starts the upload with an empty list. As it is only a default, showing
 * other paths later takes a new mount, for example through another `key`.
 */
export const UploaderField = ({
  title,
  desc,
  value,
  uploaderMaxNum = 1,
  uploads,
  onChange,
}: UploaderFieldProps) => (
  <FieldCell title={title} desc={desc}>
    <ImageUpload
      maxNum={uploaderMaxNum}
      uploads={uploads}
      defaultValue={value ?? []}
      onChange={({ images }) => onChange?.({ value: images })}
      wrapStyle={styles.photos}
      addRender={
        <View style={styles.add}>
          <LucideIcon name="plus" size={22} color="#999" />
        </View>
      }
    />
  </FieldCell>
);

const styles = StyleSheet.create({
  photos: { paddingHorizontal: 0, paddingBottom: 0 },
  add: {
    width: 75,
    height: 75,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#ccc',
    borderRadius: 3,
  },
});
