import {type ReactNode, useRef, useState} from 'react';
import {View} from 'react-native';
import {Field, FieldMessage, type FieldProps, Icons} from '@/components/kit';
import {faultOf} from '@/components/kit/Form/rules';
import {Tappable} from '@/components/Tappable';
import {TextOr} from '@/components/TextOr';
import {science, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {PictureUpload, type UploadProps} from './PictureUpload';
import createStyles from './styles';
import {Thumbnail} from './Thumbnail';
import {addressesOf, createImageInstance, type UploadItem} from './uploadItem';

type Props = Pick<UploadProps, 'actions' | 'pickerMax' | 'mode' | 'onChange'> & {
  /** The form value that holds the addresses, inside a `Form`. */
  name?: string;
  rules?: FieldProps<string[]>['rules'];
  /** The addresses of stored pictures. */
  value?: string[] | null;
  /** How many pictures the card takes. */
  max?: number;
  /** No frame while the card is full. */
  hideBorder?: boolean;
  /** The caption under the plus sign. */
  children?: ReactNode;
};

/** A field for pictures that keeps its own list: a tap on a picture replaces it. */
export function UploadCard({name, rules = {}, value, onChange, ...rest}: Props) {
  const shown = useRef<UploadItem[]>([]);
  // A form that goes out now has to hold the pictures that the member sees.
  function validate(addresses: string[], values: unknown) {
    const has = (wanted: UploadItem['status']) => shown.current.some(({status}) => status === wanted);
    if (has('ready')) return formatMessage({id: 'components.upload.wait'});
    if (has('error')) return formatMessage({id: 'components.upload.notReplaced'});
    return faultOf(rules, addresses, values);
  }
  return (
    <Field<string[]> name={name} rules={{validate}} value={value ?? undefined} onChange={onChange}>
      {field => (
        <>
          <PictureField {...rest} value={field.value} onChange={field.onChange} shown={shown} />
          <FieldMessage>{field.error}</FieldMessage>
        </>
      )}
    </Field>
  );
}

const stored = (addresses?: string[] | null): UploadItem[] =>
  (addresses ?? []).map(uri => createImageInstance(uri, {status: 'done'}));

function PictureField({
  value,
  onChange,
  max = 1,
  pickerMax = 1,
  hideBorder = false,
  children,
  shown,
  ...rest
}: Props & {shown: {current: UploadItem[]}}) {
  const styles = useStyles(createStyles);
  const [list, setList] = useState(() => stored(value));
  shown.current = list;
  const [isChoosing, setIsChoosing] = useState(false);
  const replacing = useRef<{activeKey?: string}>({}).current;

  // The owner's addresses count when they are not those that this card reported.
  const addresses = value?.join();
  const [known, setKnown] = useState(addresses);
  if (addresses !== known) {
    setKnown(addresses);
    if (addresses !== addressesOf(list).join()) setList(stored(value));
  }

  function choose(activeKey?: string) {
    replacing.activeKey = activeKey;
    setIsChoosing(true);
  }

  const addBox = (style: object) => (
    <Tappable
      accessibilityLabel={
        typeof children === 'string' ? children : formatMessage({id: 'components.upload.add'})
      }
      onPress={() => choose()}
      style={[styles.add, style]}
    >
      <Icons name="plus" size={24} color={science.fonts.black3} />
      <TextOr style={styles.caption}>{children}</TextOr>
    </Tappable>
  );

  return (
    <View style={[styles.card, hideBorder && list.length === max && styles.noBorder]}>
      <PictureUpload
        {...rest}
        pickerMax={pickerMax}
        fileList={list}
        setFileList={next => {
          // The form looks at once when it is told of a stored picture.
          shown.current = next;
          setList(next);
        }}
        visible={isChoosing}
        setVisible={setIsChoosing}
        onChange={onChange}
        childRef={replacing}
      >
        {list.length === 0 ? (
          addBox(styles.wide)
        ) : (
          <View style={styles.cells}>
            {list.map(item => (
              <Thumbnail
                key={item._id}
                item={item}
                size={96}
                label={formatMessage({id: 'components.upload.replace'})}
                onPress={() => choose(item._id)}
              />
            ))}
            {list.length < max && addBox(styles.cell)}
          </View>
        )}
      </PictureUpload>
    </View>
  );
}
