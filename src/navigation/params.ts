/*
 * Maps each route name to the parameters it may be opened with, purely as types, so nothing here
 * exists at run time. Three kinds of entry occur: `object | undefined`, where only the name is
 * really checked; a listed shape or undefined, where the fields are checked too; and a shape
 * without undefined, which must be passed. The appointment routes borrow their record types from
 * the appointment pages, so a change to those records reaches this contract as well.
 */
import type { AppointmentCourse, AppointmentSession, Id } from '@/pages/appointment/shared/api/records';

/**
 * The parameters of every route. A screen's parameters are declared here, so that a wrong `navigate` does not compile.
 */
export interface RouteParams {
  /**
   * `object` takes anything but a primitive and reveals no fields. A caller may pass `{ id: 1 }`
   * or nothing, and the screen has to narrow the value before it can read `id`.
   */
  ad: object | undefined;
  'address/add': object | undefined;
  'address/edit': object | undefined;
  'address/list': object | undefined;
  /**
   * Names are flat strings. The slash has no meaning to the type: `album` and `album/info` are
   * separate keys, and neither takes over the other's parameters.
   */
  album: object | undefined;
  'album/buy/confirm': object | undefined;
  'album/catalogue': object | undefined;
  'album/category': object | undefined;
  'album/comment': object | undefined;
  'album/info': object | undefined;
  'album/search': object | undefined;
  appointment:
    | {
        /**
         * Every field is optional and the whole may be undefined, so a screen must cope with no
         * parameters, with `{}` and with any subset. A misspelt field in an object literal is a
         * compile error here, unlike in the `object` entries.
         */
        storeId?: Id;
        mode?: string;
        date?: string;
        filterCourseId?: Id;
        teacherId?: Id;
      }
    | undefined;
  'appointment/booking': { storeId?: Id; bookingId?: Id; id?: Id; sessionId?: Id } | undefined;
  'appointment/course':
    | {
        storeId?: Id;
        /**
         * `courseId` and `id` are both accepted, and the type does not demand either or forbid
         * both. Code that reads them has to settle which one counts.
         */
        courseId?: Id;
        id?: Id;
        sessionCount?: number;
        /**
         * Either a whole record or a string, so a reader must test with `typeof` before touching
         * any field. `initialSessions` has no such string form and is always a list when present.
         */
        initialCourse?: AppointmentCourse | string;
        initialSessions?: AppointmentSession[];
      }
    | undefined;
  'appointment/detail':
    | {
        storeId?: Id;
        sessionId?: Id;
        id?: Id;
        courseId?: Id;
        initialSession?: AppointmentSession | string;
        /** Where going back leads when nothing is left to go back to. */
        returnMode?: string;
        /**
         * This and the two ids below can be left out one by one, even when `returnMode` is given,
         * so code that goes back must allow for each being undefined.
         */
        returnDate?: string;
        returnCourseId?: Id;
        returnTeacherId?: Id;
      }
    | undefined;
  'appointment/ledger': { storeId?: Id } | undefined;
  'appointment/my': { storeId?: Id; bookingFilter?: string } | undefined;
  'appointment/notice': { storeId?: Id } | undefined;
  'appointment/package': { storeId?: Id } | undefined;
  'appointment/teacher': { storeId?: Id } | undefined;
  'appointment/teacherDetail':
    | {
        storeId?: Id;
        /**
         * Two pairs overlap in this shape: `teacherId` with `id`, and `teacherName` with `name`.
         * All four are optional, and the type allows a pair to disagree.
         */
        teacherId?: Id;
        id?: Id;
        teacherName?: string;
        name?: string;
        avatarUrl?: string;
        /** A list, or one text with commas between them. */
        courseTitles?: string[] | string;
        /**
         * Takes the same two forms as `courseTitles`. Tell them apart before counting: `['A',
         * 'B'].length` is 2, but `'A,B'.length` is 3, the number of characters.
         */
        venueNames?: string[] | string;
      }
    | undefined;
  article: object | undefined;
  'article/info': object | undefined;
  'article/search': object | undefined;
  'balance/detail': object | undefined;
  'balance/index': object | undefined;
  'balance/recharge': object | undefined;
  'balance/success': object | undefined;
  'brand/detail': object | undefined;
  'card/courseList': object | undefined;
  'card/detail': object | undefined;
  'card/list': object | undefined;
  'card/myDetail': object | undefined;
  'card/purchaseHistory': object | undefined;
  cart: object | undefined;
  'cart/invoice': object | undefined;
  'cart/list': object | undefined;
  'cart/orderFill': object | undefined;
  'category/index': object | undefined;
  'category/portal': object | undefined;
  'categoryPage/detail': object | undefined;
  'categoryPage/index': object | undefined;
  'categoryPage/portal': object | undefined;
  'checkin/add': object | undefined;
  'checkin/calendar': object | undefined;
  'checkin/detail': object | undefined;
  'checkin/medals': object | undefined;
  'checkin/microblogCommentList': object | undefined;
  'checkin/microblogDetail': object | undefined;
  'checkin/portal': object | undefined;
  'checkin/share': object | undefined;
  collect: object | undefined;
  'collect/goods': object | undefined;
  fullScreenVideo: object | undefined;
  'goods/detail': object | undefined;
  'goods/evaluateList': object | undefined;
  'goods/list': object | undefined;
  'goods/similar': object | undefined;
  home: object | undefined;
  'lesson/catalogue': object | undefined;
  'lesson/category': object | undefined;
  'lesson/info': object | undefined;
  'lesson/search': object | undefined;
  'live/detail': object | undefined;
  login: object | undefined;
  'login/back': object | undefined;
  'message/system': object | undefined;
  microblog: object | undefined;
  'microblog/add': object | undefined;
  'microblog/comment/list': object | undefined;
  'order/detail': object | undefined;
  'order/list': object | undefined;
  'order/offline/detail': object | undefined;
  'order/offline/list': object | undefined;
  'order/package/detail': object | undefined;
  'order/shareGoods': object | undefined;
  'page/detail': { id?: number | string } | undefined;
  pay: object | undefined;
  'pay/success': object | undefined;
  /**
   * Without undefined in the type, both `images` and `index` must be given. The compiler does not
   * tie them together: an empty list or an index past the end still compiles, so the caller has to
   * keep `index` within the list.
   */
  photoGallery: { images: { source: { uri: string }; caption?: string }[]; index: number };
  'points/detail': object | undefined;
  'points/index': object | undefined;
  'pointsExchange/detail': object | undefined;
  'pointsExchange/orderFill': object | undefined;
  'pointsMall/index': object | undefined;
  'promote/list': object | undefined;
  'qr/scan': object | undefined;
  'refund/detail': object | undefined;
  'refund/list': object | undefined;
  'refund/logisticsFill': object | undefined;
  'refund/serviceApply': object | undefined;
  'refund/serviceType': object | undefined;
  'search/index': object | undefined;
  'search/ing': object | undefined;
  'search/result': object | undefined;
  'seckill/detail': object | undefined;
  'seckill/orderFill': object | undefined;
  user: object | undefined;
  'user/about': object | undefined;
  'user/accountSafty': object | undefined;
  'user/address/add': object | undefined;
  'user/address/edit': object | undefined;
  'user/address/list': object | undefined;
  'user/bindPhone': object | undefined;
  'user/center': object | undefined;
  'user/changePassword': object | undefined;
  'user/changePayPassword': object | undefined;
  'user/collect': object | undefined;
  'user/favorit': object | undefined;
  'user/feedback': object | undefined;
  'user/findPassword': object | undefined;
  'user/findPayPassword': object | undefined;
  'user/footprint': object | undefined;
  'user/gift/list': object | undefined;
  'user/gift/orderFill': object | undefined;
  'user/info': object | undefined;
  'user/lesson/list': object | undefined;
  'user/points': object | undefined;
  'user/register': object | undefined;
  'user/relation': object | undefined;
  'user/setPayPassword': object | undefined;
  'user/setting': object | undefined;
  'user/virtualOrder': object | undefined;
  'virtualOrder/list': object | undefined;
  /**
   * The object itself is required though both fields are optional: `{}` compiles, while leaving
   * the parameters out does not. A reader must therefore handle a missing `url`.
   */
  webView: { url?: string; title?: string };
  'withdrawal/index': object | undefined;
  'withdrawal/inout': object | undefined;
  'withdrawal/inoutDetail': object | undefined;
  'withdrawal/statusDetail': object | undefined;
  'withdrawal/success': object | undefined;
}

/**
 * Tab names are a union of their own and not keys of `RouteParams`. Case matters: `Home` is a tab
 * and `home` is a route, and the same goes for `Article` and `User`.
 */
export type TabName = 'Home' | 'Music' | 'Checkin' | 'Article' | 'User';
