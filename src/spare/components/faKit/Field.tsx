/*
 * Draws one of six kinds of form row, chosen by `type`, and translates between the prop names used
 * here and those of the row components. Title and description go to each row alike, and the two
 * text kinds share the mapping in `typed`. Values come in through props and changes go out wrapped
 * as `{ value }`, so the field holds no state of its own.
 */
import type { ReactNode } from 'react';
import { type KeyboardTypeOptions, type TextInputProps, View } from 'react-native';
import {
  ChoiceRow,
  type ChoiceRowProps,
  PicturesRow,
  type PicturesRowProps,
  RegionRow,
  type RegionRowProps,
  SwitchRow,
} from '@/components/form/choiceRows';
import { TextareaRow } from '@/components/form/TextareaRow';
import { TextRow } from '@/components/form/textRows';

/**
 * The one shape in which changes, focus and blur are reported, whatever the kind of row.
 */
type Report<Value> = (event: { value: Value }) => void;

interface Labels {
  title?: string;
  desc?: string;
}

/**
 * Shared by the two text kinds. The focus and blur types are parameters because the single-line
 * row reports the native event and the textarea a string or undefined.
 */
interface Typed<FocusEvent, BlurEvent> extends Labels {
  value?: string | number;
  placeholder?: string;
  disabled?: boolean;
  /** Takes the keyboard when it first shows. */
  focus?: boolean;
  maxlength?: number;
  onChange?: Report<string>;
  onFocus?: Report<FocusEvent>;
  onBlur?: Report<BlurEvent>;
}

/**
 * Takes the event type from React Native's own handler, so it follows the library's typings.
 */
type EventOf<Name extends 'onFocus' | 'onBlur'> = Parameters<NonNullable<TextInputProps[Name]>>[0];

interface InputProps extends Typed<EventOf<'onFocus'>, EventOf<'onBlur'>> {
  /**
   * Optional only here: a field without a `type` is a single-line input.
   */
  type?: 'input';
  inputType?: KeyboardTypeOptions;
  /** Drawn below the row. */
  children?: ReactNode;
}

interface TextareaProps extends Typed<string | undefined, string | undefined> {
  type: 'textarea';
  rows?: number;
}

interface PickerProps extends Labels, Pick<ChoiceRowProps, 'value' | 'placeholder'> {
  type: 'picker';
  data?: ChoiceRowProps['options'];
  /**
   * The value type is read off the row's own onChange, so the two can't drift apart.
   */
  onChange?: Report<Parameters<NonNullable<ChoiceRowProps['onChange']>>[0]>;
}

interface AreaProps extends Labels, Pick<RegionRowProps, 'value' | 'placeholder'> {
  type: 'area';
  areaNames?: string;
  areaList?: RegionRowProps['regions'];
  onChange?: Report<Parameters<NonNullable<RegionRowProps['onChange']>>[0]>;
}

interface SwitchProps extends Labels {
  type: 'switch';
  checked?: boolean;
  disabled?: boolean;
  onChange?: Report<boolean>;
}

interface UploaderProps extends Labels, Pick<PicturesRowProps, 'value' | 'uploads'> {
  type: 'uploader';
  uploaderMaxNum?: number;
  onChange?: Report<string[]>;
}

export type FieldProps = InputProps | TextareaProps | PickerProps | AreaProps | SwitchProps | UploaderProps;

/** The form row by the names that the shop's forms use: its kind is a `type`, and it reports `{ value }`. */
export function Field(props: FieldProps) {
  const { title, desc } = props;
  // Picked out by hand so that `type` and the other props of the field don't reach the row.
  const labels = { title, desc };
  // Switching on `props.type` rather than on a destructured copy of the props narrows the union,
  // so each branch sees just the props of its kind.
  switch (props.type) {
    case undefined:
    case 'input':
      return (
        <TextRow
          {...labels}
          {...typed(props)}
          editable={!props.disabled}
          keyboardType={props.inputType}
          below={props.children}
        />
      );
    case 'textarea':
      return <TextareaRow {...labels} {...typed(props)} disabled={props.disabled} rows={props.rows} />;
    case 'picker':
      return (
        <ChoiceRow
          {...labels}
          options={props.data}
          value={props.value}
          placeholder={props.placeholder}
          onChange={value => props.onChange?.({ value })}
        />
      );
    // A missing placeholder becomes an empty string here, while the picker hands undefined on to
    // its row.
    case 'area':
      return (
        <RegionRow
          {...labels}
          regions={props.areaList}
          names={props.areaNames}
          value={props.value}
          placeholder={props.placeholder ?? ''}
          onChange={value => props.onChange?.({ value })}
        />
      );
    case 'switch':
      return (
        <SwitchRow
          {...labels}
          value={props.checked}
          disabled={props.disabled}
          onChange={value => props.onChange?.({ value })}
        />
      );
    case 'uploader':
      return (
        <PicturesRow
          {...labels}
          value={props.value}
          max={props.uploaderMaxNum}
          uploads={props.uploads}
          onChange={value => props.onChange?.({ value })}
        />
      );
    // The cases above cover the whole union, so this is reached only when a value outside the
    // types arrives at run time; an empty view is drawn then.
    default:
      return <View />;
  }
}

/**
 * Turns the props of a text kind into those of the text rows. The value always becomes a string: 0
 * gives '0', while null and undefined give ''. Without a maxlength the text is limited to 140
 * characters. It is a const below its user, which works because Field reads it only when it
 * renders.
 */
const typed = <FocusEvent, BlurEvent>(props: Typed<FocusEvent, BlurEvent>) => ({
  value: String(props.value ?? ''),
  placeholder: props.placeholder,
  autoFocus: props.focus,
  maxLength: props.maxlength ?? 140,
  onChange: (value: string) => props.onChange?.({ value }),
  onFocus: (value: FocusEvent) => props.onFocus?.({ value }),
  onBlur: (value: BlurEvent) => props.onBlur?.({ value }),
});
