import {observer} from 'mobx-react-lite';
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Header} from '@/components/Header';
import {PullRefreshScroll} from '@/components/kit';
import {LoadingOverlay} from '@/components/LoadingOverlay';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {usePull} from '@/services/usePull';
import {EntryCard} from './EntryCard';
import {MINE_TINT, MineHeader} from './MineHeader';
import {ServiceCard} from './ServiceCard';
import {useCounts} from './useCounts';

/** The member's own corner: who he is, what he has, and the way to all of it. */
export default observer(function Mine() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {counts, reload} = useCounts();
  const pull = usePull(reload);
  // Opened above the tabs it needs a way back.
  const hasBack = (navigation.getState()?.type as string) !== 'tab';

  return (
    <View style={styles.page}>
      {hasBack && <Header statusBar style={styles.head} containerStyle={styles.head} />}
      <PullRefreshScroll {...pull} contentContainerStyle={styles.content}>
        <View style={styles.top}>
          <MineHeader hasBack={hasBack} />
          <View style={styles.counts}>
            {counts.map(({title, opens, number}) => (
              <Tappable key={opens} onPress={() => navigation.navigate(opens)} style={styles.count}>
                <Text style={styles.number}>{number}</Text>
                <Text numberOfLines={2} style={styles.title}>
                  {formatMessage({id: title})}
                </Text>
              </Tappable>
            ))}
          </View>
        </View>
        <OrderCard />
        <ServiceCard />
        <ToolCard />
      </PullRefreshScroll>
      <LoadingOverlay />
    </View>
  );
});

const OrderCard = memo(function OrderCard() {
  const {navigate} = usePageNavigation();
  return (
    <EntryCard
      title="mine.word.myOrder"
      link={{text: 'mine.word.all', open: () => navigate('MycommodityList')}}
      entries={[
        {
          text: 'mine.word.awitPayment',
          icon: 'payment',
          open: () => navigate('MycommodityList', {Index: 4}),
        },
        {
          text: 'mine.word.awitReceipt',
          icon: 'receipt',
          open: () => navigate('MycommodityList', {Index: 6}),
        },
        {text: 'mine.word.awitEvaluation', icon: 'evaluation', open: () => navigate('EvaluatingManage')},
        {text: 'mine.word.returnAftersale', icon: 'aftersale', open: () => navigate('RefundRecords')},
      ]}
    />
  );
});

const ToolCard = memo(function ToolCard() {
  const {navigate, push} = usePageNavigation();
  return (
    <EntryCard
      title="mine.word.commonTool"
      entries={[
        {text: 'mine.word.myEvaluation', icon: 'comments', open: () => navigate('EvaluatingManage')},
        {text: 'mine.word.myCollect', icon: 'collection', open: () => navigate('Collection')},
        {text: 'mine.word.shippingSddress', icon: 'address', open: () => navigate('AddressList')},
        {
          text: 'mine.word.invoice',
          icon: 'invoice',
          open: () => navigate('InvoiceList', {istype: 'mine'}),
        },
        {text: 'mine.word.purchasedList', icon: 'often', open: () => navigate('OftenBuyList')},
        {text: 'mine.word.accountSecurity', icon: 'security', open: () => navigate('AccountSafe')},
        // The choice of the first start may still lie beneath the tabs; going back to it would close them.
        {text: 'mine.word.mallSettings', icon: 'mall', open: () => push('ShopAndSite')},
        {text: 'mine.word.commonProblem', icon: 'help', open: () => navigate('HelpCenter')},
      ]}
    />
  );
});

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    content: {gap: margins['margin-xs'], paddingBottom: paddings['padding-xs']},
    head: {backgroundColor: MINE_TINT},
    top: {backgroundColor: colors.card},
    counts: {flexDirection: 'row', paddingBottom: paddings['padding-s']},
    count: {flex: 1, minHeight: 56, alignItems: 'center', gap: 2, padding: 2},
    number: {fontSize: 20, lineHeight: 26, fontWeight: '600', color: fonts.black1},
    title: {fontSize: 12, lineHeight: 16, textAlign: 'center', color: fonts.black2},
  });
