import {StyleSheet, Text, View} from 'react-native';
import {AppButton} from '@/components/AppButton';
import {AsAddressCard} from '@/components/AsAddressCard';
import {AsCard} from '@/components/AsCard';
import {AsProducts, AsProductsItem} from '@/components/AsProducts';
import {AsTicket} from '@/components/AsTicket';
import {Badge} from '@/components/Badge';
import {RecordLine, StepTrack} from '@/components/Workflow';
import {Example} from '../Example';
import {picture} from '../picture';

export const title = 'After-sales';

const kettle = {
  productName: '海岚 双层防烫电热水壶 1.7升/颜色:奶油白',
  skuPic: picture('#D8E7E0'),
  category: '电水壶',
  unit: '件',
  purchasePrice: 129,
  purchaseCount: 3,
};
const POINTS = 7;

export default function AfterSaleExamples() {
  return (
    <>
      <Example name="Goods: with their category, for points, several, none">
        <View style={styles.column}>
          <AsProductsItem size="large" data={kettle} />
          <AsProducts dataSource={[{...kettle, purchasePrice: 1200}]} orderType={POINTS} />
          <AsProducts size="default" dataSource={[kettle, kettle, kettle]} />
          <AsProducts dataSource={[]} />
        </View>
      </Example>
      <Example name="A card in a list, an address, a ticket" flush>
        <View style={styles.column}>
          <AsCard
            hasArrow
            title="海岚 电热水壶等3种商品退货，包装未拆封"
            footLeft={<Badge color="orange" text="待审核退货发货单" />}
            footRight={<AppButton size="small">审核</AppButton>}
            onPress={() => {}}
          >
            <AsAddressCard
              data={{
                name: '云栖退货组',
                phoneNum: '13700137000',
                fullAddress: '浙江省杭州市滨江区江南大道3900号2号仓退货口',
              }}
            />
          </AsCard>
          <AsTicket>
            <Text>{kettle.productName}</Text>
          </AsTicket>
        </View>
      </Example>
      <Example name="How far it has come">
        <StepTrack
          steps={[
            {name: '提交退货申请', role: '采购商', isDone: true},
            {name: '确认退货申请', role: '供应商', isDone: true},
            {name: '退货发货', role: '采购商', isDone: false},
            {name: '确认售后完成', role: '采购商', isDone: false},
          ]}
        />
        <RecordLine what="提交申请单" when="2026-03-08 14:20:00" who="采购商" isNewest={false} />
        <RecordLine
          isNewest
          what="不接受申请"
          when="2026-03-08 19:20:00"
          who="供应商"
          opinion="请补充能看出问题的照片后重新提交"
        />
      </Example>
    </>
  );
}

const styles = StyleSheet.create({column: {gap: 12}});
