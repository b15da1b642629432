/*
 * Shows a member's avatar as a button that picks a new picture and uploads it. The picker and the
 * hook that watches progress work on the same uploads object, which the caller owns. While a photo
 * is on its way, its local image stands in for the avatar under a spinner and the button is
 * disabled. The finished path goes to the caller, who has to pass it back as the avatar for it to
 * stay.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { PublicAvatar } from '@/components/image/PublicAvatar';
import { launchImagePickerWithUpload } from '@/components/imageUpload/launchImagePicker';
import type { PhotoUploads } from '@/components/imageUpload/PhotoUploads';
import { usePhotosUnderWay } from '@/components/imageUpload/usePhotoUploads';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';

interface Props {
  avatar?: string | null;
  uploads: PhotoUploads;
  onChange: (path: string) => void;
}

/** The member's picture, uploaded as soon as another is chosen. */
export function AvatarPicker({ avatar, uploads, onChange }: Props) {
  // The newest upload that hasn't failed. Failed ones are passed over, so after a failure the
  // former avatar shows again and the button can be pressed for another try.
  const sending = usePhotosUnderWay(uploads).findLast(photo => !photo.failed);
  const [pick] = useWrite(() =>
    launchImagePickerWithUpload({
      uploads,
      // Only the first path counts, and an empty result leaves the avatar as it is.
      onSuccess: ([path]) => path && onChange(path),
      failure: '上传图片异常',
    }),
  );
  // Disabled by the same value that draws the spinner, so a second picture can't be chosen from
  // here before the first is through.
  return (
    <Press
      accessibilityLabel={tx('点击更换头像')}
      disabled={sending !== undefined}
      onPress={pick}
      style={styles.area}
    >
      <View>
        <PublicAvatar size={100} avatar={sending?.uri ?? avatar} />
        {sending && (
          <View accessible accessibilityLabel={tx('上传中')} style={styles.cover}>
            <ActivityIndicator color={colors.white} />
          </View>
        )}
        <View style={styles.badge}>
          <LucideIcon name="camera" size={16} color={colors.white} />
        </View>
      </View>
      <Text style={styles.tip}>点击更换头像</Text>
    </Press>
  );
}

/**
 * The cover's radius of 50 is half the avatar's size of 100, so the shade stays within the circle.
 * The badge's border has the colour of the page, which makes it look cut out of the picture.
 */
const styles = StyleSheet.create({
  area: { alignSelf: 'center', alignItems: 'center', gap: 12, paddingTop: 12 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    backgroundColor: colors.mask,
  },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: colors.nightPage,
    borderRadius: 16,
    backgroundColor: colors.brand,
  },
  tip: { color: colors.nightSecond, fontSize: 13 },
});
