import {Text, View} from 'react-native';
import {Tappable} from '@/components/Tappable';
import {FRAME_GROWTH, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';
import createStyles from './styles';
import {ownerOf} from './texts';
import type {FormProps} from './types';

const BUTTONS: Record<number, TextId | undefined> = {
  0: 'components.coupon.button.1',
  1: 'components.coupon.button.2',
};

/** A ticket with its button behind the perforation. */
export function SmallCard({data, customStyle, onPress}: FormProps) {
  const styles = useStyles(createStyles);
  const {denomination, useConditionMoney, status} = data;
  const button = BUTTONS[status ?? -1];
  return (
    <View style={[styles.ticket, customStyle]}>
      <View style={styles.ticketBody}>
        <Text style={styles.sign}>
          {formatMessage({id: 'components.coupon.yuan'})}
          <Text style={styles.amount}>{denomination}</Text>
        </Text>
        <Text numberOfLines={3} style={styles.condition}>
          {formatMessage({id: 'components.coupon.useConditionMoney.1', data: useConditionMoney})}
        </Text>
        <Text numberOfLines={1} maxFontSizeMultiplier={FRAME_GROWTH} style={styles.owner}>
          {ownerOf(data)}
        </Text>
      </View>
      <View style={styles.perforation}>
        <View style={styles.dashes} />
      </View>
      {button ? (
        <Tappable onPress={onPress} style={styles.ticketButton} fade={0.6}>
          <Text maxFontSizeMultiplier={FRAME_GROWTH} style={styles.ticketButtonText}>
            {formatMessage({id: button})}
          </Text>
        </Tappable>
      ) : (
        <View style={styles.ticketButton} />
      )}
    </View>
  );
}
