import type { ComponentRef, Ref } from 'react';
import { TextInput as NativeTextInput, type TextInputProps as NativeTextInputProps } from 'react-native';
import { txOptional } from '@/i18n/tx';
import { extractStyleCompose } from './extractStyle';
import { Colors } from './theme/colors';

export interface TextInputProps extends NativeTextInputProps {
  ref?: Ref<ComponentRef<typeof NativeTextInput>>;
}

export const TextInput = ({ style, placeholder, ...props }: TextInputProps) => (
  <NativeTextInput
    placeholderTextColor={Colors.weak}
    {...props}
    placeholder={txOptional(placeholder)}
    style={extractStyleCompose('Input', props, style)}
  />
);

export const TextArea = (props: TextInputProps) => <TextInput multiline textAlignVertical="top" {...props} />;
