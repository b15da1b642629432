/*
 * Builds the album endpoints by handing the shared album records and their relation to the common
 * content builder.
 */
import { albums } from '../data/albums.ts';
import { RELATION } from '../data/community/linkedNotes.ts';
import { contentEndpoints } from '../data/content.ts';
import type { Area } from '../studio.ts';

const album: Area = studio => contentEndpoints(studio, 'album', RELATION.album, studio.use(albums));

export default album;
