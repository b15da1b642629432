import type { AlbumContent, MusicAlbum } from '@/services/album';
import type { ArticleRecord } from '@/services/article';
import type { LessonRecord } from '@/services/lesson';

/** The whole record where the caller has it, so that the screen has something to show at once. */
type Opened<Content extends { id: number }> = Pick<Content, 'id'> & Partial<Content>;

/** Decorated pages, music, lessons and articles. */
export interface ContentRoutes {
  ad: undefined;
  home: undefined;
  'page/detail': { id: number };
  webView: { url: string; title?: string };
  /** It goes on from a video that was at this time. */
  fullScreenVideo: { uri: string; time?: number; playing?: boolean };
  photoGallery: { images: { source: { uri: string }; caption?: string }[]; index: number };

  album: undefined;
  'album/buy/confirm': undefined;
  /** The player: starts an album, at a track or at the beginning, or shows what is playing. */
  'album/catalogue': {
    /** Without one it is the music library. */
    album_id?: number;
    /** A track, by its id or by its place in the album. */
    id?: number;
    index?: number;
    contentList?: AlbumContent[];
    resumePlayback?: boolean;
  };
  'album/category': { id: number };
  'album/info': Opened<MusicAlbum>;
  'album/search': undefined;

  article: undefined;
  'article/info': Opened<ArticleRecord>;
  'article/search': undefined;

  /** The lesson, and the section that plays first: by default the one where the member left. */
  'lesson/catalogue': { id: number; content_id?: number; lesson?: LessonRecord };
  'lesson/category': { id: number };
  'lesson/info': Opened<LessonRecord>;
  'lesson/search': undefined;
  /** The lesson that is broadcast. */
  'live/detail': { id: number };
  'user/lesson/list': undefined;
  'user/virtualOrder': undefined;
  'virtualOrder/list': undefined;
}
