import { type ComponentType, useEffect, useId, useState } from 'react';
import { View } from 'react-native';
import { Portal, PortalHost } from './Portal';

export interface OverlayState {
  visible: boolean;
  onClose: () => void;
}

interface Controller<Options> {
  show(options: Partial<Options>): void;
  hide(): void;
}

/**
 * An overlay that a plain call opens. `Overlay` stands by in a portal host, `OverlayHost` brings a host of its own, and
 * `show` and `hide` speak to the one that came last; without any they do nothing.
 */
export function createOverlay<Options extends object>(Body: ComponentType<Partial<Options> & OverlayState>) {
  const mounted: Controller<Options>[] = [];

  function Controlled() {
    const [visible, setVisible] = useState(false);
    const [options, setOptions] = useState<Partial<Options>>({});

    useEffect(() => {
      const controller = {
        show(next: Partial<Options>) {
          setOptions(next);
          setVisible(true);
        },
        hide() {
          setOptions({});
          setVisible(false);
        },
      };
      mounted.push(controller);
      return () => void mounted.splice(mounted.indexOf(controller), 1);
    }, []);
    return <Body {...options} visible={visible} onClose={() => setVisible(false)} />;
  }

  const Overlay = ({ hostName }: { hostName?: string }) => (
    <Portal hostName={hostName}>
      <Controlled />
    </Portal>
  );

  function OverlayHost({ zIndex = 1 }: { zIndex?: number }) {
    const name = useId();
    return (
      <View style={{ zIndex }}>
        <PortalHost name={name} />
        <Overlay hostName={name} />
      </View>
    );
  }

  const show = (options: Partial<Options>) => mounted.at(-1)?.show(options);
  const hide = () => mounted.at(-1)?.hide();
  return { Overlay: Object.assign(Overlay, { show, hide }), OverlayHost };
}
