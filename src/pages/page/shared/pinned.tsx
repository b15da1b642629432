import { createContext, type ReactElement, use, useCallback, useEffect, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';

type Pin = (key: string, element: ReactElement | undefined) => void;

const PinPlace = createContext<Pin>(() => undefined);

/** Keeps something of a block in view at the top of its page, for as long as the block gives it. */
export function usePinned(element: ReactElement | undefined): void {
  const pin = use(PinPlace);
  const key = useId();
  useEffect(() => pin(key, element), [pin, key, element]);
  useEffect(() => () => pin(key, undefined), [pin, key]);
}

/** Draws a page with what its blocks have pinned over it. */
export function PinnedOver({ children }: { children: ReactElement }) {
  const [pinned, setPinned] = useState<Record<string, ReactElement | undefined>>({});
  const pin = useCallback<Pin>((key, element) => setPinned(now => ({ ...now, [key]: element })), []);
  return (
    <PinPlace value={pin}>
      {children}
      <View style={styles.over}>
        {Object.entries(pinned).map(([key, element]) => element && <View key={key}>{element}</View>)}
      </View>
    </PinPlace>
  );
}

const styles = StyleSheet.create({
  over: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
