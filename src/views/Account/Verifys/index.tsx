import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Cell, CellItem} from '@/components/Cell';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {science, type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import type {AccountParams} from '../routes';
import {knownSecurityRecord} from '../securityRecord';

/** Whoever changes something proves first who he is, in a way that he chooses here. */
export default function Verifys({route}: PageProps<AccountParams, 'Verifys'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const record = useLoaded(knownSecurityRecord, []);
  const {type} = route.params;

  return (
    <Page isWhite title={formatMessage({id: 'formInfo.yzm.identity'})}>
      <Loaded of={record}>
        {({phone, email}) => {
          const ways = [
            {name: 'phone', icon: 'smartphone', value: phone, caption: 'formInfo.yzm.phone'},
            {name: 'email', icon: 'mail', value: email, caption: 'formInfo.yzm.email'},
            {
              name: 'paycode',
              icon: 'credit-card',
              value: formatMessage({id: 'formInfo.yzm.Pay'}),
              caption: 'formInfo.yzm.passwordPay',
            },
          ] as const;
          return (
            <ScrollView contentContainerStyle={styles.content}>
              <Text style={styles.reason}>{formatMessage({id: 'formInfo.yzm.reason'})}</Text>
              <Text accessibilityRole="header" style={styles.need}>
                {formatMessage({id: 'formInfo.yzm.need'})}
              </Text>
              <Text style={styles.reason}>{formatMessage({id: 'formInfo.yzm.sel'})}</Text>
              <Cell>
                {ways.map(
                  ({name, icon, value, caption}) =>
                    Boolean(value) && (
                      <CellItem
                        key={name}
                        clickable
                        hasArrow
                        customIcon={
                          <View style={styles.icon}>
                            <Icons type="feather" name={icon} size={20} color={science.colors.primary} />
                          </View>
                        }
                        title={
                          <View>
                            <Text style={styles.way}>{value}</Text>
                            <Text style={styles.caption}>{formatMessage({id: caption})}</Text>
                          </View>
                        }
                        onPress={() => navigation.navigate('capture', {type, verify: {name, value: value!}})}
                      />
                    ),
                )}
              </Cell>
            </ScrollView>
          );
        }}
      </Loaded>
    </Page>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    content: {padding: paddings['padding-m']},
    reason: {fontSize: 14, lineHeight: 20, color: fonts.black3},
    need: {
      marginTop: margins['margin-xxs'],
      marginBottom: margins['margin-l'],
      fontSize: 24,
      lineHeight: 34,
      fontWeight: 'bold',
      color: fonts.black1,
    },
    icon: {
      width: 40,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 20,
      backgroundColor: colors.primary_d,
    },
    way: {fontSize: 16, lineHeight: 22, color: fonts.black1},
    caption: {fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
