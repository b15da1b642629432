import { screen, soon } from '../page.ts';
import { askMember } from './dialogs.ts';

interface Choice {
  title?: string;
  message?: string;
  options: string[];
  cancelButtonIndex?: number;
}

const make = (name: string, parent: Element, text = '') => {
  const element = screen.createElement(name);
  element.textContent = text;
  parent.append(element);
  return element;
};

/** The sheet of buttons that an iPhone lays over the app. */
export const actionSheet = {
  showActionSheetWithOptions(
    { title, message, options, cancelButtonIndex }: Choice,
    done: (index: number) => void,
  ) {
    const sheet = make('dialog', screen.body) as HTMLDialogElement;
    sheet.className = 'sheet';
    for (const text of [title, message]) if (text) make('p', sheet, text);
    let chosen = cancelButtonIndex ?? -1;
    for (const [index, option] of options.entries()) {
      make('button', sheet, option).onclick = () => {
        chosen = index;
        sheet.close();
      };
    }
    sheet.onclose = () => {
      sheet.remove();
      soon(() => done(chosen));
    };
    sheet.showModal();
  },
  /** The browser's "Cancel" stands for a share that is given up in the other app, of which an iPhone says nothing. */
  showShareActionSheetWithOptions(
    { message, url }: { message?: string; url?: string },
    _failed: unknown,
    done: (shared: boolean, way: string) => void,
  ) {
    askMember([message, url], true, shared => shared && done(true, 'another app'));
  },
};
