import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, useWindowDimensions} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {MembershipBanner, useApplyForMembership, useStanding} from '@/components/Membership';
import {Page} from '@/components/Page';
import {PreviewImage} from '@/components/PreviewImage';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {LAYOUT_TYPE} from '@/stores/shopTypes';
import type {ShopParams} from '../routes';
import {applyCaption} from './caption';

/** About the height of the header and the bar at the foot. */
const FRAME = 180;

/** What a shop or a channel promises its members, and the button to become one. */
export default observer(function ShopMemberApply({route}: PageProps<ShopParams, 'ShopMemberApply'>) {
  const styles = useStyles(createStyles);
  const {height} = useWindowDimensions();
  const {userInfo} = useStores().userStore;
  const {shopInfo, type} = route.params;
  const standing = useStanding(shopInfo ?? {});
  const apply = useApplyForMembership(shopInfo ?? {}, standing.data, 'page');
  const isForAgents = type === LAYOUT_TYPE.channel;

  function press() {
    // Until the standing is known, nobody knows whether this is a first application.
    if (userInfo && standing.phase === 'failed') standing.reload();
    else apply();
  }

  return (
    <Page
      title={formatMessage({
        id: isForAgents ? 'shopView.about.apply.title.1' : 'shopView.about.apply.title.2',
      })}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {shopInfo?.promotionPic ? (
          <PreviewImage
            source={shopInfo.promotionPic}
            width="100%"
            height={height - FRAME}
            resizeMode="contain"
          />
        ) : (
          <MembershipBanner />
        )}
      </ScrollView>
      <BottomBar
        buttons={[
          {
            label: applyCaption(standing.data?.status, isForAgents),
            loading: Boolean(userInfo) && standing.phase === 'loading',
            onPress: press,
          },
        ]}
      />
    </Page>
  );
});

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    content: {flexGrow: 1, padding: paddings['padding-xs']},
  });
