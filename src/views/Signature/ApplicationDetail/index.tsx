import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {SignatureApplication} from '@/api/types/signature';
import {BottomBar} from '@/components/BottomBar';
import {Cell, CellItem} from '@/components/Cell';
import {designColors, PullRefreshScroll, Tag} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {Page} from '@/components/Page';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {useCertification} from '@/services/useCertification';
import {useLoaded} from '@/services/useLoaded';
import {usePull} from '@/services/usePull';
import {useStores} from '@/stores';
import {AUTH_TYPES, MEMBER_TYPES, STATES, VERIFY_TYPES} from '../codes';

const textOf = (id: TextId | undefined) => id && formatMessage({id});

type Block = {title: TextId; rows: [label: TextId, value: string | undefined][]};

const blocksOf = (application: SignatureApplication): Block[] => [
  {
    title: 'electronicSignature.info.legal_person',
    rows: [
      ['electronicSignature.name._', application.legalRepName],
      ['electronicSignature.credentials.type', textOf('electronicSignature.Certification.ID_card')],
      ['electronicSignature.credentials.num', application.legalRepIdNo],
    ],
  },
  {
    title: 'electronicSignature.info.unit',
    rows: [
      ['electronicSignature.unit.name', application.orgName],
      ['electronicSignature.code.Unified_social_credit', application.orgCode],
      ['electronicSignature.Certification.way', textOf(AUTH_TYPES[application.authType])],
      ['electronicSignature.Authorize.book', textOf(VERIFY_TYPES[application.verifyType])],
    ],
  },
];

/** The application on record. Another one can be started at any time. */
export default function ApplicationDetail() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const user = useStores().userStore.userInfo;
  const {applyAgain, isBusy} = useCertification();
  const application = useLoaded(() => PublicApi.getOrderMobileSignatureAuthGet(), [], {
    refreshOnReturn: true,
  });
  return (
    <Page
      backgroundColor={designColors.DESIGN_BLUE}
      title={formatMessage({id: 'electronicSignature.Electronic_signature.detail'})}
    >
      <PullRefreshScroll {...usePull(application.reload)}>
        <View style={styles.band} />
        <View style={styles.cards}>
          <Loaded of={application}>
            {record => (
              <>
                <SectionCard bodyStyle={styles.result}>
                  {STATES[record.state] && <Tag type="blue">{textOf(STATES[record.state])}</Tag>}
                  <Text style={styles.name}>{user?.name}</Text>
                  <Text style={styles.kind}>{user && textOf(MEMBER_TYPES[user.memberType])}</Text>
                </SectionCard>
                {blocksOf(record).map(({title, rows}) => (
                  <SectionCard key={title} title={formatMessage({id: title})} bodyStyle={styles.rows}>
                    <Cell>
                      {rows.map(([label, value]) => (
                        <CellItem key={label} title={formatMessage({id: label})} value={value} />
                      ))}
                    </Cell>
                  </SectionCard>
                ))}
              </>
            )}
          </Loaded>
        </View>
      </PullRefreshScroll>
      <BottomBar
        buttons={[
          {
            plain: true,
            label: formatMessage({id: 'electronicSignature.schedule.view'}),
            onPress: () => navigation.navigate('Authenticationstatus'),
          },
          {
            label: formatMessage({id: 'electronicSignature.Application.again'}),
            loading: isBusy,
            onPress: applyAgain,
          },
        ]}
      />
    </Page>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    band: {height: 56, marginTop: -1, backgroundColor: designColors.DESIGN_BLUE},
    cards: {
      gap: margins['margin-xs'],
      marginTop: -48,
      paddingHorizontal: paddings['padding-xs'],
      paddingBottom: paddings['padding-m'],
    },
    result: {alignItems: 'center', gap: margins['margin-xs'], paddingVertical: paddings['padding-m']},
    name: {fontSize: 18, lineHeight: 26, fontWeight: 'bold', color: fonts.black1},
    kind: {fontSize: 13, lineHeight: 18, color: fonts.black3},
    rows: {paddingHorizontal: 0, paddingVertical: 0},
  });
