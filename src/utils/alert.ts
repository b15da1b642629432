import { Dimensions, type TextStyle, type ViewStyle } from 'react-native';
import { tx } from '@/i18n/tx';

/** The look of every toast of the app. */
export const toastStyles: { innerContainer: ViewStyle; content: TextStyle } = {
  innerContainer: { maxWidth: Dimensions.get('window').width * 0.7 },
  content: { textAlign: 'center' },
};

let place = Promise.resolve();
let open: () => void = () => undefined;

/** While the app starts there is no place for toasts yet: they wait for `releaseToasts`. */
export function holdToasts(): void {
  place = new Promise(done => {
    open = done;
  });
}

export const releaseToasts = () => open();

export interface AlertOptions {
  title?: string;
  /** Seconds. */
  time?: number;
  /** "info", "success" or "fail"; any other kind shows as "info". */
  type?: string;
}

type Kind = 'info' | 'success' | 'fail';

/** Short messages over the screen, which stays usable below them. */
export class Alert {
  durationTime = 1;

  show({ title = '', time = 1, type = 'fail' }: AlertOptions = {}): void {
    this.durationTime = time;
    this.toast(type === 'success' || type === 'fail' ? type : 'info', title);
  }

  info(title: string): void {
    this.toast('info', title);
  }

  success(title: string): void {
    this.toast('success', title);
  }

  fail(title: string): void {
    this.toast('fail', title);
  }

  setDurationTime(seconds: number): void {
    this.durationTime = seconds;
  }

  private toast(kind: Kind, title: string): void {
    const options = {
      content: tx(title),
      duration: this.durationTime,
      mask: false,
      // Two of them at once could not be read.
      stackable: false,
      styles: toastStyles,
    };
    // Loaded with the first toast: the models stand on this module, and the start does without the kit's toast.
    void place
      .then(() => import('@ant-design/react-native/es/toast'))
      .then(({ default: Toast }) => Toast[kind](options));
  }
}
