import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/**
 * Keeps a view as it is drawn now as a PNG picture and answers where it lies, for `album` and `shareFile`. The view
 * needs `collapsable={false}`, and its pictures have to be loaded.
 */
export type ViewShot = (view: RefObject<ComponentRef<typeof View> | null>) => Promise<string>;
