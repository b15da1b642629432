import type { Kind } from '../tree/view.ts';
import { busySign } from './busySign.ts';
import { camera } from './camera.ts';
import { gestureDetector } from './gestureDetector.ts';
import { gradient } from './gradient.ts';
import { image } from './image.ts';
import { input } from './input.ts';
import { belowScrolling, keyboardObserver } from './keyboard.ts';
import { modal } from './modal.ts';
import { pager } from './pager.ts';
import { safeArea, safeAreaProvider } from './safeArea.ts';
import { appScreen, screenStack } from './screens.ts';
import { scroll } from './scroll.ts';
import { slider } from './slider.ts';
import { svg } from './svg.ts';
import { switchButton } from './switchButton.ts';
import { text } from './text.ts';
import { video } from './video.ts';
import { webPage } from './webPage.ts';

const hidden: Kind = { defaults: { display: 'none' } };

/** Its ripple under a finger is not drawn. */
const box: Kind = { commands: { hotspotUpdate() {}, setPressed() {} } };
/** Taps go through it where nothing lies in it. */
const windowOverlay: Kind = { update: ({ element }) => element.setAttribute('data-touch', 'box-none') };

/** How the native views are drawn, by the names that React asks for. */
export const kinds: Record<string, Kind | undefined> = {
  RCTView: box,
  RCTScrollContentView: box,
  AndroidHorizontalScrollContentView: box,
  AndroidSwipeRefreshLayout: box,
  PullToRefreshView: box,
  RNGestureHandlerRootView: box,
  RNSScreenContainer: box,
  RNSScreenNavigationContainer: box,
  RNSScreenContentWrapper: box,
  RCTText: text,
  RCTSelectableText: text,
  RCTImageView: image,
  AndroidTextInput: input,
  RCTSinglelineTextInputView: input,
  RCTMultilineTextInputView: input,
  RCTScrollView: scroll,
  AndroidHorizontalScrollView: scroll,
  AndroidSwitch: switchButton,
  RCTSwitch: switchButton,
  ActivityIndicatorView: busySign,
  AndroidProgressBar: busySign,
  ModalHostView: modal,
  KeyboardControllerView: keyboardObserver,
  ClippingScrollViewDecoratorView: belowScrolling,
  RNCSafeAreaProvider: safeAreaProvider,
  RNCSafeAreaView: safeArea,
  RNSSafeAreaView: safeArea,
  RNSScreenStack: screenStack,
  RNSScreen: appScreen,
  RNSScreenStackHeaderConfig: hidden,
  RNSFullWindowOverlay: windowOverlay,
  RNCViewPager: pager,
  RNCSlider: slider,
  RNCWebView: webPage,
  RNSVGSvgView: svg,
  RNSVGSvgViewAndroid: svg,
  RNGestureHandlerDetector: gestureDetector,
  ViewManagerAdapter_ExpoCamera: camera,
  ViewManagerAdapter_ExpoImage: image,
  ViewManagerAdapter_ExpoLinearGradient: gradient,
  ViewManagerAdapter_ExpoVideo_SurfaceVideoView: video,
  ViewManagerAdapter_ExpoVideo_TextureVideoView: video,
  ViewManagerAdapter_ExpoVideo_VideoView: video,
};
