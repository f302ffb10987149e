import AsyncStorage from '@react-native-async-storage/async-storage';
import * as Notifications from 'expo-notifications';
import {push} from './push';

jest.mock('expo-notifications', () => ({
  AndroidImportance: {DEFAULT: 3},
  setNotificationHandler: jest.fn(),
  setNotificationChannelAsync: jest.fn(async () => null),
  getPermissionsAsync: jest.fn(async () => ({granted: false})),
  requestPermissionsAsync: jest.fn(async () => ({granted: false})),
  getDevicePushTokenAsync: jest.fn(async () => {
    throw new Error('offline');
  }),
  addPushTokenListener: jest.fn(),
}));

test('an id that comes after a failed try is told, and used from then on', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const told = jest.fn();
  push.onConnection(told);
  push.start();
  expect(await push.registrationId()).toBeNull();

  const [[arrive]] = jest.mocked(Notifications.addPushTokenListener).mock.calls;
  arrive({type: 'android', data: 'phone-1'});
  arrive({type: 'android', data: 'phone-1'});
  expect(await push.registrationId()).toBe('phone-1');
  expect(told.mock.calls).toEqual([[{connectEnable: false}], [{connectEnable: true}]]);
});

test('who has refused messages is not asked at the next start', async () => {
  const ask = jest.mocked(Notifications.requestPermissionsAsync).mockClear();
  await AsyncStorage.clear();
  for (const _start of ['first', 'next']) {
    await jest.isolateModulesAsync(async () => {
      require('./push').push.start();
      await new Promise(resolve => setTimeout(resolve, 10));
    });
    expect(ask).toHaveBeenCalledTimes(1);
  }
});
