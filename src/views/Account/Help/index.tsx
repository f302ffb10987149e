import {ScrollView, StyleSheet, Text, TextInput, View} from 'react-native';
import {useStatusBarHeight} from '@/components/Header';
import {type IconName, Icons} from '@/components/kit';
import {MainButton} from '@/components/MainButton';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useCustomerService} from '@/services/useCustomerService';

const SERVICES = Array.from({length: 8}, (_, index) => index);
const PROBLEMS = SERVICES.slice(0, 5);
const PICTURE: IconName = 'customerservice';

/** A help page of fixed content, which no page opens yet. */
export default function Help() {
  const styles = useStyles(createStyles);
  const {statusBarHeight} = useStatusBarHeight();
  const {routerToCustomerService} = useCustomerService();
  const searchText = formatMessage({id: 'other.common.ple_search'});
  return (
    <View style={styles.page}>
      <View style={[styles.search, {paddingTop: statusBarHeight}]}>
        <Icons name="search1" size={20} />
        <TextInput accessibilityLabel={searchText} placeholder={searchText} style={styles.input} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.block}>
          <Text style={styles.title}>{formatMessage({id: 'other.common.service'})}</Text>
          <View style={styles.services}>
            {SERVICES.map(number => (
              <View key={number} style={styles.service}>
                <Icons name={PICTURE} size={40} color={styles.picture.color} />
                <Text style={styles.serviceName}>{formatMessage({id: 'other.th_sh'})}</Text>
              </View>
            ))}
          </View>
        </View>
        <View style={styles.block}>
          <Text style={styles.title}>{formatMessage({id: 'other.common.problem'})}</Text>
          {PROBLEMS.map(number => (
            <View key={number} style={styles.problem}>
              <Text style={styles.question}>{formatMessage({id: 'other.member.login?'})}</Text>
              <Icons name={PICTURE} size={20} />
            </View>
          ))}
        </View>
      </ScrollView>
      <View style={styles.foot}>
        <MainButton onPress={routerToCustomerService}>
          {formatMessage({id: 'other.online.service'})}
        </MainButton>
      </View>
    </View>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.field},
    search: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-m'],
      backgroundColor: colors.card,
    },
    input: {
      flex: 1,
      minWidth: 0,
      minHeight: 48,
      fontSize: 14,
      color: fonts.black1,
    },
    content: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    block: {...card, padding: paddings['padding-s']},
    title: {fontSize: 14, fontWeight: 'bold', color: fonts.black1},
    services: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      rowGap: margins['margin-m'],
      marginTop: margins['margin-m'],
    },
    service: {width: '25%', alignItems: 'center', gap: margins['margin-xs'], paddingHorizontal: 2},
    picture: {color: colors.primary},
    serviceName: {alignSelf: 'stretch', fontSize: 12, textAlign: 'center', color: fonts.black2},
    problem: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 48,
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
    },
    question: {flex: 1, fontSize: 14, color: fonts.black1},
    foot: {padding: paddings['padding-xs'], paddingTop: 0},
  });
