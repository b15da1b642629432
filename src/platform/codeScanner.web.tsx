import { useEffect, useEffectEvent } from 'react';
import type { CodeScannerProps } from './codeScanner.types';

/** In a browser the code is typed. */
export function CodeScanner({ onCode, refused }: CodeScannerProps) {
  const ask = useEffectEvent(() => {
    const text = window.prompt('扫码');
    if (text) onCode(text);
  });
  useEffect(() => ask(), []);
  return refused;
}
