/*
 * Offers two ways to share a group and loads the material that both need. Each choice goes through
 * choose, which hands the loaded material on or, if there is none, says so and sees to it that it
 * gets loaded. The chat card is built by groupCard and sent at once, while the poster opens in a
 * sheet of its own. That sheet is a sibling of the first, with its own open state, and neither
 * choice calls onClose.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Sheet } from '@/components/Sheet';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import { type CheckinShareInfo, checkinService } from '@/services/checkin';
import { useMemberId } from '@/store/hooks';
import { lookStyles } from '@/theme/look';
import { toasts } from '@/utils/toasts';
import { WechatClass } from '@/utils/wechat';
import { groupCard } from './groupCard';
import { PosterSheet } from './PosterSheet';

interface Props {
  groupId: number;
  open: boolean;
  onClose: () => void;
}

/** The two ways to share a group: as a card in a chat, or as a poster for the moments. */
export function GroupSharing({ groupId, open, onClose }: Props) {
  const [posterOpen, setPosterOpen] = useState(false);
  const memberId = useMemberId();
  // Quiet, as choose itself tells the member about a failure, and only once a choice is pressed.
  const material = useLoad(signal => checkinService.shareInfo({ id: groupId }, { signal }), {
    subject: groupId,
    quiet: true,
  });
  const info = material.value;
  // Without material the press isn't remembered: the member sees the reason for the failure, or
  // that the data is on its way, and has to press again. A reload starts only if none is running,
  // so repeated presses don't pile up requests.
  const choose = (share: (info: CheckinShareInfo) => void) => {
    if (info) return share(info);
    toasts.info(material.failed ?? '正在获取数据');
    if (!material.loading) void material.reload();
  };
  return (
    <>
      <Sheet open={open} title="分享" onClose={onClose}>
        <View style={styles.choices}>
          <Choice
            icon="message1"
            color="#2BA245"
            label="微信好友"
            onPress={() => choose(info => WechatClass.shareMiniToSession(groupCard(groupId, memberId, info)))}
          />
          <Choice
            icon="aperture"
            color="#E0A526"
            label="微信朋友圈"
            onPress={() => choose(() => setPosterOpen(true))}
          />
        </View>
      </Sheet>
      <PosterSheet
        open={posterOpen}
        onClose={() => setPosterOpen(false)}
        content={
          info && {
            img: info.img,
            desc: info.desc,
            name: info.nickname,
            line: info.day_desc,
            code: { picture: info.mini_qr },
          }
        }
      />
    </>
  );
}

interface ChoiceProps {
  icon: IconName;
  color: string;
  label: string;
  onPress: () => void;
}

function Choice({ icon, color, label, onPress }: ChoiceProps) {
  // Renamed because the prop label already holds the words. This style follows the theme; the
  // others are static.
  const { label: text } = useStyles();
  return (
    <Press onPress={onPress} style={styles.choice}>
      <View style={[styles.icon, { backgroundColor: color }]}>
        <LucideIcon name={icon} size={28} color={colors.white} />
      </View>
      <Text style={text}>{label}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 12 },
  choice: { alignItems: 'center', gap: 10, padding: 8 },
  icon: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center', borderRadius: 28 },
});

const useStyles = lookStyles(look => ({ label: { color: look.body, fontSize: 13 } }));
