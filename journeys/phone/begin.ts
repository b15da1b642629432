/**
 * Runs in the page. The phone's machines are frames, out of sight of whoever looks for what the app shows. The first
 * one begins with the page: the page has only loaded once it is there.
 */
const place = document.createElement('div');
document.body.append(place);
const hidden = place.attachShadow({ mode: 'closed' });

/** Starts another machine, from a page of its own or empty. */
function addMachine(address?: string): HTMLIFrameElement {
  const frame = document.createElement('iframe');
  frame.hidden = true;
  if (address) frame.src = address;
  hidden.append(frame);
  return frame;
}

/** What an element shows, as a picture. */
async function pictureOf(element: HTMLElement): Promise<Blob | null> {
  const { default: draw } = await import('html2canvas-pro');
  const paper = await draw(element, { useCORS: true, backgroundColor: null, logging: false });
  return new Promise(done => paper.toBlob(done));
}

/** The system's installer, as the browser's app plays it too. */
const PACKAGES: string = '/src/platform/playedPackages.web.js';
const { playedPackages }: { playedPackages: Record<string, unknown> } = await import(PACKAGES);

const around = { addMachine, playedPackages, pictureOf };
export type Around = typeof around;

Object.assign(window, around);
addMachine('/machine.html');
