import {type ReactNode, useState} from 'react';
import {ActionSheet} from '@/components/ActionSheet';
import {ListItem, Sheets} from '@/components/kit';
import {pictures} from '@/platform/pictures';
import type {PickedPicture} from '@/platform/types';
import {formatMessage, type TextId} from '@/services/text';
import {takePhoto} from './choosePictures';
import {addressesOf, createImageInstance, type UploadItem} from './uploadItem';
import {useSendPictures} from './useSendPictures';

export type UploadProps = {
  /** The owner's list; it draws the pictures, this widget only changes them. */
  fileList: UploadItem[];
  setFileList: (list: UploadItem[]) => void;
  /** Whether the choice between album and camera shows. */
  visible?: boolean;
  setVisible?: (visible: boolean) => void;
  /** Gateway path that takes the pictures. */
  actions?: string;
  /** The most pictures that one visit to the album may bring. */
  pickerMax?: number;
  mode?: 'actionSheet' | 'sheet';
  /** The addresses of all stored pictures, after each accepted upload. */
  onChange?: (addresses: string[]) => void;
  /** `activeKey` names the item that the next pictures replace. */
  childRef?: {activeKey?: string};
  /** The owner's trigger. */
  children?: ReactNode;
};

/** Takes pictures from the album or the camera and stores them at the gateway. */
export function PictureUpload(props: UploadProps) {
  const {
    fileList,
    setFileList,
    actions: path,
    pickerMax = 1,
    mode = 'actionSheet',
    onChange,
    childRef,
    children,
  } = props;
  const [own, setOwn] = useState(false);
  const visible = props.visible ?? own;
  const setVisible = props.setVisible ?? setOwn;
  const {send, sendAgain} = useSendPictures({fileList, setFileList, path, onChange});
  const hide = () => setVisible(false);

  function add(picked: PickedPicture[]) {
    const items = picked.map(({uri, fileName}) => createImageInstance(uri, fileName ? {fileName} : {}));
    const key = childRef?.activeKey;
    if (childRef) childRef.activeKey = undefined;
    send(items, list => {
      const replaced = list.find(({_id}) => _id === key);
      if (!replaced) return [...list, ...items];
      items[0].former = replaced.status === 'done' ? replaced : replaced.former;
      return list.flatMap(item => (item === replaced ? items : item));
    });
  }

  async function openAlbum() {
    hide();
    const picked = await pictures.choose(pickerMax);
    if (picked.length) add(picked);
  }

  async function openCamera() {
    const photos = await takePhoto();
    if (!photos.length) return;
    hide();
    add(photos);
  }

  const action = (id: TextId, run: () => void) => ({name: formatMessage({id}), run});
  const actions =
    mode === 'sheet'
      ? [
          action('components.upload.huanqixiangji', openCamera),
          action('components.upload.dakaitupianxuan', openAlbum),
        ]
      : [
          action('components.upload.congshoujixiangce', openAlbum),
          action('components.upload.paizhao', openCamera),
        ];
  const failed = fileList.find(({_id, status}) => _id === childRef?.activeKey && status === 'error');
  if (failed) {
    const retry = () => {
      hide();
      sendAgain(failed);
    };
    // A form doesn't go out with it, and may do without it.
    const remove = () => {
      hide();
      const left = fileList.flatMap(item => (item === failed ? (failed.former ?? []) : item));
      setFileList(left);
      onChange?.(addressesOf(left));
    };
    actions.unshift(action('components.networkRetry.retrying.1', retry));
    actions.push(action('shop.btn.del', remove));
  }

  return (
    <>
      {children}
      {mode === 'sheet' ? (
        <Sheets visible={visible} toggle={hide}>
          {actions.map(({name, run}) => (
            <ListItem key={name} bottomDivider onPress={run}>
              <ListItem.ListTitle>{name}</ListItem.ListTitle>
            </ListItem>
          ))}
        </Sheets>
      ) : (
        <ActionSheet
          useModal
          visible={visible}
          closeOnClickAction={false}
          actions={actions}
          onSelect={({run}) => run()}
          cancelText={formatMessage({id: 'components.upload.quxiao'})}
          onClose={hide}
        />
      )}
    </>
  );
}
