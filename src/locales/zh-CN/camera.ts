export const camera = {
  'camera.btn.open': '打开',
  'camera.btn.close': '关闭',
  'camera.btn.flash': '闪光灯',
  'camera.btn.code': '扫码登录',
  'camera.ple.code': '本平台暂不支持该二维码',
  'camera.ple.camera': '没有权限打开照相机',
  'camera.ple.scanning': '将取景框对准二维码，即可自动扫描',
  'camera.ple.unUser': '当前订单不属于您',
};
