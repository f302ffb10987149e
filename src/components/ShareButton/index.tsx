/*
 * Puts a share icon on the page and holds whether the share sheet is open. A press opens the sheet
 * for a logged-in user and goes to the login page otherwise.
 */
import {useState} from 'react';
import {Icons} from '@/components/kit';
import {science} from '@/components/theme';
import {dispatch} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useStores} from '@/stores';
import {ShareView, type ShareViewProps} from './ShareView';

export {type ShareInfo, ShareView, type ShareViewProps} from './ShareView';
export type {CommodityInfo} from './shareCommodity';
export type {ShareChannel} from './targets';

/** The share icon of a page's header. Sharing takes a login. */
export function ShareButton(props: Omit<ShareViewProps, 'haveIcon' | 'visible' | 'setVisible'>) {
  // The login is read at the press, not while rendering, so the check sees the current value
  // although this component is no observer.
  const {userStore} = useStores();
  // ShareView gets the setter too, so it can close itself.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Icons
        name="sharealt"
        size={24}
        color={science.fonts.black1}
        accessibilityLabel={formatMessage({id: 'common.fenxiangzhi'})}
        onPress={() => (userStore.userInfo ? setIsOpen(true) : dispatch('Login'))}
      />
      <ShareView {...props} haveIcon visible={isOpen} setVisible={setIsOpen} />
    </>
  );
}

export default ShareButton;
