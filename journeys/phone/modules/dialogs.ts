import { page, soon } from '../page.ts';

const ANSWERS = { buttonClicked: 'buttonClicked', dismissed: 'dismissed' };
const BUTTONS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

interface Question {
  title?: string;
  message?: string;
  buttonNegative?: string;
}

/** The system's dialogs are the browser's: "OK" stands for the last button. */
export const dialogs = {
  getConstants: () => ({ ...ANSWERS, ...BUTTONS }),
  showAlert(
    { title, message, buttonNegative }: Question,
    _failed: unknown,
    done: (answer: string, button: number) => void,
  ) {
    const text = [title, message].filter(Boolean).join('\n\n');
    soon(() => {
      if (!buttonNegative) page.alert(text);
      const agreed = !buttonNegative || page.confirm(text);
      done(ANSWERS.buttonClicked, agreed ? BUTTONS.buttonPositive : BUTTONS.buttonNegative);
    });
  },
};
