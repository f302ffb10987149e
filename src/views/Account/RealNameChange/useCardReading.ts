import {useState} from 'react';
import {PublicApi} from '@/api';
import type {RealNameRecord} from '@/api/types/member';
import {Toast} from '@/components/kit';
import type {UploadEntry} from '@/components/UploadImage';
import {usePageNavigation} from '@/services/navigation';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';

const photosOf = (address: string | undefined): UploadEntry[] =>
  address ? [{uri: address, status: 'done'}] : [];
const addressOf = ([photo]: UploadEntry[]) => (photo?.status === 'done' ? photo.uri : undefined);

async function read(photos: {frontUrl: string; backUrl: string}, isAwaited: () => boolean) {
  const reply = await PublicApi.postMemberMobileSecurityUploadIdCard(photos);
  if (reply.code !== CODE_SUCCESS && isAwaited())
    Toast.show(reply.message || formatMessage({id: 'common.saveRefused'}));
  return reply;
}

/** The photos of both sides of a card, and what the gateway reads from them as soon as they are there. */
export function useCardReading(known: RealNameRecord | undefined) {
  const {isFocused} = usePageNavigation();
  const [front, setFront] = useState(() => photosOf(known?.frontUrl));
  const [back, setBack] = useState(() => photosOf(known?.backUrl));
  const [frontUrl, backUrl] = [front, back].map(addressOf);
  const isKnown = known && frontUrl === known.frontUrl && backUrl === known.backUrl;
  const isNew = Boolean(frontUrl && backUrl) && !isKnown;
  const reading = useLoaded(
    () => (isNew ? read({frontUrl: frontUrl!, backUrl: backUrl!}, isFocused) : undefined),
    [frontUrl, backUrl, isNew, isFocused],
  );

  const fresh = isNew && reading.data ? {...reading.data, frontUrl: frontUrl!, backUrl: backUrl!} : undefined;
  const record: RealNameRecord | undefined = isKnown ? known : fresh;
  return {
    front: {photos: front, onChange: setFront},
    back: {photos: back, onChange: setBack},
    record,
    isReading: isNew && reading.phase === 'loading',
    /** Offered after a failure. */
    readAgain: isNew && reading.phase === 'failed' ? reading.reload : undefined,
  };
}
