/*
 * Form rows whose value is picked, switched or uploaded instead of typed. Each takes its own props
 * out, passes the remaining ones to FormRow and puts one control inside it, or below it for
 * pictures. The callbacks are narrowed on the way, so a form receives the plain value and not the
 * control's event or change object.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Area, type RegionValue } from '@/components/address/Area';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ImageUpload } from '@/components/imageUpload/ImageUpload';
import type { PhotoUploads } from '@/components/imageUpload/PhotoUploads';
import { PhoneAreaSelect } from '@/components/phoneArea/PhoneAreaSelect';
import { toPhoneAreaPickerData } from '@/components/phoneArea/phoneArea';
import { colors } from '@/config/colors';
import { tx, txOptional } from '@/i18n/tx';
import type { PhoneArea } from '@/services/user';
import { DarkGround } from '@/theme/look';
import { Picker, Switch } from '@/ui';
import type { AreaOption } from '@/utils/areaOptions';
import { Chosen } from './Chosen';
import { FormRow, type RowProps } from './FormRow';

/**
 * The list of chosen values is joined into a string for display, so numbers and strings serve
 * alike.
 */
type Option = string | number;

interface PhoneAreaRowProps extends RowProps {
  areas: PhoneArea[];
  value?: string;
  onChange?: (area: string) => void;
}

/** The country or region of a phone number. */
export const PhoneAreaRow = ({ areas, value, onChange, ...row }: PhoneAreaRowProps) => (
  <FormRow icon="earth" {...row}>
    <PhoneAreaSelect
      data={toPhoneAreaPickerData(areas, tx)}
      value={value}
      onChange={([area]) => area && onChange?.(area)}
      placeholder="请选择国家/地区"
      textColor={use(DarkGround) ? colors.white : colors.text}
    />
  </FormRow>
);

export interface ChoiceRowProps extends RowProps {
  options?: { label: string; value: Option }[];
  /** Says that there are no options; without it they are on their way. */
  none?: ReactNode;
  /** The chosen option's value, which the row shows, as the only member of a list. */
  value?: Option[] | null;
  placeholder?: string;
  onChange?: (value: Option[]) => void;
}

/**
 * The row shows the value itself, not the label that belongs to it: `[3]` is shown as "3". With
 * null or undefined the Picker gets an empty list, while Chosen gets undefined.
 */
export const ChoiceRow = ({ options = [], none, value, placeholder, onChange, ...row }: ChoiceRowProps) => (
  <FormRow {...row}>
    <Picker data={options} none={none} cols={1} value={value ?? []} onChange={onChange}>
      {({ toggle }) => (
        <Chosen title={row.title} chosen={value?.join('')} placeholder={placeholder} onPress={toggle} />
      )}
    </Picker>
  </FormRow>
);

export interface RegionRowProps extends RowProps {
  /** Nothing can be chosen while it is empty. */
  regions?: AreaOption[] | null;
  /** The chosen region of each level. */
  value?: RegionValue[];
  /** What the row shows for them. */
  names?: string;
  placeholder?: string;
  onChange?: (value: RegionValue[]) => void;
}

/**
 * Area reports a change object, of which only `value` is handed on; `names` has to be brought up
 * to date by the owner.
 */
export const RegionRow = ({ regions, value, names, placeholder, onChange, ...row }: RegionRowProps) => (
  <FormRow {...row}>
    <Area
      areaList={regions}
      areaNames={names}
      placeholder={placeholder}
      value={value}
      onChange={change => onChange?.(change.value)}
    />
  </FormRow>
);

export interface SwitchRowProps extends RowProps {
  value?: boolean;
  disabled?: boolean;
  onChange?: (on: boolean) => void;
}

/**
 * Both styles stand after the spread, so they replace a `labelStyle` or `controlStyle` among the
 * row's props. In PhoneAreaRow the icon stands before it, so there the caller's own can win.
 */
export const SwitchRow = ({ value = false, disabled, onChange, ...row }: SwitchRowProps) => (
  <FormRow {...row} labelStyle={styles.wide} controlStyle={styles.end}>
    <Switch
      accessibilityLabel={txOptional(row.title)}
      checked={value}
      disabled={disabled}
      onChange={onChange}
    />
  </FormRow>
);

export interface PicturesRowProps extends RowProps {
  /** The paths it starts with; the list is its own from then on. */
  value?: string[] | null;
  /**
   * One picture unless the caller allows more.
   */
  max?: number;
  /** The form's `photos`, of `useFields`. */
  uploads: PhotoUploads;
  onChange?: (paths: string[]) => void;
}

/**
 * On a dark ground `addRender` is undefined, which leaves the look of the add button to
 * ImageUpload; elsewhere the dashed box `add` is used.
 */
export const PicturesRow = ({ value, max = 1, uploads, onChange, ...row }: PicturesRowProps) => (
  <FormRow
    {...row}
    below={
      <ImageUpload
        maxNum={max}
        uploads={uploads}
        defaultValue={value ?? []}
        onChange={({ images }) => onChange?.(images)}
        wrapStyle={styles.photos}
        addRender={use(DarkGround) ? undefined : add}
      />
    }
  />
);

const styles = StyleSheet.create({
  wide: { width: 150 },
  end: { justifyContent: 'flex-end' },
  photos: { paddingHorizontal: 0, paddingBottom: 0 },
  add: {
    width: 75,
    height: 75,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.off,
    borderRadius: 3,
  },
});

/**
 * Built once, as the module loads, so it has to stay below `styles`, which it reads at once.
 * PicturesRow may stand above it because it reads `add` only while rendering.
 */
const add = (
  <View style={styles.add}>
    <LucideIcon name="plus" size={22} color={colors.faint} />
  </View>
);
