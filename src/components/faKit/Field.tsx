/*
 * Chooses the control for a form row by its `type` and passes all props on unchanged.
 */
import { View } from 'react-native';
import { AreaField, type AreaFieldProps } from './field/AreaField';
import { InputField, type InputFieldProps } from './field/InputField';
import { PickerField, type PickerFieldProps } from './field/PickerField';
import { SwitchField, type SwitchFieldProps } from './field/SwitchField';
import { TextareaField, type TextareaFieldProps } from './field/TextareaField';
import { UploaderField, type UploaderFieldProps } from './field/UploaderField';

/**
 * `type` tells the members apart, so each case below narrows the props to those of its own
 * control. A new kind needs a member here and a case there.
 */
export type FieldProps =
  | InputFieldProps
  | TextareaFieldProps
  | PickerFieldProps
  | AreaFieldProps
  | SwitchFieldProps
  | UploaderFieldProps;

/** A row of a shop form: a label and a control, whose changes it reports. The screen keeps the value. */
export function Field(props: FieldProps) {
  switch (props.type) {
    // A field without a `type` is a text input.
    case undefined:
    case 'input':
      return <InputField {...props} />;
    case 'textarea':
      return <TextareaField {...props} />;
    case 'picker':
      return <PickerField {...props} />;
    case 'area':
      return <AreaField {...props} />;
    case 'switch':
      return <SwitchField {...props} />;
    case 'uploader':
      return <UploaderField {...props} />;
    // Reached only by a `type` outside the union, such as one from untyped data; it draws an empty
    // view.
    default:
      return <View />;
  }
}
