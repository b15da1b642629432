/*
 * A themed text input with a translated placeholder. With a `value` it is controlled, but for one
 * commit after a keystroke it shows what was just typed.
 */
import { type ComponentRef, type Ref, useLayoutEffect, useState } from 'react';
import { TextInput as NativeTextInput, type TextInputProps as NativeTextInputProps } from 'react-native';
import { extractStyleCompose } from './extractStyle';
import { Colors } from './theme/colors';
import { translated } from './translate';

export interface TextInputProps extends NativeTextInputProps {
  ref?: Ref<ComponentRef<typeof NativeTextInput>>;
}

export function TextInput({ style, placeholder, value, onChangeText, ...props }: TextInputProps) {
  // In a popup the owner's text comes one commit late: the old one written back would break off the pinyin being composed.
  const [typed, setTyped] = useState<string>();
  // Clears the typed text right after the commit that showed it, so `value` decides again; an
  // owner that turns a change down gets its old text back on screen.
  useLayoutEffect(() => {
    if (typed !== undefined) setTyped(undefined);
  }, [typed]);
  return (
    <NativeTextInput
      placeholderTextColor={Colors.weak}
      {...props}
      value={value === undefined ? value : (typed ?? value)}
      onChangeText={text => {
        setTyped(text);
        onChangeText?.(text);
      }}
      placeholder={translated(placeholder)}
      style={extractStyleCompose('Input', props, style)}
    />
  );
}

/**
 * The properties come last, so a caller can override both presets.
 */
export const TextArea = (props: TextInputProps) => <TextInput multiline textAlignVertical="top" {...props} />;
