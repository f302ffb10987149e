import {Camera, CameraView} from 'expo-camera';
import {StyleSheet} from 'react-native';
import type {QrCameraProps} from './types';

export async function askCamera(): Promise<boolean> {
  return (await Camera.requestCameraPermissionsAsync()).granted;
}

/** The QR code in a picture, nothing when there is none. */
export async function readQrCode(uri: string): Promise<string | undefined> {
  const [code] = await Camera.scanFromURLAsync(uri, ['qr']);
  return code?.data;
}

/** What the back camera sees. */
export const QrCamera = ({torch, onCode}: QrCameraProps) => (
  <CameraView
    facing="back"
    enableTorch={torch}
    barcodeScannerSettings={{barcodeTypes: ['qr']}}
    onBarcodeScanned={({data}) => onCode(data)}
    style={StyleSheet.absoluteFill}
  />
);
