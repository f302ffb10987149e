import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {AppButton} from '@/components/AppButton';
import {AsCard} from '@/components/AsCard';
import {Badge} from '@/components/Badge';
import {FrameText} from '@/components/FrameText';
import {Page} from '@/components/Page';
import {Progress} from '@/components/Progress';
import {science, type Theme, useStyles} from '@/components/theme';
import {addMoney} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId, withColon} from '@/services/text';
import type {Analysis as Given, JourneyCount} from '../routes';

type Texts = Record<
  'title' | 'all' | 'allSent' | 'allReceived' | 'applied' | 'sent' | 'unsent' | 'received',
  TextId
>;

const GOES_BACK: Texts = {
  title: 'shop.num.retreatStatistics',
  all: 'shop.num.retreatAll',
  allSent: 'shop.num.retreatSendAll',
  allReceived: 'shop.num.retreatReceiptAll',
  applied: 'shop.num.retreat',
  sent: 'shop.service.retreatIng',
  unsent: 'shop.service.retreated',
  received: 'shop.receipt.retreatIng',
};
const COMES: Texts = {
  title: 'shop.num.statistics',
  all: 'shop.num.replaceAll',
  allSent: 'shop.num.replaceSendAll',
  allReceived: 'shop.num.replaceReceiptAll',
  applied: 'shop.num.replace',
  sent: 'shop.num.replaceed',
  unsent: 'shop.service.replaceing',
  received: 'shop.service.replaceed',
};

type Props = {route: {name: 'RefundAnalysis' | 'ExchangeAnalysis'; params: Given}};

/** How far the goods of an application have travelled: on their way back, or those that come in their place. */
export default function Analysis({route}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {data = [], deliveryData = [], type = 'refund', roleType = 'sender'} = route.params;
  const comes = route.name === 'ExchangeAnalysis';
  const isExchange = comes || type !== 'refund';
  const texts = comes
    ? COMES
    : isExchange
      ? {...GOES_BACK, all: COMES.all, applied: COMES.applied}
      : GOES_BACK;
  const appliedCount = ({replaceCount = 0, returnCount = 0}: JourneyCount) =>
    isExchange ? replaceCount : returnCount;

  const totals: [TextId, number][] = [
    [texts.all, addMoney(...data.map(appliedCount))],
    [texts.allSent, addMoney(...data.map(({deliveryCount}) => deliveryCount))],
    [texts.allReceived, addMoney(...data.map(({receiveCount}) => receiveCount))],
  ];
  const labelled = (label: TextId, count?: number) => withColon(formatMessage({id: label})) + (count ?? 0);

  return (
    <Page
      title={formatMessage({id: texts.title})}
      extraText={
        deliveryData.length > 0 && (
          <AppButton
            type="pure"
            size="small"
            onPress={() => navigation.navigate('RefundDeliveryDetails', {data: deliveryData, type, roleType})}
          >
            {formatMessage({id: 'shop.other.detail'})}
          </AppButton>
        )
      }
    >
      <ScrollView contentContainerStyle={styles.cards}>
        <View style={styles.totals}>
          {totals.map(([label, total]) => (
            <View key={label} accessible style={styles.total}>
              <Text style={styles.sum}>{total}</Text>
              <Text style={styles.caption}>{formatMessage({id: label})}</Text>
            </View>
          ))}
        </View>
        {data.map((line, position) => {
          const applied = appliedCount(line);
          return (
            <AsCard
              // biome-ignore lint/suspicious/noArrayIndexKey: the same goods may stand in two lines.
              key={position}
              title={line.productName}
              footLeft={<Text style={styles.count}>{labelled(texts.received, line.receiveCount)}</Text>}
              footRight={
                <Text style={styles.count}>{labelled('shop.num.difference', line.differenceCount)}</Text>
              }
            >
              <View style={styles.journey}>
                <Progress
                  type="circle"
                  width={88}
                  strokeWidth={6}
                  trailColor={science.colors.border}
                  percent={applied ? (line.deliveryCount / applied) * 100 : 0}
                  customRenderText={
                    <View style={styles.ring}>
                      <Text allowFontScaling={false} style={styles.ringLabel}>
                        {formatMessage({id: texts.applied})}
                      </Text>
                      <FrameText style={styles.ringCount}>{applied}</FrameText>
                    </View>
                  }
                />
                <View style={styles.legend}>
                  <Badge color={science.colors.primary} text={labelled(texts.sent, line.deliveryCount)} />
                  <Badge color="gray" text={labelled(texts.unsent, line.unDeliveryCount)} />
                </View>
              </View>
            </AsCard>
          );
        })}
      </ScrollView>
    </Page>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    totals: {
      flexDirection: 'row',
      paddingVertical: paddings['padding-m'],
      borderRadius: 8,
      backgroundColor: fonts.black2,
    },
    total: {flex: 1, alignItems: 'center', gap: margins['margin-xxs'], paddingHorizontal: 4},
    sum: {fontSize: 20, fontWeight: '600', color: '#FFFFFF'},
    caption: {fontSize: 12, textAlign: 'center', color: '#FFFFFF'},
    journey: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-l']},
    ring: {alignItems: 'center'},
    ringLabel: {maxWidth: 60, fontSize: 10, textAlign: 'center', color: fonts.black3},
    ringCount: {fontSize: 16, fontWeight: '600', color: fonts.black1},
    legend: {flex: 1, gap: margins['margin-s']},
    count: {fontSize: 12, color: fonts.black2},
  });
