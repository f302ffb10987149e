import {observer} from 'mobx-react-lite';
import {StyleSheet, Text} from 'react-native';
import {Loaded} from '@/components/Loaded';
import {ApplyComponent, EquityCenter, isMember, useStanding} from '@/components/Membership';
import {Page} from '@/components/Page';
import {Tappable} from '@/components/Tappable';
import {type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import type {ShopParams} from '../routes';
import {useVisitedShop} from '../visitedShop';

/** Membership of one shop: for a member what he has there, for everybody else the way to become one. */
export default observer(function ShopApply({route}: PageProps<ShopParams, 'ShopApply'>) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const {templateStore} = useStores();
  const {id, shopInfo} = route.params;
  const visited = useVisitedShop()?.data;
  const shop = visited ?? (id || !shopInfo?.memberId ? templateStore.shopInfo : shopInfo);
  const standing = useStanding(shop ?? {});
  const upper = shop && {upperMemberId: shop.memberId, upperRoleId: shop.roleId};
  return (
    <Page
      title={formatMessage({id: 'shopView.about.applyShop.title'})}
      extraText={
        upper &&
        isMember(standing.data) && (
          <Tappable
            accessibilityRole="link"
            hitSlop={12}
            onPress={() => navigation.navigate('ActiveRecord', {...upper, isShop: true})}
          >
            <Text style={styles.records}>{formatMessage({id: 'shopView.about.applyShop.text'})}</Text>
          </Tappable>
        )
      }
    >
      <Loaded of={standing}>
        {condition =>
          isMember(condition) ? (
            <EquityCenter {...upper} isShop />
          ) : (
            shop && <ApplyComponent shopInfo={shop} applyState={condition} />
          )
        }
      </Loaded>
    </Page>
  );
});

const createStyles = ({fonts}: Theme) =>
  StyleSheet.create({
    records: {fontSize: 14, color: fonts.black1},
  });
