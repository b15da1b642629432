import { type BarcodeType, CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useRef } from 'react';
import { appState } from './appState';
import type { CodeScannerProps } from './codeScanner.types';

/** QR codes, and the codes on parcels. */
const barcodeTypes: BarcodeType[] = ['qr', 'code128', 'code39', 'ean13'];

/** The camera's picture, in which it finds codes. Asks for the camera when it first shows. */
export function CodeScanner({ onCode, refused, style }: CodeScannerProps) {
  const [permission, , readPermission] = useCameraPermissions({ request: true });
  // The member may come back from the phone's settings.
  useEffect(() => appState.subscribe(active => active && void readPermission()), [readPermission]);
  const last = useRef('');
  if (!permission) return null;
  if (!permission.granted) return refused;
  return (
    <CameraView
      style={style}
      barcodeScannerSettings={{ barcodeTypes }}
      onBarcodeScanned={({ data }) => {
        if (data === last.current) return;
        last.current = data;
        onCode(data);
      }}
    />
  );
}
