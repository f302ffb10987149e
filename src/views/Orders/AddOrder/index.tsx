import picture from '@assets/images/default_img.png';
import {useForm} from 'react-hook-form';
import {Image, StyleSheet, Text, TextInput, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {InputScrollView} from '@/components/kit';
import {Page} from '@/components/Page';
import {PriceText} from '@/components/Price';
import {RowForm} from '@/components/RowForm';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';

type Receipt = {summary: string; time: string; warehouse: string; keeper: string};

const FIELDS: {name: keyof Receipt; label: TextId; hint: TextId}[] = [
  {name: 'summary', label: 'stockSellStorage.danjuzhaiyao', hint: 'order.purchaseReceipt.summary'},
  {name: 'time', label: 'stockSellStorage.danjushijian', hint: 'order.purchaseReceipt.time'},
  {name: 'warehouse', label: 'stockSellStorage.duiyingcangku', hint: 'stockSellStorage.dianjishuru'},
  {name: 'keeper', label: 'stockSellStorage.cangkurenyuan', hint: 'stockSellStorage.dianjishuru'},
];
const SAMPLES = ['129.00', '59.90'];
const MAX_LENGTH = 20;

/** How the receipt of a purchase order is going to look. No page leads here yet, and nothing is sent. */
export default function AddOrder() {
  const styles = useStyles(createStyles);
  const form = useForm<Receipt>({defaultValues: {summary: '', time: '', warehouse: '', keeper: ''}});
  return (
    <Page title={formatMessage({id: 'order.detail.purchaseAdd'})}>
      <InputScrollView>
        <RowForm
          form={form}
          cards={[
            {
              title: formatMessage({id: 'stockSellStorage.jibenxinxi'}),
              rows: FIELDS.map(({name, label, hint}) => ({
                name,
                label: formatMessage({id: label}),
                placeholder: formatMessage({id: hint}),
                maxLength: MAX_LENGTH,
              })),
            },
          ]}
        />
        {SAMPLES.map(price => (
          <View key={price} style={styles.card}>
            <View style={styles.goods}>
              <Image source={picture} style={styles.picture} />
              <View style={styles.texts}>
                <Text style={styles.name}>{formatMessage({id: 'order.purchaseReceipt.sample'})}</Text>
                <View style={styles.price}>
                  <PriceText amount={price} size={16} />
                  <Text style={styles.unit}>{formatMessage({id: 'order.purchaseReceipt.perPiece'})}</Text>
                </View>
              </View>
            </View>
            <TextInput
              accessibilityLabel={formatMessage({id: 'order.purchaseReceipt.count'})}
              placeholder={formatMessage({id: 'order.purchaseReceipt.count'})}
              placeholderTextColor={science.fonts.black4}
              maxLength={MAX_LENGTH}
              style={styles.count}
            />
          </View>
        ))}
      </InputScrollView>
      <BottomBar
        buttons={[{label: formatMessage({id: 'order.purchaseReceipt.submit'}), onPress: () => {}}]}
      />
    </Page>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    card: {
      ...card,
      gap: margins['margin-s'],
      marginHorizontal: margins['margin-xs'],
      marginBottom: margins['margin-xs'],
      padding: paddings['padding-s'],
    },
    goods: {flexDirection: 'row', gap: margins['margin-s']},
    picture: {width: 48, height: 48, borderRadius: 4},
    texts: {flex: 1, justifyContent: 'space-between'},
    name: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    price: {flexDirection: 'row', alignItems: 'baseline'},
    unit: {fontSize: 12, color: fonts.black3},
    count: {
      minHeight: 40,
      paddingHorizontal: paddings['padding-s'],
      borderRadius: 4,
      fontSize: 14,
      color: fonts.black1,
      backgroundColor: colors.field,
    },
  });
