import {useRef} from 'react';
import {PublicApi} from '@/api';
import {Toast} from '@/components/kit';
import {pictures} from '@/platform/pictures';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {addressesOf, type UploadItem, withAnswers} from './uploadItem';

type Owner = {
  fileList: UploadItem[];
  setFileList: (list: UploadItem[]) => void;
  /** Where the gateway takes them. */
  path?: string;
  onChange?: (addresses: string[]) => void;
};

/** The gateway would store an empty file like any other: nobody would miss the picture until it is looked at. */
async function withoutEmpty(items: UploadItem[]): Promise<UploadItem[]> {
  const empty = await Promise.all(items.map(({uri}) => pictures.isEmpty(uri).catch(() => true)));
  if (empty.includes(true)) Toast.show(formatMessage({id: 'components.upload.empty'}));
  return items.filter((_, position) => !empty[position]);
}

/** The pictures as they are sent. One that can't be drawn anew stays here. */
async function redrawn(items: UploadItem[]): Promise<UploadItem[]> {
  const ready: UploadItem[] = [];
  // One after another: a large photo takes a good part of the phone's memory.
  for (const item of items) {
    const uri = await pictures.redraw(item.uri, item.fileName).catch(console.warn);
    if (uri) ready.push({...item, uri});
  }
  return ready;
}

/**
 * Sends pictures and keeps the owner's list up to date meanwhile. What else happens to the list until the answer
 * comes stays as it is: other uploads, and pictures that the user removes.
 */
export function useSendPictures(owner: Owner) {
  const latest = useRef(owner);
  latest.current = owner;
  // Pictures that the owner has listed. Some owners never list any and only want to be told.
  const listed = useRef(new Set<string>());
  for (const {_id} of owner.fileList) listed.current.add(_id);

  /** `place` puts the items into the owner's list, which may have changed while the user was in the album. */
  async function send(items: UploadItem[], place: (list: UploadItem[]) => UploadItem[]) {
    const {path = '/support/file/upload/batch'} = latest.current;
    latest.current.setFileList(place(latest.current.fileList));
    const whole = await redrawn(await withoutEmpty(items));
    // The request layer tells the user why an upload failed.
    const reply = whole.length ? await PublicApi.uploadFile(path, whole).catch(() => undefined) : undefined;
    const isAccepted = reply?.code === CODE_SUCCESS;
    const stored = withAnswers(whole, (isAccepted && reply.data) || []);
    const answered = items.map<UploadItem>(
      item => stored.find(({_id}) => _id === item._id) ?? {...item, status: 'error'},
    );

    const {fileList, setFileList, onChange} = latest.current;
    const known = new Set(fileList.map(({_id}) => _id));
    const next = [
      ...fileList.map(item => answered.find(({_id}) => _id === item._id) ?? item),
      ...answered.filter(({_id}) => !known.has(_id) && !listed.current.has(_id)),
    ];
    setFileList(next);
    if (isAccepted) onChange?.(addressesOf(next));
  }

  /** For a picture that failed. */
  function sendAgain(item: UploadItem) {
    const again: UploadItem = {...item, status: 'ready'};
    return send([again], list => list.map(other => (other._id === item._id ? again : other)));
  }
  return {send, sendAgain};
}
