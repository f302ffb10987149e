import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {FrameText} from '@/components/FrameText';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {RequestContent} from '../../quotes/RequestContent';
import type {RfqParams} from '../routes';

/** The request has been written: what comes next, and the request as the gateway has stored it. */
export default function EditRfqSubmitSuccess({route}: PageProps<RfqParams, 'EditRfqSubmitSuccess'>) {
  const {id} = route.params;
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const request = useLoaded(() => PublicApi.getTransactionMobileInquiryListDetails({id}), [id], {
    refreshOnReturn: true,
  });
  // Nobody hears of it before it is submitted. Back from there, it is on its way.
  const {interiorState = NEW} = request.data ?? {};
  const isNew = interiorState === NEW;
  const ways = [
    ['workbench.gengduoxunjia', () => navigation.navigate('SoleSourcingIndex')],
    ['workbench.fanhuishouye', () => navigation.popTo('BottomNavigation', {screen: 'Home'})],
  ] as const;
  return (
    <Page backgroundColor={science.colors.primary}>
      <ScrollView>
        <View style={styles.band}>
          <View style={styles.outcome}>
            <Icons name="checkcircle" size={24} color="#FFFFFF" />
            <FrameText accessibilityLiveRegion="polite" style={styles.title}>
              {formatMessage({id: isNew ? 'shop.save.success' : 'workbench.tijiaochenggong'})}
            </FrameText>
          </View>
          <Text style={styles.note}>
            {formatMessage({id: isNew ? 'workbench.inquirySaved' : 'workbench.xunjiayitijiao'})}
          </Text>
          <View style={styles.buttons}>
            {isNew && (
              <Tappable
                onPress={() => navigation.navigate('AddRfqDetail', {id})}
                style={[styles.button, styles.next]}
              >
                <FrameText style={[styles.label, styles.nextLabel]}>
                  {formatMessage({id: 'workbench.tijiaoshenhe'})}
                </FrameText>
              </Tappable>
            )}
            {ways.map(([label, open]) => (
              <Tappable key={label} onPress={open} style={styles.button}>
                <FrameText style={styles.label}>{formatMessage({id: label})}</FrameText>
              </Tappable>
            ))}
          </View>
        </View>
        <View style={styles.cards}>
          <Loaded isSection of={request}>
            {loaded => <RequestContent request={loaded} />}
          </Loaded>
        </View>
      </ScrollView>
    </Page>
  );
}

/** The state of a request that was never submitted. */
const NEW = 1;

/** The cards reach so far into the band. */
const OVERLAP = 26;

const createStyles = ({colors, margins, paddings}: Theme) =>
  StyleSheet.create({
    band: {
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingHorizontal: paddings['padding-m'],
      paddingBottom: paddings['padding-l'] + OVERLAP,
      backgroundColor: colors.primary,
    },
    outcome: {flexDirection: 'row', alignItems: 'center', gap: margins['margin-xs']},
    title: {fontSize: 18, lineHeight: 26, fontWeight: '500', color: '#FFFFFF'},
    note: {fontSize: 12, lineHeight: 18, textAlign: 'center', color: '#FFFFFF', opacity: 0.8},
    buttons: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      gap: margins['margin-s'],
      marginTop: margins['margin-s'],
    },
    button: {
      minWidth: 96,
      minHeight: 36,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: paddings['padding-m'],
      borderWidth: 1,
      borderRadius: 18,
      borderColor: '#FFFFFF',
    },
    label: {fontSize: 14, color: '#FFFFFF'},
    next: {backgroundColor: '#FFFFFF'},
    nextLabel: {color: colors.primary},
    cards: {
      gap: margins['margin-xs'],
      marginTop: -OVERLAP,
      paddingHorizontal: paddings['padding-xs'],
      paddingBottom: paddings['padding-xl'],
    },
  });
