import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import type {PointsRecord} from '@/api/types/member';
import {TabBar} from '@/components/kit';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {POINTS_COLOR} from '@/components/PointsGoodsCard';
import {science, type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {HeaderPill} from '../HeaderPill';
import {PointsRecordRow} from '../PointsRecordRow';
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
    <Page
      title={formatMessage({id: 'shopView.pointExchange.detail.title'})}
      extraText={
        <HeaderPill
          label={formatMessage({id: 'shopView.pointExchange.detail.detailLinkText'})}
          onPress={navigation.goBack}
        />
      }
    >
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
        row={record => <PointsRecordRow record={record} isPlain={record.type === PLAIN} />}
        separator={8}
        contentStyle={styles.rows}
      />
    </Page>
  );
}

/** The gateway marks the records whose points do not stand out. */
const PLAIN = 1;

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    tabs: {backgroundColor: colors.background},
    activeTab: {fontWeight: '600'},
    underline: {backgroundColor: POINTS_COLOR},
    rows: {padding: paddings['padding-xs']},
  });
