/*
 * Holds the whole reply as a blob; its object URL ends with the page.
 */
import type { Download } from './download.types';

export const download: Download = async url => {
  const reply = await fetch(url);
  if (!reply.ok) throw new Error(`download failed with status ${reply.status}`);
  return URL.createObjectURL(await reply.blob());
};
