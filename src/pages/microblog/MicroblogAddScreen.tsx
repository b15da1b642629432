import { useNavigation } from '@react-navigation/native';
import { standardOptions } from '@/components/screenOptions';
import { microblogService } from '@/services/notes';
import { toasts } from '@/utils/toasts';
import { NoteComposer } from './shared/NoteComposer';

export const screenProps = { options: standardOptions() };

export default function NewPlainNote() {
  const navigation = useNavigation();
  return (
    <NoteComposer
      missingIn={({ content, images }) => (content || images.length > 0 ? undefined : '请输入想发布的内容！')}
      post={microblogService.add}
      onPosted={() => {
        toasts.success('发布成功，请等待管理员审核');
        if (navigation.isFocused()) navigation.goBack();
      }}
    />
  );
}
