import {StyleSheet, Text, View} from 'react-native';
import {AsTicket} from '@/components/AsTicket';
import {Descriptions} from '@/components/Descriptions';
import {Nothing} from '@/components/Loaded';
import {SectionCard} from '@/components/SectionCard';
import {ShuttleLink} from '@/components/ShuttleLink';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {CountedGoods} from '../routes';

type Props = {
  goods: CountedGoods[];
  reason?: string;
  onChange?: (goods: CountedGoods[]) => void;
};

/** The goods of a repair that are chosen, and the way to the others. */
export function RepairGoods({goods, reason, onChange}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const chosen = goods.filter(({checked}) => checked);
  return (
    <SectionCard
      ribbon={Boolean(onChange)}
      title={formatMessage({id: 'shop.maintain.commodity'})}
      extra={
        onChange && (
          <ShuttleLink
            describe={formatMessage({id: 'shop.other.selPle'})}
            onJump={() =>
              navigation.navigate('RepairEditProducts', {
                dataSource: goods,
                onSubmit: ({products}) => onChange(products),
              })
            }
          />
        )
      }
    >
      <View style={styles.tickets}>
        {chosen.map(({orderRecordId, productName, repairCount}) => (
          <AsTicket key={orderRecordId}>
            <Text style={styles.name}>{productName}</Text>
            <Descriptions column={1} labelWidth={66}>
              <Descriptions.Item label={formatMessage({id: 'shop.maintain.num'})}>
                {repairCount}
              </Descriptions.Item>
              <Descriptions.Item label={formatMessage({id: 'shop.maintain.reason'})}>
                {reason}
              </Descriptions.Item>
            </Descriptions>
          </AsTicket>
        ))}
        {!chosen.length && <Nothing />}
      </View>
    </SectionCard>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    tickets: {gap: margins['margin-xs']},
    name: {marginBottom: margins['margin-xxs'], fontSize: 12, lineHeight: 18, color: fonts.black1},
  });
