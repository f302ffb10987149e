import {createGateway} from './gateway';

const gateway = createGateway({log: console.log});

gateway
  .listen(Number(process.env.PORT) || 4600)
  .then(address => {
    console.log(`示例网关已启动：${address}`);
    console.log('登录账号 13800138000，密码 velmora123');
  })
  .catch(error => {
    console.error(`示例网关无法启动：${error.message}`);
    process.exit(1);
  });
