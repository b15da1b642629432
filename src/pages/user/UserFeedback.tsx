/*
 * Collects a text, pictures and an optional phone number and submits them as one piece of
 * feedback. The uploads live in photos, and PicturesRow reports its pictures into images; nothing
 * is sent until photos.ready() agrees. A failure is shown at the text area and keeps the input,
 * while success sets sent, which closes the screen and ends the question about unsaved input.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { PicturesRow } from '@/components/form/choiceRows';
import { TextareaRow } from '@/components/form/TextareaRow';
import { PhoneRow } from '@/components/form/textRows';
import { usePhotosUnderWay, usePhotoUploads } from '@/components/imageUpload/usePhotoUploads';
import { MainButton } from '@/components/MainButton';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useAskBeforeLeaving } from '@/components/useAskBeforeLeaving';
import { useCloseWhen } from '@/components/useCloseWhen';
import { useWrite } from '@/components/useWrite';
import { userAdviceService } from '@/services/userAdvice';
import { NO_REPLY, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { Heading } from './menu/Heading';

export const screenProps = { options: standardOptions('意见反馈') };

/** What the member wants to tell the studio about the app. */
export default function UserFeedback() {
  const photos = usePhotoUploads();
  const [content, setContent] = useState('');
  const [images, setImages] = useState<string[]>([]);
  const [mobile, setMobile] = useState('');
  const [problem, setProblem] = useState<string>();
  const [sent, setSent] = useState(false);
  // Pictures still under way are not all in images yet, but they are also work that leaving would
  // lose.
  const photosLeft = usePhotosUnderWay(photos).length > 0;
  useCloseWhen(sent);

  const [send, busy] = useWrite(async () => {
    // Trimming serves the test alone: a text of spaces is refused, while ' hi ' is sent with its
    // spaces.
    if (!content.trim()) return setProblem('请输入意见内容');
    if (!photos.ready()) return;
    Keyboard.dismiss();
    setProblem(undefined);
    const reply = await userAdviceService.add({ content, images, mobile });
    // Silence is not a refusal: the feedback may have been stored, so the member is told before
    // sending it a second time.
    if (reply.code === NO_REPLY) return setProblem('没有收到回复，意见可能已经提交');
    if (!succeeded(reply)) return setProblem(reply.msg || '提交失败');
    toasts.success('感谢反馈，已提交');
    setSent(true);
  });
  // After success the fields are still filled, so !sent is needed to keep the question from
  // getting in the way of the closing screen.
  useAskBeforeLeaving(!sent && (content !== '' || images.length > 0 || photosLeft), busy);

  return (
    <ScreenFrame
      dark
      title="意见反馈"
      contentStyle={styles.content}
      footer={<MainButton label="提交反馈" busyLabel="提交中..." busy={busy} onPress={send} />}
    >
      <Heading icon="message1" title="问题和意见" />
      <TextareaRow
        placeholder="请简要描述您遇到的问题和意见，我们会尽快处理..."
        rows={6}
        maxLength={500}
        value={content}
        message={problem}
        onChange={text => {
          // The message belongs to the previous attempt, so typing removes it.
          setContent(text);
          setProblem(undefined);
        }}
      />
      <PicturesRow max={9} uploads={photos} onChange={setImages} />
      <Heading icon="phone" title="联系电话（选填）" />
      <PhoneRow
        icon={undefined}
        placeholder="请留下您的手机号，方便我们联系您"
        maxLength={11}
        value={mobile}
        onChange={setMobile}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16, paddingTop: 8, gap: 12 } });
