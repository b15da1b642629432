/*
 * Wraps `React.createElement` and four toast functions so that Chinese texts handed to them come
 * out in the current locale. `patch` does the wrapping, `translateElement` and `translateToast`
 * prepare the arguments, and `./tx` supplies the words. The locale is read at each call, so a
 * change holds for elements and toasts made after it. Importing the module is enough to install
 * this.
 */
import Toast from '@ant-design/react-native/es/toast';
import React from 'react';
import { Text } from 'react-native';
import { getCurrentLocale } from './locale';
import { tx, txChildren, txOptional } from './tx';

const TRANSLATED_PROPS = [
  'title',
  'desc',
  'description',
  'placeholder',
  'text',
  'label',
  'emptyText',
  'loadingText',
  'okText',
  'cancelText',
  'confirmText',
  'leftText',
  'rightText',
  'center',
];

type Props = Record<string, unknown>;

const isRecord = (value: unknown): value is Props => typeof value === 'object' && value !== null;

function translateProps(props: unknown): unknown {
  if (!isRecord(props)) return props;
  const texts = TRANSLATED_PROPS.flatMap(name => {
    const text = props[name];
    return typeof text === 'string' ? [[name, tx(text)]] : [];
  });
  // Copies only when there is a text to translate; the caller's own props are left unchanged.
  return texts.length > 0 ? { ...props, ...Object.fromEntries(texts) } : props;
}

function translateElement(type: unknown, props: unknown, children: unknown[]): [unknown, ...unknown[]] {
  const translated = translateProps(props);
  if (type !== Text) return [translated, ...children];
  // Children may come inside the props instead of as arguments. With no arguments `inner` is
  // empty, so React keeps the translated `props.children`.
  const own = isRecord(translated) && 'children' in translated ? translated.children : undefined;
  // Pieces such as '共 ', 3, ' 件商品' can come back as the single string '3 items', which is wrapped
  // below to fit the argument list.
  const inner = txChildren(children);
  return [
    own === undefined ? translated : { ...(translated as Props), children: txChildren(own) },
    ...(Array.isArray(inner) ? inner : [inner]),
  ];
}

function translateToast(content: unknown): unknown {
  if (!isRecord(content)) return txOptional(content);
  return typeof content.content === 'string' ? { ...content, content: tx(content.content) } : content;
}

type AnyFunction = (...args: unknown[]) => unknown;

/** Replaces functions of `owner`, once, however often the app's scripts are loaded. */
function patch(owner: object, marker: string, names: string[], wrap: (original: AnyFunction) => AnyFunction) {
  // The marker sits on the patched object, not in this module, so it outlasts a reload of the
  // module.
  if (marker in owner) return;
  const functions = names.flatMap(name => {
    // Bound to its owner below, since the wrappers call it as a bare function.
    const original: unknown = Reflect.get(owner, name);
    return typeof original === 'function' ? [[name, wrap(original.bind(owner))]] : [];
  });
  Object.assign(owner, Object.fromEntries(functions), { [marker]: true });
}

/**
 * Translates what reaches the component kit without `tx`: its toasts, and the elements that it and other libraries
 * build with `createElement`. The app's own elements do not pass there.
 */
export function installRuntimeTranslations(): void {
  patch(
    React,
    '__tavikI18nPatchedCreateElement',
    ['createElement'],
    create =>
      (type, props, ...children) =>
        getCurrentLocale() === 'zh-CN'
          ? create(type, props, ...children)
          : create(type, ...translateElement(type, props, children)),
  );
  patch(
    Toast,
    '__tavikI18nPatched',
    ['info', 'success', 'fail', 'loading'],
    show =>
      (content, ...rest) =>
        show(translateToast(content), ...rest),
  );
}

installRuntimeTranslations();
