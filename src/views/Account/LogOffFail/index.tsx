import {StyleSheet, Text, View} from 'react-native';
import {ResultPage} from '@/components/ResultPage';
import {type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import type {AccountParams} from '../routes';

/** What stands in the way of closing the account. */
export default function LogOffFail({route}: PageProps<AccountParams, 'LogOffFail'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  return (
    <ResultPage
      hasFailed
      isMainButton
      title="注销失败"
      outcome="系统监测到您的账号不满足以下注销条件"
      notes={['请完成以下条件后注销']}
      button={{label: '确定', onPress: () => navigation.popTo('AccountSafe')}}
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
