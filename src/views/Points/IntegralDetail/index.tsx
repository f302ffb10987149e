import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import type {PointsRecord} from '@/api/types/member';
import {Header} from '@/components/Header';
import {ListTabs} from '@/components/ListTabs';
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
    <View style={styles.page}>
      <Header
        statusBar
        title={formatMessage({id: 'shop.integral.Detail'})}
        extraText={
          <HeaderPill
            label={formatMessage({id: 'shop.tabs.integral'})}
            onPress={() => navigation.navigate('IntegralMall', {hasBack: true})}
          />
        }
      />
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
    </View>
  );
}

const recordRow = (record: PointsRecord) => (
  <PointsRecordRow record={record} isPlain={String(record.score).startsWith('-')} />
);

const createStyles = ({colors, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    list: {padding: paddings['padding-xs'], paddingBottom: 0},
  });
