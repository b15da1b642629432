/*
 * Writes a note for the group in the route and then shows that it awaits approval. The shared
 * NoteComposer does the writing; this page adds the group's id, the need for a picture and the
 * agreement.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Agreement } from '@/components/Agreement';
import { Notice } from '@/components/Notice';
import { useGoBack, useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { checkinMicroblogService } from '@/services/notes';
import { NoteComposer } from '../microblog/shared/NoteComposer';

export const screenProps = { options: standardOptions() };

/** Writes a note in a check-in group. */
export default function Release() {
  const { id } = useParams<'checkin/add'>();
  const goBack = useGoBack();
  const [posted, setPosted] = useState(false);
  // The notice takes the composer's place, so the same note can't be sent again from here.
  if (posted) {
    return (
      <ScreenFrame dark title="发布" scroll={false}>
        <Notice icon="checkcircle" title="发布成功" text="请等待管理员审核" action="返回" onPress={goBack} />
      </ScreenFrame>
    );
  }
  // missingIn answers with what is lacking, or undefined when the note may go. One picture is
  // enough.
  return (
    <NoteComposer
      missingIn={({ images }) => (images.length > 0 ? undefined : '请上传图片！')}
      post={note => checkinMicroblogService.add({ checkin_id: id, ...note })}
      onPosted={() => setPosted(true)}
    >
      <View style={{ paddingHorizontal: 20, paddingTop: 12 }}>
        <Agreement lead="我已阅读" />
      </View>
    </NoteComposer>
  );
}
