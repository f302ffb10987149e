import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {PublicApi} from '@/api';
import {CentredCard} from '@/components/CentredCard';
import {PagedList} from '@/components/PagedList';
import {type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {type GroupTeam, GroupTeamItem} from './GroupTeamItem';

type Props = {
  visible: boolean;
  commodityId: number;
  /** How many there are. */
  count: number;
  onClose: () => void;
  onJoin: (team: GroupTeam) => void;
};

const ROW = 52;

/** All teams that look for buyers of the goods. */
export function GroupTeamListPopup({visible, commodityId, count, onClose, onJoin}: Props) {
  const styles = useStyles(createStyles);
  const {height} = useWindowDimensions();
  return (
    <CentredCard visible={visible} onClose={onClose}>
      <Text accessibilityRole="header" style={styles.title}>
        {formatMessage({id: 'stocksSourcing.zhengzaipintuan'})}
      </Text>
      <View style={{height: Math.min((count + 1) * ROW, height / 2)}}>
        <PagedList
          ask={current =>
            PublicApi.postMarketingMobileActivityOrderGroupPurchaseList({
              productId: commodityId,
              current,
              pageSize: 10,
            })
          }
          question={[commodityId]}
          row={team => <GroupTeamItem team={team} onJoin={onJoin} />}
        />
      </View>
    </CentredCard>
  );
}

const createStyles = ({fonts, margins}: Theme) =>
  StyleSheet.create({
    title: {
      marginBottom: margins['margin-xs'],
      fontSize: 16,
      fontWeight: '600',
      textAlign: 'center',
      color: fonts.black1,
    },
  });
