import { type ComponentType, createContext, useLayoutEffect, useState } from 'react';
// biome-ignore lint/style/noRestrictedImports: fields are made of it
import { Platform, TextInput, type TextInputProps, type ViewStyle } from 'react-native';
import { useLook } from '@/theme/look';

/** What text fields are made of: a sheet has an input of its own, which lifts it above the keyboard. */
export const FieldInput = createContext<ComponentType<TextInputProps>>(TextInput);

/**
 * For a field that lies over the screens. What its screen hands it comes there one commit late: until then it shows what
 * was typed, as the old text written back would break off the pinyin that is being composed.
 */
export function useTyped({ value, onChangeText, ...rest }: TextInputProps): TextInputProps {
  const [typed, setTyped] = useState<string>();
  useLayoutEffect(() => {
    if (typed !== undefined) setTyped(undefined);
  }, [typed]);
  return {
    ...rest,
    value: value === undefined ? value : (typed ?? value),
    onChangeText(text) {
      setTyped(text);
      onChangeText?.(text);
    },
  };
}

/** Frames the field that has the focus, or the box that it stands in: in a browser nothing else tells it. */
export function useFocusFrame(): [frame: ViewStyle, tell: (focused: boolean) => void] {
  const [focused, tell] = useState(false);
  const { muted } = useLook();
  const outlineWidth = focused && Platform.OS === 'web' ? 1 : 0;
  return [{ outlineStyle: 'solid', outlineWidth, outlineColor: muted }, tell];
}
