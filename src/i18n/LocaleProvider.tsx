/*
 * Mirrors the module-level locale of `./locale` in React state and hands it to the tree through a
 * context. A change made anywhere with `setCurrentLocale` comes back through the `onLocale`
 * listener and redraws the readers of the context.
 */
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import {
  changeLocale,
  DEFAULT_LOCALE,
  getCurrentLocale,
  type Locale,
  loadStoredLocale,
  onLocale,
  setCurrentLocale,
} from './locale';
import { tx } from './tx';

export interface LocaleContextValue {
  locale: Locale;
  /** Completes when the choice is stored. */
  setLocale: (locale: Locale) => Promise<void>;
  t: typeof tx;
  /** The stored choice has been read, or could not be. */
  ready: boolean;
}

const LocaleContext = createContext<LocaleContextValue>({
  locale: DEFAULT_LOCALE,
  setLocale: changeLocale,
  t: tx,
  ready: false,
});

export function LocaleProvider({ children }: { children: ReactNode }) {
  const [locale, setLocale] = useState(getCurrentLocale);
  const [ready, setReady] = useState(false);

  useEffect(() => {
    let mounted = true;
    // Listens before loading, so that the stored locale, applied through `setCurrentLocale`, also
    // reaches this state.
    const remove = onLocale(setLocale);
    loadStoredLocale()
      .then(stored => mounted && setCurrentLocale(stored))
      .catch(() => undefined)
      .finally(() => mounted && setReady(true));
    return () => {
      // A load that ends after unmounting must not change the locale of the whole app.
      mounted = false;
      remove();
    };
  }, []);

  const value = { locale, setLocale: changeLocale, t: tx, ready };
  return <LocaleContext value={value}>{children}</LocaleContext>;
}

export const useLocale = () => useContext(LocaleContext);
export const useTranslation = useLocale;
