import {StyleSheet, Text, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {DetailButton} from '@/components/DetailButton';
import {type Theme, useStyles} from '@/components/theme';
import {numFormat} from '@/services/money';
import {formatMessage} from '@/services/text';

type Props = {
  total: number;
  /** Grey, as the goods can't reach the buyer yet; a press says why. */
  disabled: boolean;
  loading: boolean;
  onSubmit: () => void;
};

/** What the order costs, and the button that sends it. */
export function IntegralOrderFooter({total, disabled, loading, onSubmit}: Props) {
  const styles = useStyles(createStyles);
  return (
    <BottomBar buttons={[]}>
      <View style={styles.row}>
        <Text style={styles.label}>{formatMessage({id: 'shop.integral.total'})}</Text>
        <Text style={styles.total}>{`${numFormat(total)} ${formatMessage({id: 'shop.integral._'})}`}</Text>
        <DetailButton
          type="warning"
          loading={loading}
          onPress={onSubmit}
          customStyle={[styles.button, disabled && styles.unready]}
        >
          {formatMessage({id: 'shop.sub.order'})}
        </DetailButton>
      </View>
    </BottomBar>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: margins['margin-xs'],
    },
    label: {fontSize: 12, color: fonts.black2},
    total: {flexShrink: 1, fontSize: 18, fontWeight: '600', color: '#EA8000'},
    button: {minWidth: 112, minHeight: 44, paddingVertical: 4},
    unready: {borderColor: fonts.black4, backgroundColor: fonts.black4},
  });
