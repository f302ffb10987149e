import {Dialog} from '@/components/Dialog';
import {Toast} from '@/components/kit';
import {outside} from '@/platform/outside';
import {pictures} from '@/platform/pictures';
import type {PickedPicture} from '@/platform/types';
import {formatMessage} from '@/services/text';

/** A photo from the camera; nothing when the user went back or keeps the camera closed to this app. */
export async function takePhoto(): Promise<PickedPicture[]> {
  const photos = await pictures.take();
  if (!('refused' in photos)) return photos;
  const advice = formatMessage({id: 'components.upload.allowCamera'});
  if (photos.canAskAgain) {
    Toast.show(advice);
  } else {
    // The phone does not ask a second time: only its settings help.
    Dialog.info({content: advice, onOk: () => void outside.openSettings()});
  }
  return [];
}
