import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {PointsRecord} from '@/api/types/member';
import {Header} from '@/components/Header';
import {TabBar} from '@/components/kit';
import {PagedList} from '@/components/PagedList';
import {POINTS_COLOR} from '@/components/PointsGoodsCard';
import {science, type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {HeaderPill} from '../HeaderPill';
import type {PointsParams} from '../routes';

/** All records, those that brought points, those that cost some; in the order that the gateway numbers them. */
const TABS: TextId[] = [
  'shopView.pointExchange.detail.tabsItemText.1',
  'shopView.pointExchange.detail.tabsItemText.2',
  'shopView.pointExchange.detail.tabsItemText.3',
];

/** How the member's points in one shop came and went. */
export default function ShopPointExchangeDetail({route}: PageProps<PointsParams, 'ShopPointExchangeDetail'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {memberId = '', memberRoleId = ''} = route.params;
  const [type, setType] = useState(0);
  return (
    <View style={styles.page}>
      <Header
        statusBar
        title={formatMessage({id: 'shopView.pointExchange.detail.title'})}
        extraText={
          <HeaderPill
            label={formatMessage({id: 'shopView.pointExchange.detail.detailLinkText'})}
            onPress={navigation.goBack}
          />
        }
      />
      <TabBar
        titles={TABS.map(id => formatMessage({id}))}
        chosen={type}
        onChoose={setType}
        tabBarStyle={styles.tabs}
        tabBarProps={{activeColor: science.fonts.black1, activeLabelStyle: styles.activeTab}}
        indicatorStyle={styles.underline}
      />
      <PagedList<PointsRecord>
        ask={current =>
          PublicApi.getMemberMobileLrcRightShopDetailPage(
            {upperMemberId: memberId, upperRoleId: memberRoleId, current, pageSize: 10, type},
            {showError: false},
          )
        }
        question={[memberId, memberRoleId, type]}
        row={record => <Record record={record} />}
        separator={8}
        contentStyle={styles.rows}
      />
    </View>
  );
}

/** The gateway marks the records whose points do not stand out. */
const PLAIN = 1;

function Record({record: {operation, date, score, type}}: {record: PointsRecord}) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.record}>
      <View style={styles.texts}>
        <Text style={styles.operation}>{operation}</Text>
        <Text style={styles.date}>{date}</Text>
      </View>
      <Text style={[styles.score, type === PLAIN && styles.plain]}>{score}</Text>
    </View>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    tabs: {backgroundColor: colors.background},
    activeTab: {fontWeight: '600'},
    underline: {backgroundColor: POINTS_COLOR},
    rows: {padding: paddings['padding-xs']},
    record: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      padding: paddings['padding-s'],
      borderRadius: 8,
      backgroundColor: colors.background,
    },
    texts: {flex: 1, gap: margins['margin-xs']},
    operation: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    date: {fontSize: 12, color: fonts.black3},
    score: {fontSize: 14, fontWeight: '500', color: POINTS_COLOR},
    plain: {color: fonts.black1},
  });
