import {StyleSheet} from 'react-native';
import {Cell, CellItem} from '@/components/Cell';
import {PriceText} from '@/components/Price';
import {SectionCard} from '@/components/SectionCard';
import {priceFormat, roundMoney} from '@/services/money';
import {formatMessage} from '@/services/text';
import type {LoadedAnswer} from '@/services/useLoaded';

type Props = {total: number; payments: LoadedAnswer<unknown>};

/** What comes back in all; it can't be told before the payments of the order are known. */
export function RefundTotal({total, payments: {phase, data, reload}}: Props) {
  const isKnown = data !== undefined || phase === 'ready';
  const hasFailed = phase === 'failed' && !isKnown;
  return (
    <SectionCard bodyStyle={styles.body}>
      <Cell>
        <CellItem
          clickable={hasFailed}
          title={formatMessage({id: 'shop.receipt.refundAmountAll'})}
          value={
            isKnown ? (
              <PriceText amount={priceFormat(roundMoney(total)) || '0.00'} />
            ) : (
              formatMessage({id: hasFailed ? 'components.upload.retry' : 'common.zhengzaijiazai'})
            )
          }
          onPress={reload}
        />
      </Cell>
    </SectionCard>
  );
}

const styles = StyleSheet.create({body: {padding: 0}});
