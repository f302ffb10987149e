import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {PublicApi} from '@/api';
import {Root} from '@/components/OverlayHost';
import EAccountTradingRecord from './EAccountTradingRecord';
import TradingRecord from './TradingRecord';

jest.mock('@/services/navigation', () => ({usePageNavigation: () => ({})}));

const none = {code: 1000, message: '', data: {data: [], totalCount: 0}};
const ofAccount = jest
  .spyOn(PublicApi, 'postPayMobileAssetAccountGetAccountTradeRecord')
  .mockResolvedValue(none);
const ofEAccount = jest
  .spyOn(PublicApi, 'getPayMobileEAccountAllInPayGetEAccountTradeRecord')
  .mockResolvedValue(none);

const route = {params: {acccountId: 1, type: 'TRADING'}} as never;
test.each([
  ['day', () => <TradingRecord route={route} />, '全部', ofAccount],
  ['month', EAccountTradingRecord, /^\d+年\d+月$/, ofEAccount],
])('the same %s, chosen again, asks again', async (_, Page, opens, call) => {
  render(
    <Root>
      <Page />
    </Root>,
  );
  await act(async () => {});
  const opener = screen.getByText(opens);
  for (let choice = 0; choice < 2; choice++) {
    fireEvent.press(opener);
    await act(async () => fireEvent.press(screen.getByText('确定')));
  }
  expect(call).toHaveBeenCalledTimes(3);
});
