import type {camera as model} from '../zh-CN/camera';

export const camera: Record<keyof typeof model, string> = {
  'camera.btn.open': '열기',
  'camera.btn.close': '닫기',
  'camera.btn.flash': '플래시',
  'camera.btn.code': 'QR 코드 로그인',
  'camera.ple.code': '이 QR 코드는 현재 이 플랫폼에서 지원되지 않습니다',
  'camera.ple.camera': '카메라를 열 수 있는 권한이 없습니다',
  'camera.ple.scanning': '사각형 안에 QR 코드를 맞추면 자동으로 스캔됩니다',
  'camera.ple.unUser': '현재 주문은 귀하의 것이 아닙니다.',
};
