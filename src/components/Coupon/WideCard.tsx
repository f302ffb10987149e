import {type ReactNode, useState} from 'react';
import {Image, Text, View} from 'react-native';
import {FrameText} from '@/components/FrameText';
import {Icons} from '@/components/kit';
import {Tappable} from '@/components/Tappable';
import {science, useStyles} from '@/components/theme';
import {formatMessage, joinTexts} from '@/services/text';
import {CouponButton} from './CouponButton';
import createStyles from './styles';
import {ownerOf, validityOf} from './texts';
import type {FormProps} from './types';

/** A row whose details open below it. */
export function WideCard({data, customStyle, onPress, right}: FormProps & {right?: ReactNode}) {
  const styles = useStyles(createStyles);
  const [isOpen, setIsOpen] = useState(false);
  const {denomination, useConditionMoney, name, status, willOver, newGet} = data;
  return (
    <View style={[styles.card, customStyle]}>
      <View style={styles.wide}>
        <View style={styles.worth}>
          <FrameText style={styles.sign}>
            {formatMessage({id: 'components.coupon.yuan'})}
            <Text style={[styles.amount, {fontSize: fittingSize(denomination)}]}>{denomination}</Text>
          </FrameText>
          <FrameText numberOfLines={3} style={styles.condition}>
            {formatMessage({id: 'components.coupon.useConditionMoney.1', data: useConditionMoney})}
          </FrameText>
        </View>
        <View style={styles.content}>
          <FrameText numberOfLines={1} style={[styles.owner, styles.greenOwner]}>
            {ownerOf(data)}
          </FrameText>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          <Tappable
            aria-expanded={isOpen}
            hitSlop={8}
            onPress={() => setIsOpen(!isOpen)}
            style={styles.opener}
          >
            <Text numberOfLines={2} style={[styles.validity, styles.shrinking]}>
              {validityOf(data)}
            </Text>
            <View style={styles.chevron}>
              <Icons name={isOpen ? 'up' : 'down'} size={8} color={science.fonts.black3} />
            </View>
          </Tappable>
        </View>
        {right === undefined ? <RightPart status={status} onPress={onPress} /> : right}
      </View>
      {willOver && (
        <Text allowFontScaling={false} style={styles.ribbon}>
          {formatMessage({id: 'components.coupon.willOver'})}
        </Text>
      )}
      {newGet && (
        <Text allowFontScaling={false} style={styles.ribbon}>
          {formatMessage({id: 'components.coupon.newGet'})}
        </Text>
      )}
      {isOpen && <Details data={data} />}
    </View>
  );
}

/** The narrow column holds three large digits; more of them are written smaller. */
const fittingSize = (amount: string | number = '') => Math.min(22, 66 / String(amount).length);

function RightPart({status, onPress}: {status?: number; onPress: () => void}) {
  const styles = useStyles(createStyles);
  switch (status) {
    case 0:
    case 1:
      return (
        <CouponButton type="danger" size="small" onPress={onPress}>
          {formatMessage({id: status === 0 ? 'components.coupon.button.1' : 'components.coupon.button.2'})}
        </CouponButton>
      );
    case 2:
      return (
        <Image
          accessible
          accessibilityLabel={formatMessage({id: 'mine.word.message10'})}
          source={require('@assets/images/used.png')}
          style={styles.stamp}
        />
      );
    case 3:
      return (
        <Image
          accessible
          accessibilityLabel={formatMessage({id: 'mine.word.message11'})}
          source={require('@assets/images/expired.png')}
          style={styles.stamp}
        />
      );
    default:
      return null;
  }
}

function Details({data}: Pick<FormProps, 'data'>) {
  const styles = useStyles(createStyles);
  const {validTimeStart = '', validTimeEnd = '', code = '', useConditionDesc = ''} = data;
  const lines = [
    joinTexts(formatMessage({id: 'components.coupon.youxiaoqixian'}), `${validTimeStart}-${validTimeEnd}`),
    joinTexts(formatMessage({id: 'components.coupon.youhuijuanma'}), code),
    joinTexts(formatMessage({id: 'components.coupon.shiyongshuoming'}), useConditionDesc),
  ];
  return (
    <View style={styles.details}>
      {lines.map(line => (
        <Text key={line} style={styles.detail}>
          {line}
        </Text>
      ))}
    </View>
  );
}
