import {StyleSheet, Text} from 'react-native';
import {Icons} from '@/components/kit';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage, joinTexts} from '@/services/text';
import {PartCard} from '../PartCard';
import {SentGoods} from '../SentGoods';
import {SamplePage} from './SamplePage';

const TEXTS = 'workbench.purchaseOrder.common.waitComfirmCollectOrderDetail.tab.1';

/** How the goods of an order were sent and taken in, as a sample. */
export default function ReceiptsIssuedDetail() {
  const styles = useStyles(createStyles);
  return (
    <SamplePage
      title={formatMessage({id: 'workbench.shipping'})}
      extraText={formatMessage({id: 'workbench.statistics'})}
    >
      <PartCard
        title={joinTexts(formatMessage({id: `${TEXTS}.titleTextStyle`}), 1)}
        state={{color: 'green', text: formatMessage({id: 'workbench.receiptConfirmed'})}}
        foot={
          <>
            <Icons name="bells" size={16} color={science.fonts.black2} />
            <Text style={styles.shipping}>{formatMessage({id: `${TEXTS}.button.1`})}</Text>
            <Icons name="right" size={14} color={science.fonts.black4} />
          </>
        }
      >
        <SentGoods
          name={formatMessage({id: 'workbench.purchaseOrder.common.editOrder.productTitle'})}
          counts={[
            ['workbench.caigoushuliang：', 100],
            [`${TEXTS}.productSkuText.2`, 100],
            [`${TEXTS}.productSkuText.3`, 0],
            [`${TEXTS}.productSkuText.4`, 100],
          ]}
        />
      </PartCard>
    </SamplePage>
  );
}

const createStyles = ({fonts}: Theme) =>
  StyleSheet.create({shipping: {flex: 1, fontSize: 14, color: fonts.black1}});
