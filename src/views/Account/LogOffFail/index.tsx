import {StyleSheet, Text, View} from 'react-native';
import {ResultPage} from '@/components/ResultPage';
import {type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {AccountParams} from '../routes';

/** What stands in the way of closing the account. */
export default function LogOffFail({route}: PageProps<AccountParams, 'LogOffFail'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  return (
    <ResultPage
      hasFailed
      isMainButton
      title={formatMessage({id: 'formInfo.logOff.failed'})}
      outcome={formatMessage({id: 'formInfo.logOff.unmet'})}
      notes={[formatMessage({id: 'formInfo.logOff.meetFirst'})]}
      button={{
        label: formatMessage({id: 'formInfo.btn.sure'}),
        onPress: () => navigation.popTo('AccountSafe'),
      }}
    >
      <View style={styles.conditions}>
        {route.params.conditions.map(({title, text}) => (
          <View key={title} style={styles.condition}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.text}>{text}</Text>
          </View>
        ))}
      </View>
    </ResultPage>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    conditions: {gap: 1, marginTop: margins['margin-s']},
    condition: {
      gap: 2,
      paddingHorizontal: paddings['padding-m'],
      paddingVertical: paddings['padding-s'],
      backgroundColor: colors.card,
    },
    title: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    text: {fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
