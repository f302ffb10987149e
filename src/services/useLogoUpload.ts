import {useRef, useState} from 'react';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {CODE_SUCCESS} from '@/services/request';
import {useStores} from '@/stores';

type UploadStep = {status: string; uri?: string};

/** Follows the upload of a new picture and then makes it the user's own. */
export function useLogoUpload() {
  const {userStore} = useStores();
  const [isUploading, setIsUploading] = useState(false);
  /** Whose picture is on its way. */
  const owner = useRef<string>(undefined);

  async function keep(logo: string) {
    const isHis = () => userStore.accountKey === owner.current;
    if (!isHis()) return;
    const {code, message} = await PublicApi.postMemberMobileBusinessLogoAdd({logo});
    if (code !== CODE_SUCCESS) Toast.show(message);
    else if (userStore.userInfo && isHis()) await userStore.setUserInfo({...userStore.userInfo, logo});
  }

  async function onUploadChange([picture]: UploadStep[]) {
    if (picture?.status === 'ready') owner.current = userStore.accountKey;
    setIsUploading(picture !== undefined && picture.status !== 'error');
    if (picture?.status !== 'done' || !picture.uri) return;
    try {
      await keep(picture.uri);
    } catch (error) {
      // The request layer has told the user; the old picture stays.
      console.warn(error);
    } finally {
      setIsUploading(false);
    }
  }

  return {isUploading, onUploadChange};
}
