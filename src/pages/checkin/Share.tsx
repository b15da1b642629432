/*
 * Opens a poster from a test button and shares a mini program card from within it, both filled
 * from one fixed sample. Nothing is loaded, so the sheet and the share call can be tried without a
 * group.
 */
import { useState } from 'react';
import { MainButton } from '@/components/MainButton';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { AppTitle } from '@/config/config';
import { AppMiniGhId } from '@/config/wechat';
import { wechatShare } from '@/utils/wechat';
import { PosterSheet } from './share/PosterSheet';

export const screenProps = { options: standardOptions() };

/**
 * The id goes into the path, the day into the poster's line, and the rest into the texts and
 * pictures.
 */
const sample = {
  id: 1,
  day: 21,
  name: '林小舞',
  desc: '慢慢来，身体会记得。',
  img: 'https://www.orvelle.example/share/poster.png',
  icon: 'https://www.orvelle.example/share/icon.png',
};
/**
 * Gives "/pages/checkin/detail?tags_id=1". The card and the poster's code both use it, so they
 * lead to the same place.
 */
const path = `/pages/checkin/detail?tags_id=${sample.id}`;

/** Tries the poster and the card of a group with a sample. */
export default function Share() {
  const [open, setOpen] = useState(false);
  // Called from the button inside the poster sheet, with the result left unused.
  const share = () =>
    wechatShare({
      type: 'session',
      params: {
        type: 'mini',
        userName: AppMiniGhId,
        miniProgramType: 1,
        path,
        hdImageData: sample.img,
        title: sample.name,
        description: sample.desc,
        thumbImage: sample.icon,
        webpageUrl: '',
      },
    });
  return (
    <ScreenFrame title="" footer={<MainButton label="test" onPress={() => setOpen(true)} />}>
      <PosterSheet
        open={open}
        onClose={() => setOpen(false)}
        action={<MainButton quiet label="分享" onPress={() => void share()} />}
        content={{
          img: sample.img,
          desc: sample.desc,
          name: sample.name,
          line: `在${AppTitle}已坚持打卡 ${sample.day} 天`,
          code: { text: path },
        }}
      />
    </ScreenFrame>
  );
}
