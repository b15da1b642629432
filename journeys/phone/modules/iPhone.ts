import { actionSheet } from './actionSheet.ts';
import { askMember } from './dialogs.ts';
import { links } from './links.ts';
import { ask, type Request } from './network.ts';
import { idle, off } from './strict.ts';

type Answer = (id: number, text: string) => void;

interface Question {
  title?: string;
  message?: string;
  buttons?: Record<string, string>[];
  cancelButtonKey?: string;
}

let last = 0;

/** What an iPhone has in place of Android's modules. */
export const iPhoneModules = {
  AccessibilityManager: {
    ...idle('announceForAccessibilityWithOptions'),
    ...off(
      'getCurrentBoldTextState getCurrentGrayscaleState getCurrentInvertColorsState getCurrentReduceMotionState getCurrentReduceTransparencyState getCurrentVoiceOverState',
    ),
  },
  ActionSheetManager: actionSheet,
  /** The browser's "OK" stands for the last button that does not cancel. */
  AlertManager: {
    alertWithArgs({ title, message, buttons = [], cancelButtonKey }: Question, done: Answer) {
      const keys = buttons.flatMap(Object.keys);
      const accept = keys.findLast(key => key !== cancelButtonKey) ?? keys[0];
      const cancel = keys.find(key => key !== accept);
      askMember([title, message], cancel !== undefined, agreed => done(Number(agreed ? accept : cancel), ''));
    },
  },
  LinkingManager: links,
};

export function sendFromIPhone(request: Request, tellId: (id: number) => void): void {
  last += 1;
  tellId(last);
  void ask(last, request);
}
