import type {ImageSourcePropType} from 'react-native';
import type {TextId} from '@/services/text';
import moments from './icons/moments.png';
import qq from './icons/qq.png';
import wechat from './icons/wechat.png';

export type ShareChannel = 'wechat' | 'wechat_moments' | 'qq';

type Target = {
  icon: ImageSourcePropType;
  label: TextId;
  /** What the button under the copied text says. */
  action: TextId;
  /** Address scheme of the app in which the text is pasted. */
  app: string;
  /** Said when the phone lacks that app. */
  missing: TextId;
  /** Where WeChat puts a web page; QQ takes none. */
  scene?: 0 | 1;
};

export const TARGETS: Record<ShareChannel, Target> = {
  wechat: {
    icon: wechat,
    label: 'components.shareButton.button.wechat',
    action: 'components.shareButton.wechat',
    app: 'weixin://',
    missing: 'components.shareButton.show.1',
    scene: 0,
  },
  wechat_moments: {
    icon: moments,
    label: 'components.shareButton.button.wechatMoments',
    action: 'components.shareButton.wechatMoments',
    app: 'weixin://',
    missing: 'components.shareButton.show.1',
    scene: 1,
  },
  qq: {
    icon: qq,
    label: 'components.shareButton.button.qq',
    action: 'components.shareButton.qq',
    app: 'mqq://',
    missing: 'components.shareButton.show.2',
  },
};
