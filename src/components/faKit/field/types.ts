export type Report<Value> = (event: { value: Value }) => void;

export interface Labels {
  title?: string;
  desc?: string;
}

export interface TextProps {
  value?: string | number;
  placeholder?: string;
  disabled?: boolean;
  /** Takes the keyboard when it first shows. */
  focus?: boolean;
  maxlength?: number;
  onChange?: Report<string>;
}

export const hint = '#bbb';
