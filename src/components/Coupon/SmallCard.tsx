import {Text, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Tappable} from '@/components/Tappable';
import {useStyles} from '@/components/theme';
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
        <FrameText numberOfLines={1} style={styles.owner}>
          {ownerOf(data)}
        </FrameText>
      </View>
      <View style={styles.perforation}>
        <View style={styles.dashes} />
      </View>
      {button ? (
        <Tappable onPress={onPress} style={styles.ticketButton} fade={0.6}>
          <FrameText style={styles.ticketButtonText}>{formatMessage({id: button})}</FrameText>
        </Tappable>
      ) : (
        <View style={styles.ticketButton} />
      )}
    </View>
  );
}
