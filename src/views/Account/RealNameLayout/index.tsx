import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import {Cell, CellItem} from '@/components/Cell';
import {Icons} from '@/components/kit';
import {Loaded} from '@/components/Loaded';
import {type Theme, useStyles} from '@/components/theme';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {RealNamePage} from '../RealNamePage';

/** Who the member is, as his identity card has told. */
export default function RealNameLayout() {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const record = useLoaded(() => PublicApi.getMemberMobileSecurityGetUserInfo(), []);
  const missing = formatMessage({id: 'common.shangchuanhouzidonghuoqu'});
  const open = () => navigation.navigate('RealNameChange', {data: record.data ?? undefined, preview: true});

  return (
    <RealNamePage
      head={
        <View style={styles.head}>
          <View style={styles.shield}>
            <Icons type="feather" name="shield" size={56} color="#FFFFFF" />
          </View>
          {Boolean(record.data?.name) && (
            <Text style={styles.passed}>{formatMessage({id: 'common.ninyitongguoshimingrenzheng'})}</Text>
          )}
        </View>
      }
    >
      <Cell>
        <CellItem
          clickable
          hasArrow
          title={formatMessage({id: 'common.renzhengxinxi'})}
          customTitleStyle={styles.title}
          onPress={open}
        />
        <CellItem title={formatMessage({id: 'common.xingming'})} value={record.data?.name || missing} />
        <CellItem title={formatMessage({id: 'common.zhengjianhao'})} value={record.data?.cardNo || missing} />
      </Cell>
      {record.phase === 'failed' && (
        <Loaded isSection of={record}>
          {() => null}
        </Loaded>
      )}
      <Text style={styles.note}>{formatMessage({id: 'common.genjuhaiguanyaoqiuhai'})}</Text>
    </RealNamePage>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    head: {alignItems: 'center', gap: margins['margin-s'], paddingVertical: paddings['padding-m']},
    shield: {
      width: 112,
      height: 112,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 56,
      backgroundColor: 'rgba(255, 255, 255, 0.18)',
    },
    passed: {fontSize: 14, lineHeight: 20, color: '#FFFFFF'},
    title: {fontWeight: 'bold'},
    note: {paddingHorizontal: paddings['padding-xs'], fontSize: 12, lineHeight: 18, color: '#91959B'},
  });
