import { type ComponentType, createContext, useState } from 'react';
import { Platform, TextInput, type TextInputProps, type ViewStyle } from 'react-native';
import { useLook } from '@/theme/look';

/** What text fields are made of: a sheet has an input of its own, which lifts it above the keyboard. */
export const FieldInput = createContext<ComponentType<TextInputProps>>(TextInput);

/** Frames the field that has the focus, or the box that it stands in: in a browser nothing else tells it. */
export function useFocusFrame(): [frame: ViewStyle, tell: (focused: boolean) => void] {
  const [focused, tell] = useState(false);
  const { muted } = useLook();
  const outlineWidth = focused && Platform.OS === 'web' ? 1 : 0;
  return [{ outlineStyle: 'solid', outlineWidth, outlineColor: muted }, tell];
}
