import { page, soon } from '../page.ts';

const ANSWERS = { buttonClicked: 'buttonClicked', dismissed: 'dismissed' };
const BUTTONS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

interface Question {
  title?: string;
  message?: string;
  buttonNegative?: string;
}

/** Shows a dialog of the browser, in which the member may only say no where there `isChoice`. */
export const askMember = (
  texts: (string | undefined)[],
  isChoice: boolean,
  done: (agreed: boolean) => void,
): void =>
  soon(() => {
    const text = texts.filter(Boolean).join('\n\n');
    if (!isChoice) page.alert(text);
    done(!isChoice || page.confirm(text));
  });

/** The system's dialogs are the browser's: "OK" stands for the last button. */
export const dialogs = {
  getConstants: () => ({ ...ANSWERS, ...BUTTONS }),
  showAlert(
    { title, message, buttonNegative }: Question,
    _failed: unknown,
    done: (answer: string, button: number) => void,
  ) {
    askMember([title, message], Boolean(buttonNegative), agreed =>
      done(ANSWERS.buttonClicked, agreed ? BUTTONS.buttonPositive : BUTTONS.buttonNegative),
    );
  },
};

/** Android takes all for shared that it has offered to the other apps. */
export const shareModule = {
  async share({ message }: { message?: string }) {
    askMember([message], true, () => undefined);
    return { action: 'sharedAction' };
  },
};
