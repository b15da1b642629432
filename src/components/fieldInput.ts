import { type ComponentType, createContext } from 'react';
import { TextInput, type TextInputProps } from 'react-native';

/** What text fields are made of: a sheet has an input of its own, which lifts it above the keyboard. */
export const FieldInput = createContext<ComponentType<TextInputProps>>(TextInput);

/** How a browser frames the field that has the focus. */
export const fieldFocus = { outlineColor: '#8FA3C7', outlineOffset: 3, borderRadius: 6 };
