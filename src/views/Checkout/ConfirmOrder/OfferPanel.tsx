import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {Loaded} from '@/components/Loaded';
import {Popup} from '@/components/Popup';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import type {LoadedAnswer} from '@/services/useLoaded';

type Props<Offer> = {
  visible: boolean;
  title: string;
  offered: LoadedAnswer<Offer[]>;
  /** Said when there is nothing to choose from. */
  none: string;
  onClose: () => void;
  onConfirm: () => void;
  children: (offers: Offer[]) => ReactNode;
};

/** What can take something off the price, to be ticked. Ticks count from the button on. */
export function OfferPanel<Offer>(props: Props<Offer>) {
  const {visible, title, offered, none, onClose, onConfirm, children} = props;
  const styles = useStyles(createStyles);
  return (
    <Popup
      visible={visible}
      title={title}
      onClose={onClose}
      footer={
        <BottomBar
          buttons={[{label: formatMessage({id: 'confirmOrder.comfirm-tips'}), onPress: onConfirm}]}
        />
      }
    >
      <View style={styles.list}>
        <Loaded isSection of={offered} empty={none}>
          {children}
        </Loaded>
      </View>
    </Popup>
  );
}

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    list: {
      flexGrow: 1,
      minHeight: 320,
      gap: margins['margin-xs'],
      padding: paddings['padding-xs'],
      backgroundColor: colors.border,
    },
  });
