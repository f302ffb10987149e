import type {camera as model} from '../zh-CN/camera';

export const camera: Record<keyof typeof model, string> = {
  'camera.btn.open': 'Open',
  'camera.btn.close': 'Close',
  'camera.btn.flash': 'Flash',
  'camera.btn.code': 'Scan to log in',
  'camera.ple.code': 'This QR code is not currently supported on this platform',
  'camera.ple.camera': 'No permission to open camera',
  'camera.ple.scanning': 'Aim the viewfinder frame to the QR code to scan automatically',
  'camera.ple.unUser': 'The current order does not belong to you',
};
