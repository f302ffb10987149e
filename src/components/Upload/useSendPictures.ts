import {useRef} from 'react';
import {PublicApi} from '@/api';
import {CODE_SUCCESS} from '@/services/request';
import {type UploadItem, withAnswers} from './uploadItem';

type Owner = {
  fileList: UploadItem[];
  setFileList: (list: UploadItem[]) => void;
  actions?: string;
  onChange?: (addresses: string[]) => void;
};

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

  /** `list` is the owner's next list, with the new items in it. */
  return async function send(items: UploadItem[], list: UploadItem[]) {
    const {actions = '/support/file/upload/batch'} = latest.current;
    latest.current.setFileList(list);
    // The request layer tells the user why an upload failed.
    const reply = await PublicApi.uploadFile(actions, items).catch(() => undefined);
    const isAccepted = reply?.code === CODE_SUCCESS;
    const answered = withAnswers(items, (isAccepted && reply.data) || []);

    const {fileList, setFileList, onChange} = latest.current;
    const known = new Set(fileList.map(({_id}) => _id));
    const next = [
      ...fileList.map(item => answered.find(({_id}) => _id === item._id) ?? item),
      ...answered.filter(({_id}) => !known.has(_id) && !listed.current.has(_id)),
    ];
    setFileList(next);
    if (isAccepted) onChange?.(next.filter(({status}) => status === 'done').map(({uri}) => uri));
  };
}
