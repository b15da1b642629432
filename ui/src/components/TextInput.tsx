import type { ComponentRef, Ref } from 'react';
import { TextInput as NativeTextInput, type TextInputProps as NativeTextInputProps } from 'react-native';
import { extractStyleCompose } from './extractStyle';
import { Colors } from './theme/colors';
import { translated } from './translate';

export interface TextInputProps extends NativeTextInputProps {
  ref?: Ref<ComponentRef<typeof NativeTextInput>>;
}

export const TextInput = ({ style, placeholder, ...props }: TextInputProps) => (
  <NativeTextInput
    placeholderTextColor={Colors.weak}
    {...props}
    placeholder={translated(placeholder)}
    style={extractStyleCompose('Input', props, style)}
  />
);

export const TextArea = (props: TextInputProps) => <TextInput multiline textAlignVertical="top" {...props} />;
