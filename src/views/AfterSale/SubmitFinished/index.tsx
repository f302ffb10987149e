import {StyleSheet, Text, TextInput, View} from 'react-native';
import {AsPageHeader} from '@/components/AsPageHeader';
import {BottomBar} from '@/components/BottomBar';
import {Rating, Toast} from '@/components/kit';
import {SectionCard} from '@/components/SectionCard';
import {science, type Theme, useStyles} from '@/components/theme';
import {AFTER_SALE_KINDS, useApplication} from '@/services/afterSale';
import type {Refreshing} from '@/services/route';
import {formatMessage, type TextId} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useUnsent} from '@/services/useUnsent';
import {kindOfPage} from '../kindOfPage';

/** What each number of stars says. */
const LEVELS: TextId[] = [
  'shop.evaluate.veryDifference',
  'shop.evaluate.difference',
  'shop.evaluate.generally',
  'shop.evaluate.good',
  'shop.evaluate.veryGood',
];

type Props = {
  route: {
    name: 'RefundSubmitFinished' | 'ExchangeSubmitFinished' | 'RepairSubmitFinished';
    params: Refreshing & {returnId?: number; replaceId?: number; repairId?: number};
  };
};

/** The end of an after-sale: the buyer agrees that all is done, and says how it went. */
export default function SubmitFinished({route}: Props) {
  const styles = useStyles(createStyles);
  const kind = kindOfPage(route.name);
  const {idName, complete} = AFTER_SALE_KINDS[kind];
  const id = route.params[idName];
  const application = useApplication(kind, id);
  const [level, setLevel] = useUnsent(5, {name: 'level'});
  const [content, setContent] = useUnsent('');

  const [submit, isSending] = useSave(
    () => {
      // Only what the gateway knows can be completed.
      if (application.phase === 'failed') application.reload();
      if (!id || !application.data) return;
      if (!content) return void Toast.show(formatMessage({id: 'shop.evaluate.ple'}));
      return complete(id, {level, content});
    },
    {
      success: formatMessage({id: 'shop.sub.success'}),
      tell: () => route.params.onRefresh?.(),
      next: 'back',
      after: 1,
    },
  );

  return (
    <View style={styles.page}>
      <AsPageHeader title={formatMessage({id: 'shop.receiptWait.sure'})}>
        <SectionCard title={formatMessage({id: 'shop.sales.satisfaction'})}>
          <View style={styles.rating}>
            <Text style={styles.level}>{formatMessage({id: LEVELS[level - 1]})}</Text>
            <Rating value={level - 1} onChange={star => setLevel(star + 1)} size={32} />
          </View>
        </SectionCard>
        <SectionCard title={formatMessage({id: 'shop.sales.evaluation'})}>
          <TextInput
            multiline
            accessibilityLabel={formatMessage({id: 'shop.sales.evaluation'})}
            placeholder={formatMessage({id: 'shop.evaluate.click'})}
            placeholderTextColor={science.fonts.black4}
            value={content}
            onChangeText={setContent}
            style={styles.comment}
          />
        </SectionCard>
      </AsPageHeader>
      <BottomBar
        buttons={[{label: formatMessage({id: 'shop.sub.evaluation'}), loading: isSending, onPress: submit}]}
      />
    </View>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    page: {flex: 1},
    rating: {alignItems: 'center', gap: margins['margin-xs']},
    level: {fontSize: 14, color: fonts.black3},
    comment: {height: 185, fontSize: 14, textAlignVertical: 'top', color: fonts.black1},
  });
