import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {LogisticsOrder} from '@/api/types/logistics';
import {AsCard} from '@/components/AsCard';
import {Copy} from '@/components/Copy';
import {FieldRows} from '@/components/InfoList';
import {Nothing} from '@/components/Loaded';
import {Popup} from '@/components/Popup';
import {type Theme, useStyles} from '@/components/theme';
import {RecordLine} from '@/components/Workflow';
import {dateFormat} from '@/services/dates';
import {formatMessage} from '@/services/text';

type Props = {
  order: LogisticsOrder;
  /** A tap tells what was done with the order so far. */
  hasRecords?: boolean;
};

/** What the order is about, its number, and who carries the goods. */
export function OrderCard({order, hasRecords = false}: Props) {
  const styles = useStyles(createStyles);
  const [isOpen, setIsOpen] = useState(false);
  const {digest, logisticsOrderNo, companyId, companyName, logisticsOrderLogList} = order;
  return (
    <>
      <AsCard
        // On the coloured head it would look like a gap in the card's edge.
        ribbon={!hasRecords}
        title={digest}
        hasArrow={hasRecords}
        onPress={hasRecords ? () => setIsOpen(true) : undefined}
      >
        <FieldRows
          rows={[
            [
              'logistics.wld.num',
              logisticsOrderNo && (
                <View style={styles.number}>
                  <Text style={styles.text}>{logisticsOrderNo}</Text>
                  <Copy text={logisticsOrderNo} />
                </View>
              ),
            ],
            ['logistics.wl.fws', companyId !== 0 && companyName],
          ]}
        />
      </AsCard>
      {hasRecords && (
        <Records records={logisticsOrderLogList ?? []} visible={isOpen} onClose={() => setIsOpen(false)} />
      )}
    </>
  );
}

type RecordsProps = {
  records: NonNullable<LogisticsOrder['logisticsOrderLogList']>;
  visible: boolean;
  onClose: () => void;
};

const SUBMITTED = 1;

/** What was done with the order, the last step marked. */
function Records({records, visible, onClose}: RecordsProps) {
  const styles = useStyles(createStyles);
  return (
    <Popup
      useModal
      visible={visible}
      title={formatMessage({id: 'shop.circulation.record'})}
      onClose={onClose}
    >
      <View style={styles.records}>
        {records.map(({type, operateTime, operatorRoleName, remark}, position) => (
          <RecordLine
            // biome-ignore lint/suspicious/noArrayIndexKey: a record is known by its place.
            key={position}
            what={formatMessage({id: type === SUBMITTED ? 'shop.logistics.sub' : 'shop.logistics.sure'})}
            when={operateTime ? dateFormat(operateTime) : ''}
            who={operatorRoleName}
            opinion={remark}
            isNewest={position === records.length - 1}
          />
        ))}
        {!records.length && <Nothing />}
      </View>
    </Popup>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    number: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    text: {flexShrink: 1, fontSize: 14, color: fonts.black1},
    records: {padding: paddings['padding-m']},
  });
