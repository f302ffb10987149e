import {Camera, CameraView} from 'expo-camera';
import {StyleSheet} from 'react-native';
import type {QrCameraProps} from './types';

export async function askCamera(): Promise<boolean> {
  return (await Camera.requestCameraPermissionsAsync()).granted;
}

/** Whether the camera is open to this app by now, without asking again. */
export async function hasCamera(): Promise<boolean> {
  return (await Camera.getCameraPermissionsAsync()).granted;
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
