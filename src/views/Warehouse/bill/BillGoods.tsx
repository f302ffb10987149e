import {StyleSheet, Text, View} from 'react-native';
import {AsTicket} from '@/components/AsTicket';
import {Nothing} from '@/components/Loaded';
import {SectionCard} from '@/components/SectionCard';
import {Stepper} from '@/components/Stepper';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';

export type ShownLine = {
  billId: number;
  goodName: string;
  productName: string;
  purchaseCount?: number;
  count: number;
  /** Missing where the gateway doesn't tell it. */
  amount?: number | string;
};

type Props = {
  title?: string;
  lines: ShownLine[];
  /** Lets the counts be changed here, too. */
  onCount?: (billId: number, count: number) => void;
};

/** The goods of a warehouse bill, and what of the order each of them stands for. */
export function BillGoods({title, lines, onCount}: Props) {
  const styles = useStyles(createStyles);
  return (
    <SectionCard title={title} bodyStyle={styles.lines}>
      {lines.length === 0 && <Nothing />}
      {lines.map(({billId, goodName, productName, purchaseCount, count, amount}) => (
        <AsTicket key={billId} customStyle={styles.line}>
          <Name label="stockSellStorage.huopinmingcheng" isMain>
            {goodName}
          </Name>
          <Name label="stockSellStorage.shangpinmingcheng">{productName}</Name>
          <View style={styles.figures}>
            <Figure label="stockSellStorage.danjushuliang">{onCount ? '' : String(count ?? 0)}</Figure>
            {onCount ? (
              <Stepper value={count} min={1} max={purchaseCount} onCount={next => onCount(billId, next)} />
            ) : (
              amount !== undefined && (
                <Figure label="stockSellStorage.jine">{`${formatMessage({id: 'common.unit$'})}${amount}`}</Figure>
              )
            )}
          </View>
        </AsTicket>
      ))}
    </SectionCard>
  );
}

function Name({label, isMain, children}: {label: TextId; isMain?: boolean; children: string}) {
  const styles = useStyles(createStyles);
  return (
    <View>
      <Text style={styles.label}>{formatMessage({id: label})}</Text>
      <Text numberOfLines={2} style={[styles.name, isMain && styles.main]}>
        {children}
      </Text>
    </View>
  );
}

function Figure({label, children}: {label: TextId; children: string}) {
  const styles = useStyles(createStyles);
  return (
    <Text style={styles.label}>
      {`${formatMessage({id: label})}  `}
      <Text style={styles.figure}>{children}</Text>
    </Text>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    lines: {gap: margins['margin-xs']},
    line: {gap: margins['margin-xs'], paddingVertical: paddings['padding-s']},
    label: {fontSize: 12, lineHeight: 18, color: fonts.black3},
    name: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    main: {fontWeight: '600'},
    figures: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    figure: {fontSize: 14, fontWeight: '600', color: fonts.black1},
  });
