import {observer} from 'mobx-react-lite';
import {useEffect, useRef, useState} from 'react';
import {PublicApi} from '@/api';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {channelLayout} from '@/stores/shopTypes';
import {ChannelChoice} from './ChannelChoice';
import {DARK_MARK} from './looks';
import {MarkButton} from './MarkButton';
import {MemberMallHeader} from './MemberMallHeader';

/** The head of a channel's home: a member of several channels changes between them here. */
export const ChannelMallHeader = observer(function ChannelMallHeader() {
  const {userStore, templateStore} = useStores();
  const navigation = usePageNavigation();
  const [isChoosing, setIsChoosing] = useState(false);
  const {memberId, memberName} = userStore.currentMemberSuperChannel ?? {};
  const shopInfo = memberId === undefined ? undefined : templateStore.channelInfo;
  const type = channelLayout(userStore.shopAndSite?.shopType);

  // Each member has channels of his own. Nobody's are asked for once, which opens the login, but not after a logout.
  const buyer = userStore.userInfo?.memberId;
  const hasAsked = useRef(false);
  useEffect(() => {
    if (!buyer && hasAsked.current) return;
    hasAsked.current = true;
    userStore.findCurrMemberSuperiorChannel();
  }, [userStore, buyer]);

  const canSwitch = buyer !== undefined && userStore.memberSuperiorChannelList.length > 1;

  function enterChosen() {
    setIsChoosing(false);
    navigation.navigate('BottomNavigation');
  }

  return (
    <>
      <MemberMallHeader
        // Another channel starts without the categories of the last one.
        key={memberId}
        name={memberName}
        onName={() => navigation.navigate('ShopAbout', {shopInfo, type})}
        onSwitch={canSwitch ? () => setIsChoosing(true) : undefined}
        switchLabel={formatMessage({id: 'components.channelActionSheet.modalTitleText'})}
        onSearch={() => navigation.navigate('ShopSearch', {shopId: memberId, type})}
        home={formatMessage({id: 'search.title.home'})}
        owner={shopInfo}
        askCategories={PublicApi.getTemplateMobileCategoryMobileChannelMemberCategory}
        onCategory={({id: categoryId, name: categoryName}) =>
          navigation.navigate('CommodityList', {id: memberId, categoryId, categoryName})
        }
        onMenu={() => navigation.navigate('Classify')}
      >
        <MarkButton
          label={formatMessage({id: 'router.wode'})}
          mark="person"
          color={DARK_MARK}
          onPress={() => navigation.navigate('Mine')}
        />
      </MemberMallHeader>
      <ChannelChoice visible={isChoosing} onClose={() => setIsChoosing(false)} onConfirm={enterChosen} />
    </>
  );
});
