import {Dialog} from '@/components/Dialog';
import {Toast} from '@/components/kit';
import {outside} from '@/platform/outside';
import {pictures} from '@/platform/pictures';
import type {PickedPicture} from '@/platform/types';
import {formatMessage} from '@/services/text';

const ACCESS = 'components.upload.qingxiandakaiAPP';

/** A photo from the camera; nothing when the user went back or keeps the camera closed to this app. */
export async function takePhoto(): Promise<PickedPicture[]> {
  const photos = await pictures.take();
  if (!('refused' in photos)) return photos;
  if (photos.canAskAgain) {
    Toast.show(formatMessage({id: ACCESS}));
  } else {
    // The phone does not ask a second time: only its settings help.
    Dialog.info({content: formatMessage({id: ACCESS}), onOk: () => void outside.openSettings()});
  }
  return [];
}
