import { page, soon } from '../page.ts';
import { onPage } from '../studio.ts';
import { actionSheet } from './actionSheet.ts';
import { ask, type Body } from './network.ts';
import { idle } from './strict.ts';

type Answer = (id: number, text: string) => void;
type Told = (on: boolean) => void;

interface Question {
  title?: string;
  message?: string;
  buttons?: Record<string, string>[];
  cancelButtonKey?: string;
}

interface Request {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: Body;
  responseType: string;
  timeout: number;
}

let last = 0;

const off = (done: Told) => done(false);

/** What an iPhone has in place of Android's modules. */
export const iPhoneModules = {
  AccessibilityManager: {
    ...idle('announceForAccessibilityWithOptions'),
    getCurrentBoldTextState: off,
    getCurrentGrayscaleState: off,
    getCurrentInvertColorsState: off,
    getCurrentReduceMotionState: off,
    getCurrentReduceTransparencyState: off,
    getCurrentVoiceOverState: off,
  },
  ActionSheetManager: actionSheet,
  /** The browser's "OK" stands for the last button that does not cancel. */
  AlertManager: {
    alertWithArgs({ title, message, buttons = [], cancelButtonKey }: Question, done: Answer) {
      const text = [title, message].filter(Boolean).join('\n\n');
      const keys = buttons.flatMap(Object.keys);
      const accept = keys.findLast(key => key !== cancelButtonKey) ?? keys[0];
      const cancel = keys.find(key => key !== accept);
      soon(() => {
        if (cancel === undefined) page.alert(text);
        const agreed = cancel === undefined || page.confirm(text);
        done(Number(agreed ? accept : cancel), '');
      });
    },
  },
  LinkingManager: {
    getInitialURL: async () => null,
    canOpenURL: async () => true,
    openURL: async (url: string) => void page.open(onPage(url)),
  },
};

export function sendFromIPhone(request: Request, tellId: (id: number) => void): void {
  last += 1;
  tellId(last);
  const { method, url, headers, data, responseType, timeout } = request;
  void ask(method, url, last, Object.entries(headers), data, responseType, timeout);
}
