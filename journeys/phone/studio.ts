/** Phones ask for whole addresses: in the build the stand-in studio has this one. */
export const STUDIO = 'http://studio.phone';

/** The same place as the page knows it. */
export const onPage = (url: string) => (url.startsWith(STUDIO) ? url.slice(STUDIO.length) : url);
