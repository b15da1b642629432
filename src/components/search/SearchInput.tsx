import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { SearchBox } from './SearchBox';

interface SearchInputProps {
  placeholder?: string;
  /** Gets the text as it was typed once the member presses the keyboard's search key, and at once that it is empty. */
  onChange?: (text: string) => void;
  wrapperStyle?: StyleProp<ViewStyle>;
}

export function SearchInput({ placeholder = '请输入关键词', onChange, wrapperStyle }: SearchInputProps) {
  const [text, setText] = useState('');
  const type = (typed: string) => {
    setText(typed);
    if (!typed) onChange?.('');
  };
  return (
    <SearchBox
      placeholder={placeholder}
      value={text}
      onChange={type}
      onSubmit={onChange}
      style={wrapperStyle}
    />
  );
}
