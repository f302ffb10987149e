import {StyleSheet, Text, View} from 'react-native';
import {Popup} from '@/components/Popup';
import {type Theme, useStyles} from '@/components/theme';
import type {OrderLine} from '@/services/order/lines';
import {formatMessage} from '@/services/text';
import {OrderGoods} from './OrderGoods';
import {piecesText} from './piecesText';

type Props = {visible: boolean; lines: OrderLine[]; onClose: () => void};

/** All goods of a vendor that are delivered alike. */
export function CommodityListPopup({visible, lines, onClose}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Popup visible={visible} title={formatMessage({id: 'confirmOrder.commodity-list'})} onClose={onClose}>
      <View style={styles.list}>
        <Text style={styles.count}>{piecesText(lines)}</Text>
        {lines.map(line => (
          <OrderGoods key={line.skuId} line={line} pictureSize={96} />
        ))}
      </View>
    </Popup>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    list: {minHeight: 300, gap: margins['margin-m'], padding: paddings['padding-m']},
    count: {fontSize: 13, color: fonts.black2},
  });
