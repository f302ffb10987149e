import {type ReactNode, useEffect, useRef, useState} from 'react';
import {type ImageStyle, type StyleProp, View, type ViewStyle} from 'react-native';
import {Dialog} from '@/components/Dialog';
import {Icons} from '@/components/kit';
import {PictureViewer} from '@/components/PictureViewer';
import {Tappable} from '@/components/Tappable';
import {science, useStyles} from '@/components/theme';
import {createImageInstance, Upload, type UploadItem} from '@/components/Upload';
import {Thumbnail} from '@/components/Upload/Thumbnail';
import {useSendPictures} from '@/components/Upload/useSendPictures';
import {outside} from '@/platform/outside';
import {formatMessage} from '@/services/text';
import {splitFileName} from '@/services/utilities';
import {FileRow} from './FileRow';
import createStyles from './styles';

/** An upload item, or what a page knows of a picture that is already stored. */
export type UploadEntry = UploadItem | {uri: string; status: UploadItem['status']};

type Props = {
  /** The owner's list. */
  fileList?: UploadEntry[] | null;
  /** The whole new list after each step of an upload and after a removal. */
  onUploadChange?: (list: UploadItem[]) => void;
  maxCount?: number;
  listType?: 'picture' | 'text';
  /** Only to look at. */
  disabled?: boolean;
  /** The trigger, in place of the default one. */
  children?: ReactNode;
  /** What the trigger is, for people who listen to their phone. */
  label?: string;
  /** Draws an entry; when it gives nothing, the entry is drawn as usual. */
  customRenderFileItem?: (item: UploadItem, preview: () => void, remove: () => void) => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  fileListStyle?: StyleProp<ViewStyle>;
  /** Of each thumbnail, in place of its usual size. */
  imageStyle?: StyleProp<ViewStyle & ImageStyle>;
};

const newItem = ({uri, status}: UploadEntry) =>
  createImageInstance(uri, {status, fileName: splitFileName(uri)});

/** Some owners keep only address and state of a picture: by its address it is known again. */
function itemsOf(entries: UploadEntry[] | null | undefined, known: UploadItem[]): UploadItem[] {
  const left = [...new Map(known.map(item => [item._id, item])).values()];
  return (entries ?? []).map(entry => {
    if ('_id' in entry) return entry;
    const position = left.findIndex(({uri}) => uri === entry.uri);
    const [same = newItem(entry)] = position < 0 ? [] : left.splice(position, 1);
    return same.status === entry.status ? same : {...same, status: entry.status};
  });
}

/** The viewer shows pictures; other files open in their own app. */
const isDocument = ({fileName}: UploadItem) => /\.(docx?|xlsx?|pptx?|pdf|txt|zip|rar)$/i.test(fileName);

/** Pictures or files with their upload, as a field of a form. The owner holds the list. */
export function UploadImage(props: Props) {
  const {fileList, onUploadChange, maxCount = 1, listType = 'picture', disabled = false, children} = props;
  const styles = useStyles(createStyles);
  const [list, setList] = useState(() => itemsOf(fileList, []));
  const reported = useRef<UploadItem[]>([]);
  const [followed, setFollowed] = useState(fileList);
  if (fileList !== followed) {
    setFollowed(fileList);
    setList(itemsOf(fileList, [...list, ...reported.current]));
  }
  const [isChoosing, setIsChoosing] = useState(false);
  const [viewed, setViewed] = useState(0);
  const [isViewing, setIsViewing] = useState(false);

  function report(next: UploadItem[]) {
    reported.current = next;
    if (next.length) onUploadChange?.(next);
  }
  const {send, sendAgain} = useSendPictures({fileList: list, setFileList: report});
  // The page was left while they were on their way, and nobody waits for that answer any more.
  const [interrupted] = useState(() => list.filter(({status}) => status === 'ready'));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the list is first there.
  useEffect(() => {
    if (interrupted.length && !disabled) send(interrupted, same => same);
  }, []);
  const seen = list.filter(item => item.status === 'done' && !isDocument(item));

  function preview(item: UploadItem) {
    if (item.status !== 'done') return;
    if (isDocument(item)) {
      outside.open(item.uri);
      return;
    }
    setViewed(seen.indexOf(item));
    setIsViewing(true);
  }
  const latest = useRef(list);
  latest.current = list;
  const remove = ({_id}: UploadItem) =>
    Dialog.info({
      content: formatMessage({id: 'components.uploadImage.remove'}),
      onOk() {
        const next = latest.current.filter(item => item._id !== _id);
        setList(next);
        onUploadChange?.(next);
      },
    });

  const press = (item: UploadItem) => {
    if (item.status === 'done') return () => preview(item);
    return item.status === 'error' && !disabled ? () => sendAgain(item) : undefined;
  };

  const entries = list.map(item => {
    const own = props.customRenderFileItem?.(
      item,
      () => preview(item),
      () => remove(item),
    );
    if (own) return <View key={item._id}>{own}</View>;
    const onRemove = disabled ? undefined : () => remove(item);
    if (listType === 'text') {
      return <FileRow key={item._id} item={item} onPress={press(item)} onRemove={onRemove} />;
    }
    return (
      <Thumbnail
        key={item._id}
        item={item}
        size={88}
        label={formatMessage({id: 'components.previewImage.view'})}
        failedHint={disabled ? undefined : formatMessage({id: 'components.upload.retry'})}
        style={props.imageStyle}
        onPress={press(item)}
      >
        {onRemove && (
          <Icons
            name="minuscircle"
            size={18}
            color="#FFFFFF"
            accessibilityLabel={formatMessage({id: 'shop.btn.del'})}
            onPress={onRemove}
            style={styles.remove}
          />
        )}
      </Thumbnail>
    );
  });

  const trigger = list.length < maxCount && (
    <Tappable
      accessibilityLabel={props.label ?? formatMessage({id: 'components.upload.add'})}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={() => setIsChoosing(true)}
      // A page's own trigger may be as wide as the page.
      style={Boolean(children) && !list.length && styles.alone}
    >
      {children ?? (
        <View style={styles.trigger}>
          <Icons name="camerao" size={28} color={science.fonts.black3} />
        </View>
      )}
    </Tappable>
  );

  return (
    <View style={props.containerStyle}>
      <Upload
        fileList={list}
        setFileList={report}
        visible={isChoosing}
        setVisible={() => setIsChoosing(false)}
        pickerMax={Math.max(1, maxCount - list.length)}
      >
        {listType === 'text' ? (
          <>
            {trigger}
            <View style={props.fileListStyle}>{entries}</View>
          </>
        ) : (
          <View style={styles.pictures}>
            {entries}
            {trigger}
          </View>
        )}
      </Upload>
      <PictureViewer
        visible={isViewing}
        pictures={seen.map(({uri}) => uri)}
        startIndex={viewed}
        onClose={() => setIsViewing(false)}
      />
    </View>
  );
}
