/*
 * Gathers the image assets of the account forms under the names by which `SvgIcon` looks them up.
 * The chosen entry goes straight to the image component as its source, so what is imported here
 * must be something that component can show; one entry is a PNG and the others are SVG files. An
 * icon needs both an import and an entry in the map below before it can be named.
 */
import add from '@/assets/svg/add.svg';
import addSqure from '@/assets/svg/addSqure.svg';
import anoucement from '@/assets/svg/anoucement.svg';
import arrowBox from '@/assets/svg/arrowBox.svg';
import avatarEdit from '@/assets/svg/avatarEdit.svg';
import avatarUpload from '@/assets/svg/avatarUpload.svg';
import back from '@/assets/svg/back.svg';
import backtoStore from '@/assets/svg/backtoStore.svg';
import check from '@/assets/svg/check.svg';
import checked from '@/assets/svg/checked.svg';
import close from '@/assets/svg/close.svg';
import closeCircle from '@/assets/svg/closeCircle.svg';
import copy from '@/assets/svg/copy.svg';
import copyWhite from '@/assets/svg/copy-white.svg';
import defaultAvatar from '@/assets/svg/defaultAvatar.svg';
import remove from '@/assets/svg/delete.svg';
import deleteWhite from '@/assets/svg/delete-white.svg';
import down from '@/assets/svg/down.svg';
import edit from '@/assets/svg/edit.svg';
import email from '@/assets/svg/email.svg';
import emailActive from '@/assets/svg/emailActive.svg';
import faq from '@/assets/svg/faq.svg';
import grayAdd from '@/assets/svg/grayAdd.svg';
import left from '@/assets/svg/left.svg';
import lock from '@/assets/svg/lock.svg';
import notificationType1 from '@/assets/svg/notification/type1.svg';
import notificationType2 from '@/assets/svg/notification/type2.svg';
import notifyClose from '@/assets/svg/notify/close.png';
import notifyDefault from '@/assets/svg/notify/default.svg';
import notifyPrimary from '@/assets/svg/notify/primary.svg';
import post from '@/assets/svg/post.svg';
import question from '@/assets/svg/question.svg';
import radio from '@/assets/svg/radio.svg';
import radioActive from '@/assets/svg/radioActive.svg';
import scan from '@/assets/svg/scan.svg';
import sortDisabled from '@/assets/svg/sortDisabled.svg';
import sortDrag from '@/assets/svg/sortDrag.svg';
import sortNormal from '@/assets/svg/sortNormal.svg';
import stepperLargeAdd from '@/assets/svg/stepper/large/add.svg';
import stepperLargeMinus from '@/assets/svg/stepper/large/minus.svg';
import stepperMiddleAdd from '@/assets/svg/stepper/middle/add.svg';
import stepperMiddleMinus from '@/assets/svg/stepper/middle/minus.svg';
import tel from '@/assets/svg/tel.svg';
import telActive from '@/assets/svg/telActive.svg';
import upload from '@/assets/svg/upload.svg';

/**
 * The map has no type annotation on purpose of its keys: `SvgIcon` takes `keyof typeof svgIcons`,
 * so a misspelt name fails to compile, while a `Record<string, ...>` would let it through. Keys
 * with a dash or slash must be quoted and follow the asset's path, as in 'stepper/large/add'.
 * `delete` is a reserved word that can't name an import but can be a key, hence `remove`. The
 * order of entries has no effect on the lookup.
 */
export const svgIcons = {
  add,
  anoucement,
  arrowBox,
  avatarUpload,
  back,
  backtoStore,
  check,
  checked,
  radio,
  radioActive,
  close,
  copy,
  delete: remove,
  down,
  edit,
  email,
  faq,
  grayAdd,
  left,
  lock,
  addSqure,
  post,
  scan,
  tel,
  telActive,
  emailActive,
  upload,
  sortDrag,
  sortNormal,
  sortDisabled,
  avatarEdit,
  defaultAvatar,
  'delete-white': deleteWhite,
  'copy-white': copyWhite,
  closeCircle,
  question,
  'notify/close': notifyClose,
  'notify/default': notifyDefault,
  'notify/primary': notifyPrimary,
  'notification/type1': notificationType1,
  'notification/type2': notificationType2,
  'stepper/large/minus': stepperLargeMinus,
  'stepper/large/add': stepperLargeAdd,
  'stepper/middle/minus': stepperMiddleMinus,
  'stepper/middle/add': stepperMiddleAdd,
};
