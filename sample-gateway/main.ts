import {mallChoice, malls} from './data/malls';
import {members} from './data/members';
import {createGateway} from './gateway';

const {PORT = '4600', GATEWAY_HOST, MALL} = process.env;
const gateway = createGateway({log: console.log});

if (MALL) {
  const mall = malls.find(({id}) => id === Number(MALL));
  if (!mall) throw new Error(`MALL 应为 ${malls.map(({id, name}) => `${id}（${name}）`).join('、')} 之一`);
  gateway.answer('GET', '/template/mobile/shopMobile/appShopTypeSelect', {data: mallChoice(mall.id)});
}

gateway
  .listen(Number(PORT), GATEWAY_HOST)
  .then(address => {
    const [{phone, password}, withTwoRoles, withChannels, locked] = members;
    console.log(`示例网关：${address}`);
    console.log(`登录账号 ${phone}，密码 ${password}`);
    console.log(
      `其他账号：${withTwoRoles.phone} 两个角色，${withChannels.phone} 有上级渠道，${locked.phone} 已锁定`,
    );
  })
  .catch(error => {
    console.error(`示例网关无法启动：${error.message}`);
    process.exit(1);
  });
