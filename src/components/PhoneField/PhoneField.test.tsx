import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {PublicApi} from '@/api';
import {encryptedByAES} from '@/services/cipher';
import {NO_NUMBER, PhoneField, SmsCodeField} from '.';
import {digitsOf} from './phoneNumbers';

const HONG_KONG = {name: '中国香港', code: '+852', phoneLength: 8};
const send = jest.fn();
const onPhoneFault = jest.fn();

function PhoneForm({isEncrypted}: {isEncrypted?: boolean}) {
  const [number, setNumber] = useState(NO_NUMBER);
  return (
    <>
      <PhoneField value={number} onChange={setNumber} placeholder="手机号" />
      <SmsCodeField number={number} send={send} isEncrypted={isEncrypted} onPhoneFault={onPhoneFault} />
    </>
  );
}

const settle = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const typeNumber = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('手机号'), text);

async function askForCode() {
  fireEvent.press(screen.getByRole('button', {name: '获取验证码'}));
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  send.mockResolvedValue({code: 1000, message: ''});
  jest.spyOn(PublicApi, 'getMemberMobileRegisterCountryList').mockResolvedValue({
    code: 1000,
    message: '',
    data: [{name: '中国大陆', code: '+86', phoneLength: 11}, HONG_KONG],
  });
});

test.each([
  ['138 0013-8000', '13800138000'],
  ['+86 13800138000', '13800138000'],
  ['8613800138000', '13800138000'],
  ['0086 138 0013 8000', '13800138000'],
  ['138001380001', '13800138000'],
])('%s is taken as %s', (text, digits) => expect(digitsOf(text, NO_NUMBER)).toBe(digits));

test('the next code can be asked for a minute after one was sent', async () => {
  render(<PhoneForm isEncrypted />);
  typeNumber('13800138000');
  await askForCode();
  expect(send).toHaveBeenCalledWith({countryCode: '+86', phone: encryptedByAES('13800138000')});
  expect(screen.getByText('59s')).toBeOnTheScreen();
  await settle(50_000);
  expect(screen.getByText('09s')).toBeOnTheScreen();
  await settle(9000);
  expect(screen.getByText('00s')).toBeOnTheScreen();
  await settle(1000);
  expect(screen.getByRole('button', {name: '获取验证码'})).toBeOnTheScreen();
});

test('a refused code starts no pause', async () => {
  send.mockResolvedValue({code: 1001, message: '发送过于频繁'});
  render(<PhoneForm />);
  typeNumber('13800138000');
  await askForCode();
  await askForCode();
  expect(send).toHaveBeenCalledTimes(2);
});

test('a chosen country sets the code and the length; a number too short for it is told and goes nowhere', async () => {
  render(<PhoneForm />);
  await settle();
  fireEvent.press(screen.getByRole('button', {name: '+86 选择国家/地区'}));
  await settle(1000);
  fireEvent.press(screen.getByRole('radio', {name: /中国香港/}));
  await settle(1000);
  typeNumber('5123456');
  await askForCode();
  expect(onPhoneFault).toHaveBeenCalledWith('请输入8位手机号码');
  expect(send).not.toHaveBeenCalled();
  typeNumber('512345678');
  await askForCode();
  expect(send).toHaveBeenCalledWith({countryCode: '+852', phone: '51234567'});
});
