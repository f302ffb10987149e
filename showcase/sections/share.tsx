import {useState} from 'react';
import {GroupInvitePopup} from '@/components/GroupInvitation';
import {Button, Text, View} from '@/components/kit';
import {ShareButton, ShareView} from '@/components/ShareButton';
import {ShareCodePopup} from '@/components/ShareCodePopup';
import {rootStore, StoreProvider} from '@/stores';
import type {RootStore} from '@/stores/rootStore';
import {Example} from '../Example';
import {Opened} from '../Opened';
import {picture} from '../picture';

export const title = '分享';

const goods = {id: 12, name: '北欧风实木餐椅（两把装）', imgList: [picture('#E7A13C')]};
const member = {userStore: {userInfo: {memberId: 7, name: '小林'}}} as RootStore;

export default function Share() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <StoreProvider store={member}>
      <Example name="页头的分享图标：商品、网页、未登录">
        <View style={{gap: 24}}>
          <ShareButton commodityInfo={goods} shareChannelList={['wechat', 'wechat_moments', 'qq']} />
          <ShareButton type="url" shareInfo={{title: '新闻', webpageUrl: 'https://example.com'}} />
          <StoreProvider store={rootStore}>
            <ShareButton commodityInfo={goods} />
          </StoreProvider>
        </View>
      </Example>
      <Example name="页内" flush>
        <ShareView commodityInfo={goods} shareChannelList={['wechat', 'wechat_moments', 'qq']} />
      </Example>
      <Example name="邀请好友参团">
        <Opened name="还差 2 人">
          {(visible, close) => (
            <GroupInvitePopup
              visible={visible}
              onClose={close}
              team={{leftNum: 2, endTime: Date.now() + 3_600_000}}
              shareInfo={{title: '一起拼团', webpageUrl: 'https://example.com'}}
            />
          )}
        </Opened>
      </Example>
      <Example name="收到的分享">
        <Button
          onPress={() => {
            setIsOpen(true);
            ShareCodePopup.show({
              title: '小林给你分享了',
              img: picture('#E7A13C'),
              content: goods.name,
              onOk: () => setIsOpen(false),
            });
          }}
        >
          打开
        </Button>
        <Text>{isOpen ? '已打开' : ''}</Text>
      </Example>
    </StoreProvider>
  );
}
