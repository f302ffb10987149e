import {useState} from 'react';
import {View} from 'react-native';
import {AddressCard} from '@/components/AddressCard';
import {DeliveryTimePopup} from '@/components/DeliveryTimePopup';
import {DeliveryTypePopup} from '@/components/DeliveryTypePopup';
import {OptionChips} from '@/components/OptionChips';
import {PayTypePopup} from '@/components/PayTypePopup';
import {Example} from '../Example';
import {Opened} from '../Opened';

export const title = '确认订单';

const address = {
  id: 1,
  receiverName: '林夏',
  phone: '13800138000',
  provinceName: '浙江省',
  cityName: '杭州市',
  districtName: '西湖区',
  address: '文三路478号华星时代广场12层',
  isDefault: 1,
} as const;

const place = {
  id: 5,
  shipperName: '木屿杭州自提点',
  phone: '400-800-4014',
  fullAddress: '杭州市上城区科技路18号',
};
const RANGES = [
  {startTime: '09:00', endTime: '12:00'},
  {startTime: '13:00', endTime: '18:00'},
];
const way = (payType: number, payTypeName: string, payChannel: number, payChannelName: string) => ({
  payType,
  payTypeName,
  payChannel,
  payChannelName,
});
const WAYS = [
  way(1, '线上支付', 2, '微信'),
  way(1, '线上支付', 4, '余额支付'),
  way(2, '线下支付', 5, '线下转账'),
  {...way(10, '积分支付', 10, '平台积分'), payAll: 5680},
];

export default function CheckoutExamples() {
  const [size, setSize] = useState('M');
  return (
    <>
      <Example name="收货地址">
        <View style={{gap: 12}}>
          <AddressCard
            addressInfo={{...address, fullAddress: '浙江省杭州市西湖区文三路478号华星时代广场12层'}}
          />
          <AddressCard addressInfo={null} hasOtherAddress={false} />
        </View>
      </Example>
      <Example name="并排选项">
        <OptionChips
          fromLeft
          label="尺码"
          options={['M', 'L', 'XL'].map(value => ({value, label: value}))}
          value={size}
          onChange={setSize}
        />
      </Example>
      <Example name="弹层">
        {[1, 2, 3, 4].map(deliveryType => (
          <Opened key={deliveryType} name={`配送方式 ${deliveryType}`}>
            {(visible, close) => (
              <DeliveryTypePopup
                showLogisticsLayer={visible}
                fnClose={close}
                logisticsLayer={{logistics: {deliveryType, carriageType: 2}}}
                addressInfo={address}
                freightTotal="12.50"
                SelectItem={{Index: 0, logisticsMessage: place}}
                onSelect={() => {}}
              />
            )}
          </Opened>
        ))}
        {[true, false].map(deliveryTime => (
          <Opened key={String(deliveryTime)} name={deliveryTime ? '送货日期和时间段' : '送货时间'}>
            {(visible, close) => (
              <DeliveryTimePopup
                showTimeLayer={visible}
                fnClose={close}
                newRanTime={{deliveryTime, days: 7, paramList: RANGES}}
                callBlackFn={close}
              />
            )}
          </Opened>
        ))}
        <Opened name="支付方式">
          {(visible, close) => (
            <PayTypePopup payTypeList={WAYS} showPayType={visible} fnClose={close} fnDetermineProps={close} />
          )}
        </Opened>
      </Example>
    </>
  );
}
