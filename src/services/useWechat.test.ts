import {act, renderHook} from '@testing-library/react-native';
import {Toast} from '@/components/kit';
import {AppMissing} from '@/platform/AppMissing';
import {wechat} from '@/platform/wechat';
import {useWechat} from './useWechat';

const payment = {
  partnerid: 'p',
  prepayid: 'q',
  package: 'Sign=WXPay',
  sign: 's',
  timestamp: '1',
  noncestr: 'n',
};

beforeEach(() => {
  jest.spyOn(Toast, 'show').mockClear().mockReturnValue(0);
  jest.spyOn(wechat, 'pay').mockClear().mockResolvedValue({errCode: -2});
});

async function open(isInstalled: boolean) {
  jest.spyOn(wechat, 'isInstalled').mockResolvedValue(isInstalled);
  const {result} = renderHook(useWechat);
  await act(async () => {});
  return result.current;
}

test('a payment hands the answer on, whatever it is', async () => {
  const {wxPay} = await open(true);
  expect(await wxPay(payment)).toEqual({errCode: -2});
  expect(wechat.pay).toHaveBeenCalledWith({
    partnerId: 'p',
    prepayId: 'q',
    package: 'Sign=WXPay',
    sign: 's',
    timeStamp: '1',
    nonceStr: 'n',
  });
});

test.each([
  ['was never there', false],
  ['has gone since', true],
])('a payment fails, and says why, when WeChat %s', async (_when, wasInstalled) => {
  const {wxPay} = await open(wasInstalled);
  jest.spyOn(wechat, 'pay').mockRejectedValue(new AppMissing('gone'));
  await expect(wxPay(payment)).rejects.toThrow('您还没安装微信');
  expect(Toast.show).toHaveBeenCalledWith('您还没安装微信');
});
