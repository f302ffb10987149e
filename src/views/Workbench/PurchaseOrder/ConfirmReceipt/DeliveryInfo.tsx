import {StyleSheet, Text} from 'react-native';
import type {OrderDeliveryBatch} from '@/api/types/order';
import {InfoList} from '@/components/InfoList';
import {Icons} from '@/components/kit';
import {Popup} from '@/components/Popup';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {timeText} from '../../document';

type Props = {
  /** Without one the panel is closed. */
  batch: OrderDeliveryBatch | undefined;
  onClose: () => void;
};

/** How a batch was sent and taken in, with the ways to its documents. */
export function DeliveryInfo({batch, onClose}: Props) {
  const navigation = usePageNavigation();
  const {id, logisticsNo, storageNo} = batch ?? {};
  const leave = (open: () => void) => () => {
    onClose();
    open();
  };
  return (
    <Popup
      useModal
      visible={Boolean(batch)}
      title={formatMessage({id: 'workbench.fahuoxinxi'})}
      onClose={onClose}
    >
      <InfoList
        dataSource={[
          {label: 'workbench.fahuoxinxi', isTitle: true},
          {label: 'workbench.fahuodanhao', extra: batch?.deliveryNo},
          {label: 'workbench.fahuoshijian', extra: timeText(batch?.deliveryTime)},
          {
            label: 'workbench.wuliudanhao',
            extra: logisticsNo && (
              <DocumentLink
                number={logisticsNo}
                onPress={leave(() => navigation.navigate('LogisticsListDetail', {code: logisticsNo}))}
              />
            ),
          },
          {label: 'workbench.wuliugongsi', extra: batch?.logisticsCompanyName},
        ]}
      />
      <InfoList
        dataSource={[
          {label: 'workbench.rukuxinxi', isTitle: true},
          {
            label: 'workbench.rukudanhao',
            extra: id && storageNo && (
              <DocumentLink
                number={storageNo}
                onPress={leave(() => navigation.navigate('InvoicesDetail', {param: {id, storageNo}}))}
              />
            ),
          },
          {label: 'workbench.rukushijian', extra: timeText(batch?.storageTime)},
        ]}
      />
    </Popup>
  );
}

function DocumentLink({number, onPress}: {number: string; onPress: () => void}) {
  const styles = useStyles(createStyles);
  return (
    <Tappable accessibilityRole="link" hitSlop={12} onPress={onPress} style={styles.link}>
      <Text style={styles.number}>{number}</Text>
      <Icons name="right" size={14} color={science.fonts.black4} />
    </Tappable>
  );
}

const createStyles = ({colors, margins}: Theme) =>
  StyleSheet.create({
    link: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xxs']},
    number: {fontSize: 14, color: colors.primary},
  });
