import {type ReactNode, useState} from 'react';
import {ActionSheet} from '@/components/ActionSheet';
import {ListItem} from '@/components/kit/ListItem';
import {Sheets} from '@/components/kit/Sheets';
import {pictures} from '@/platform/pictures';
import type {PickedPicture} from '@/platform/types';
import {formatMessage} from '@/services/text';
import {takePhoto} from './choosePictures';
import {createImageInstance, type UploadItem} from './uploadItem';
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
    actions,
    pickerMax = 1,
    mode = 'actionSheet',
    onChange,
    childRef,
    children,
  } = props;
  const [own, setOwn] = useState(false);
  const visible = props.visible ?? own;
  const setVisible = props.setVisible ?? setOwn;
  const send = useSendPictures({fileList, setFileList, actions, onChange});
  const hide = () => setVisible(false);

  function add(picked: PickedPicture[]) {
    const items = picked.map(({uri, fileName}) => createImageInstance(uri, fileName ? {fileName} : {}));
    const replaced = fileList.findIndex(({_id}) => _id === childRef?.activeKey);
    if (childRef) childRef.activeKey = undefined;
    const list = [...fileList];
    list.splice(replaced < 0 ? list.length : replaced, replaced < 0 ? 0 : 1, ...items);
    send(items, list);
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

  return (
    <>
      {children}
      {mode === 'sheet' ? (
        <Sheets visible={visible} toggle={hide}>
          <ListItem bottomDivider onPress={openCamera}>
            <ListItem.ListTitle>{formatMessage({id: 'components.upload.huanqixiangji'})}</ListItem.ListTitle>
          </ListItem>
          <ListItem onPress={openAlbum}>
            <ListItem.ListTitle>
              {formatMessage({id: 'components.upload.dakaitupianxuan'})}
            </ListItem.ListTitle>
          </ListItem>
        </Sheets>
      ) : (
        <ActionSheet
          useModal
          visible={visible}
          closeOnClickAction={false}
          actions={[
            {name: formatMessage({id: 'components.upload.congshoujixiangce'}), run: openAlbum},
            {name: formatMessage({id: 'components.upload.paizhao'}), run: openCamera},
          ]}
          onSelect={({run}) => run()}
          cancelText={formatMessage({id: 'components.upload.quxiao'})}
          onClose={hide}
        />
      )}
    </>
  );
}
