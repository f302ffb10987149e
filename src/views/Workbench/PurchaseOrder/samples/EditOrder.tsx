import {StyleSheet, Text, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {GoodsLine} from '@/components/GoodsLine';
import {InfoList} from '@/components/InfoList';
import {Icons} from '@/components/kit';
import {SectionCard} from '@/components/SectionCard';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {DeliveryNote} from '../OrderForm/DeliveryNote';
import {SamplePage} from './SamplePage';

const TEXTS = 'workbench.purchaseOrder.common.editOrder';

const PHONE = '138 0000 0000';
const AMOUNT = '37,000.00';
const TOTAL = '74,000.00';

/** The form that changes an order, as a sample. */
export default function EditOrder() {
  const styles = useStyles(createStyles);
  const amountOf = (amount: string) => `+${formatMessage({id: `${TEXTS}.currency`})}${amount}`;
  return (
    <SamplePage
      title={formatMessage({id: `${TEXTS}.title`})}
      foot={<BottomBar buttons={[{label: formatMessage({id: `${TEXTS}.button`}), onPress: () => {}}]} />}
    >
      <InfoList
        dataSource={[
          {label: `${TEXTS}.basicInfo.1`, isTitle: true},
          {label: `${TEXTS}.basicInfo.2`, extra: formatMessage({id: `${TEXTS}.basicInfo.2.extra`})},
          {label: `${TEXTS}.basicInfo.3`, extra: formatMessage({id: `${TEXTS}.basicInfo.3.extra`})},
        ]}
      />
      <InfoList
        dataSource={[
          {label: `${TEXTS}.activitiesInfo.1`, isTitle: true},
          {label: `${TEXTS}.activitiesInfo.2`, extra: formatMessage({id: `${TEXTS}.activitiesInfo.2.extra`})},
          {label: `${TEXTS}.activitiesInfo.3`, extra: formatMessage({id: `${TEXTS}.activitiesInfo.3.extra`})},
          {label: `${TEXTS}.activitiesInfo.4`, extra: formatMessage({id: `${TEXTS}.activitiesInfo.5.extra`})},
        ]}
      />
      <SectionCard title={formatMessage({id: `${TEXTS}.listCell`})} bodyStyle={styles.body}>
        <GoodsLine
          pictureSize={64}
          name={formatMessage({id: `${TEXTS}.productTitle`})}
          attributes={formatMessage({id: `${TEXTS}.skuInfoItemText`})}
          priceText={<Text style={styles.text}>{formatMessage({id: `${TEXTS}.skuInfoItemPrice`})}</Text>}
          count={
            <View style={styles.stepper}>
              <Icons name="minus" size={14} color={science.fonts.black2} />
              <View style={styles.count} />
              <Icons name="plus" size={14} color={science.fonts.black2} />
            </View>
          }
        />
        <DeliveryNote
          way={formatMessage({id: `${TEXTS}.tagStyle`})}
          description={formatMessage({id: `${TEXTS}.logisiticsTagTextStyle`})}
        />
        <Text style={styles.text}>
          {`${formatMessage({id: `${TEXTS}.addressTextStyle.1`})}  ${PHONE}\n`}
          {formatMessage({id: `${TEXTS}.addressTextStyle.2`})}
        </Text>
      </SectionCard>
      <InfoList
        dataSource={([1, 2, 3, 4] as const).map(row => ({
          label: `${TEXTS}.deliveryInfo.${row}` as const,
          viewStyle: true,
          extra: (
            <View style={styles.choice}>
              <Text style={styles.open}>{formatMessage({id: `${TEXTS}.deliveryInfo.text`})}</Text>
              <Icons name="right" size={14} color={science.fonts.black4} />
            </View>
          ),
        }))}
      />
      <SectionCard bodyStyle={styles.body}>
        {([3, 4] as const).map(row => (
          <View key={row} style={styles.amount}>
            <Text style={styles.text}>{formatMessage({id: `${TEXTS}.addressTextStyle.${row}`})}</Text>
            <Text style={styles.text}>{amountOf(AMOUNT)}</Text>
          </View>
        ))}
        <Text style={styles.total}>
          {formatMessage({id: `${TEXTS}.addressTextStyle.5`})}
          <Text style={styles.sum}>{amountOf(TOTAL)}</Text>
        </Text>
      </SectionCard>
    </SamplePage>
  );
}

const createStyles = ({colors, fonts, margins}: Theme) =>
  StyleSheet.create({
    body: {gap: margins['margin-s']},
    text: {fontSize: 14, lineHeight: 20, color: fonts.black2},
    stepper: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    count: {width: 48, height: 24, borderRadius: 4, backgroundColor: colors.field},
    choice: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    open: {fontSize: 14, color: fonts.black4},
    amount: {flexDirection: 'row', justifyContent: 'space-between'},
    total: {fontSize: 14, textAlign: 'right', color: fonts.black1},
    sum: {fontSize: 18, fontWeight: 'bold', color: colors.promotion},
  });
