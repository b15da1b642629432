import type { Around } from './begin.ts';

/**
 * The app runs in a frame of its own, whose globals are its to replace. What it shows, and all that the stage asks of
 * the browser, belongs to the page around that frame.
 */
export const page = window.parent as unknown as Window & typeof globalThis & Around;
export const screen = page.document;

/** Runs `work` once the app has done what it is at, as what comes from a phone's other threads does: one at a time. */
export const soon = (work: () => void) => {
  waiting.push(work);
  bell.port2.postMessage(null);
};

const waiting: (() => void)[] = [];
const bell = new page.MessageChannel();
bell.port1.onmessage = () => waiting.shift()?.();
