import { page, screen } from '../page.ts';
import { views } from '../tree/view.ts';
import { addressFor, keepNew } from './files.ts';
import { SharedObject } from './sharedObjects.ts';

interface Wish {
  mediaTypes?: string | string[];
  allowsMultipleSelection?: boolean;
}

/** The member's pictures are those that the browser's dialog finds. */
export function pickPictures({ mediaTypes = 'images', allowsMultipleSelection = false }: Wish) {
  const field = screen.createElement('input');
  field.type = 'file';
  field.multiple = allowsMultipleSelection;
  field.accept = String(mediaTypes).includes('video') ? 'video/*' : 'image/*';
  return new Promise(done => {
    field.addEventListener('cancel', () => done({ canceled: true, assets: null }));
    field.addEventListener('change', async () => {
      const files = Array.from(field.files ?? []);
      const assets = await Promise.all(files.map(describe));
      done({ canceled: false, assets });
    });
    field.click();
  });
}

async function describe(file: File) {
  const { width, height } = file.type.startsWith('image/')
    ? await page.createImageBitmap(file)
    : { width: 0, height: 0 };
  const { name: fileName, size: fileSize, type: mimeType } = file;
  return { uri: page.URL.createObjectURL(file), fileName, fileSize, mimeType, width, height };
}

interface Limits {
  maxWidth?: number;
  maxHeight?: number;
}

class Picture extends SharedObject {
  uri: string;
  limits: Limits;
  constructor(uri: string, limits: Limits) {
    super();
    this.uri = uri;
    this.limits = limits;
  }
  async renderAsync() {
    return this;
  }
  async saveAsync({ base64 = false, compress = 1, format = 'jpeg' }) {
    const bitmap = await page.createImageBitmap(await (await page.fetch(addressFor(this.uri))).blob());
    const { maxWidth = bitmap.width, maxHeight = bitmap.height } = this.limits;
    const part = Math.min(1, maxWidth / bitmap.width, maxHeight / bitmap.height);
    const paper = screen.createElement('canvas');
    paper.width = Math.round(bitmap.width * part);
    paper.height = Math.round(bitmap.height * part);
    paper.getContext('2d')?.drawImage(bitmap, 0, 0, paper.width, paper.height);
    const type = `image/${format}`;
    const blob = await new Promise<Blob | null>(done => paper.toBlob(done, type, compress));
    const text = base64 ? paper.toDataURL(type, compress).split(',')[1] : undefined;
    const uri = blob ? page.URL.createObjectURL(blob) : '';
    return { uri, width: paper.width, height: paper.height, base64: text };
  }
}

export const pictures = { manipulate: (uri: string, limits: Limits = {}) => new Picture(uri, limits) };

/** A browser has no album and no other apps: what goes there lands in the member's downloads. */
export async function handOn(uri: string): Promise<void> {
  const link = screen.createElement('a');
  link.href = addressFor(uri);
  link.download = decodeURIComponent(uri.split('/').at(-1) ?? '');
  link.click();
}

export class AlbumPicture extends SharedObject {
  static async create(uri: string) {
    await handOn(uri);
    return new AlbumPicture();
  }
}

/** Keeps what a view shows as a picture. */
export const viewShot = {
  async captureRef(tag: number) {
    const element = views.get(tag)?.element;
    if (!element) throw new Error('there is no view to keep');
    const picture = await page.pictureOf(element as HTMLElement);
    if (!picture) throw new Error('the view could not be kept');
    return keepNew(`shot-${Date.now()}.png`, picture);
  },
};
