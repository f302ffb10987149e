import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {AgreementLine} from '@/components/AgreementLinks/AgreementLine';
import {Toast} from '@/components/kit';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {LogOffPage} from '../LogOffPage';

const CONDITIONS = ([1, 2, 3, 4, 5, 6, 7, 8, 9] as const).map(
  number => `formInfo.logOff.condition.${number}` as const,
);

/** First step to a closed account: what it asks of the account. */
export default function LogOff() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const [isAgreed, setIsAgreed] = useState(true);
  return (
    <LogOffPage
      step={1}
      title={formatMessage({id: 'formInfo.logOff.apply'})}
      buttons={[
        {
          label: formatMessage({id: 'shop.btn.next'}),
          onPress: () =>
            isAgreed
              ? navigation.navigate('LogOffReason')
              : Toast.show(formatMessage({id: 'formInfo.logOff.readFirst'})),
        },
      ]}
    >
      <Text style={styles.notice}>{formatMessage({id: 'formInfo.logOff.farewell'})}</Text>
      {CONDITIONS.map(condition => (
        <Text key={condition} style={styles.condition}>
          {formatMessage({id: condition})}
        </Text>
      ))}
      <View style={styles.agreement}>
        <AgreementLine
          text={formatMessage({id: 'formInfo.logOff.read'})}
          isAgreed={isAgreed}
          onChange={setIsAgreed}
        />
      </View>
    </LogOffPage>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    notice: {marginBottom: margins['margin-xs'], fontSize: 14, lineHeight: 22, color: fonts.black2},
    condition: {
      paddingVertical: paddings['padding-s'],
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
      fontSize: 14,
      lineHeight: 22,
      color: fonts.black1,
    },
    agreement: {marginTop: margins['margin-m']},
  });
