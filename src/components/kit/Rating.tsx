import {useState} from 'react';
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';
import {formatMessage} from '@/services/text';
import {ThemeColor} from './colors';
import {Icons} from './Icons';

export type RatingProps = {
  /** The position of the last lit star, from 0; -1 lights none. */
  value?: number;
  /** The score at first, when the page holds none. */
  defaultValue?: number;
  onChange?: (value: number) => void;
  count?: number;
  size?: number;
  betweenSize?: number;
  /** Only shows the score. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
};

/** A row of stars. A score of 4 lights five: it is the position of the last lit star. */
export function Rating(props: RatingProps) {
  const {
    value,
    defaultValue = 1,
    onChange,
    count = 5,
    size = 40,
    betweenSize = 5,
    disabled,
    style,
    itemStyle,
  } = props;
  const [ownScore, setOwnScore] = useState(defaultValue);
  const score = value ?? ownScore;
  const stars = (lit: number) => formatMessage({id: 'kit.rating.stars', count: lit});
  return (
    <View
      accessible={disabled}
      accessibilityRole={disabled ? 'image' : 'radiogroup'}
      accessibilityLabel={disabled ? stars(score + 1) : undefined}
      style={[styles.row, style]}
    >
      {Array.from({length: count}, (_, star) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: a star is its position.
          key={star}
          accessibilityRole="radio"
          accessibilityLabel={stars(star + 1)}
          aria-checked={star === score}
          aria-hidden={disabled}
          disabled={disabled}
          hitSlop={{top: 8, bottom: 8, left: betweenSize / 2, right: betweenSize / 2}}
          onPress={() => {
            setOwnScore(star);
            onChange?.(star);
          }}
          style={[star < count - 1 && {marginRight: betweenSize}, itemStyle]}
        >
          <Icons name="star" size={size} color={star <= score ? ThemeColor.orange[4] : '#ccc'} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({row: {flex: 1, flexDirection: 'row'}});
