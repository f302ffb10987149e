import {type ComponentProps, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {CouponButton, CouponCard, CouponPopup} from '@/components/Coupon';
import {Toast} from '@/components/kit';
import {Example} from '../Example';
import {picture} from '../picture';

export const title = 'Coupons';

const coupons = [0, 1, 2, 3].map(status => ({
  id: status,
  status,
  name: ['新人专享满减券', '全场通用券，家居日用、厨房用品都可以用', '店铺券', '老客回馈'][status],
  denomination: [20, 100, 5, 1888][status],
  useConditionMoney: [199, 999, 50, 19999][status],
  belongType: (status % 2) + 1,
  effectiveTimeEnd: '2026-12-31',
  invalidDay: status === 1 ? 7 : undefined,
  logo: picture('#E7DED8'),
  willOver: status === 0,
  validTimeStart: '2026-01-01',
  validTimeEnd: '2026-12-31',
  code: 'Y20260101',
  useConditionDesc: '不可与其他优惠同时使用',
}));

const received = coupons.map(({id, name, denomination, useConditionMoney, belongType}) => ({
  id,
  name,
  denomination,
  useConditionMoney,
  belongType,
  expiredDay: 3 * id,
}));

const BUTTONS: (ComponentProps<typeof CouponButton> & {label: string})[] = [
  {label: '去使用'},
  {label: '领取', type: 'danger'},
  {label: '使用', type: 'danger', size: 'small', round: true, plain: true},
  {label: '领取中', type: 'danger', loading: true},
  {label: '已领完', type: 'danger', disabled: true},
];

export default function CouponExamples() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Example name="Small, in a strip" flush>
        <CouponCard.List dataSource={coupons} size="small" direction="horizontal" />
      </Example>
      <Example name="Middle" flush>
        <View style={styles.ground}>
          <CouponCard.List dataSource={coupons} size="middle" />
        </View>
      </Example>
      <Example name="Wide" flush>
        <View style={styles.ground}>
          <CouponCard.List dataSource={coupons} onClick={({name}) => Toast.show(name)} />
        </View>
      </Example>
      <Example name="Buttons">
        <View style={styles.buttons}>
          {BUTTONS.map(({label, ...look}) => (
            <CouponButton key={label} {...look}>
              {label}
            </CouponButton>
          ))}
        </View>
      </Example>
      <Example name="Red packet">
        <Text accessibilityRole="button" onPress={() => setIsOpen(true)}>
          Open
        </Text>
        <CouponPopup
          visible={isOpen}
          onClose={() => setIsOpen(false)}
          data={received}
          title="恭喜获得新人礼包"
        />
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  ground: {padding: 8, backgroundColor: '#F4F5F7'},
  buttons: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
});
