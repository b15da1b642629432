import type { CheckinShareInfo } from '@/services/checkin';
import type { MiniProgramShare } from '@/utils/wechat';

const small = (picture: string) => `${picture}?x-oss-process=image/resize,h_300`;

/** The card that shows a group in a chat. A guest shares with the id 0. */
export const groupCard = (id: number, memberId: number, info: CheckinShareInfo): MiniProgramShare => ({
  path: `/pages/checkin/userShareDetail/index?id=${id}&user_id=${memberId}&inviter_user_id=${memberId}`,
  title: info.share_title,
  description: info.share_desc,
  hdImageData: small(info.img),
  thumbImage: small(info.share_thumb_image),
});
