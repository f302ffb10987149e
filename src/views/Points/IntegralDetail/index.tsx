import {StyleSheet} from 'react-native';
import {PublicApi} from '@/api';
import type {PointsRecord} from '@/api/types/member';
import {ListTabs} from '@/components/ListTabs';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {POINTS_COLOR} from '@/components/PointsGoodsCard';
import {science, type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {HeaderPill} from '../HeaderPill';
import {PointsRecordRow} from '../PointsRecordRow';
import type {PointsParams} from '../routes';

/** All records, those that brought points, those that cost some, as the gateway numbers them. */
const SCOPES: {scope: string; title: TextId}[] = [
  {scope: '1', title: 'shop.title.all'},
  {scope: '2', title: 'shop.integral.get'},
  {scope: '3', title: 'shop.integral.use'},
];

/** How the member's points in one account came and went. */
export default function IntegralDetail({route}: PageProps<PointsParams, 'IntegralDetail'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const validateId = String(route.params.validateId);
  const memberId = String(route.params.memberId);
  return (
    <Page
      title={formatMessage({id: 'shop.integral.Detail'})}
      extraText={
        <HeaderPill
          label={formatMessage({id: 'shopView.pointExchange.detail.detailLinkText'})}
          onPress={() => navigation.navigate('IntegralMall', {hasBack: true})}
        />
      }
    >
      <ListTabs
        color={POINTS_COLOR}
        tabs={SCOPES.map(({scope, title}) => ({
          key: scope,
          title: formatMessage({id: title}),
          list: (
            <PagedList
              ask={current =>
                PublicApi.getMemberMobileLrcRightDetailPage({
                  ...{current: String(current), pageSize: '10'},
                  ...{scope, validateId, memberId},
                })
              }
              question={[validateId, memberId]}
              row={recordRow}
              separator={science.margins['margin-xs']}
              contentStyle={styles.list}
            />
          ),
        }))}
      />
    </Page>
  );
}

const recordRow = (record: PointsRecord) => (
  <PointsRecordRow record={record} isPlain={String(record.score).startsWith('-')} />
);

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    list: {padding: paddings['padding-xs'], paddingBottom: 0},
  });
