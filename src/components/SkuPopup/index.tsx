import {type ReactNode, type Ref, useImperativeHandle, useRef} from 'react';
import {Keyboard, ScrollView, Text, useWindowDimensions, View} from 'react-native';
import {DetailButton} from '@/components/DetailButton';
import {Toast, type ToastHandle} from '@/components/kit';
import {Popup} from '@/components/Popup';
import {PreviewImage} from '@/components/PreviewImage';
import {Stepper} from '@/components/Stepper';
import {useStyles} from '@/components/theme';
import {actionOn, formatMessage} from '@/services/text';
import {ProductPrice} from './ProductPrice';
import {SkuSpecGroup} from './SkuSpecGroup';
import createStyles from './styles';
import type {SkuProduct, SkuRecord, SpecGroupRecord, SpecKey, Tone} from './types';
import {type SkuChoiceProps, useSkuChoice} from './useSkuChoice';

export {SKU_KEY_PREFIX, type SkuProduct, type SkuRecord, type SpecGroupRecord} from './types';
export {SkuSpecGroup};

/** Runs the popup's own confirm step, for pages that bring their own buttons. */
export type SkuPopupHandle = {onConfirm: () => void};

export type SkuPopupProps<Sku extends SkuRecord> = SkuChoiceProps<Sku> & {
  onClose?: () => void;
  /** The buyer wants this SKU, in its quantity. The popup stays open. */
  onConfirm?: (sku: Sku) => void;
  confirmText?: string;
  confirmLoading?: boolean;
  confirmDisabled?: boolean;
  /** Whether a SKU without stock can't be ordered. */
  soldOut?: boolean;
  tone?: Tone;
  /** Stands before the quantity. */
  quantityText?: string;
  /** Takes the place of the confirm button. */
  customRenderActions?: ReactNode;
  /** Takes the place of the prices. */
  customRenderProductContent?: (product: SkuProduct) => ReactNode;
  ref?: Ref<SkuPopupHandle>;
};

/** What stays of the page above the popup, however much there is to choose, unless the window is low. */
const PAGE_ABOVE = 212;
const LEAST_ROOM = 400;

/** One for all popups: a new reminder takes the place of the one before. */
let reminder: ToastHandle | undefined;

/** The panel in which a buyer picks size, colour and quantity. */
export function SkuPopup<Sku extends SkuRecord>(props: SkuPopupProps<Sku>) {
  const {
    visible,
    productInfo,
    groups,
    soldOut = true,
    confirmText = formatMessage({id: 'components.skuPopup.queren'}),
    confirmLoading = false,
    confirmDisabled = false,
    quantityText = formatMessage({id: 'components.skuPopup.goumaishuliang'}),
    tone,
  } = props;
  const styles = useStyles(createStyles);
  const screen = useWindowDimensions();
  const {sku, choice, openGroup, chooseValue, setQuantity} = useSkuChoice(props);
  // Before the choice is complete nobody can say whether it is sold out.
  const isSoldOut = soldOut && !openGroup && !sku.stockNum;

  const list = useRef<ScrollView>(null);
  const places = useRef<Record<SpecKey, number>>({});

  function remindOf({skuKey, title}: SpecGroupRecord) {
    list.current?.scrollTo({y: places.current[skuKey]});
    Toast.hide(reminder);
    reminder = Toast.show(actionOn('components.skuPopup.qingxuanze', title));
  }

  function confirm() {
    if (confirmDisabled || confirmLoading) return;
    // The field then shows what is ordered, where the stock ends below what was typed.
    Keyboard.dismiss();
    if (openGroup) remindOf(openGroup);
    else props.onConfirm?.(sku);
  }
  useImperativeHandle(props.ref, () => ({onConfirm: confirm}));

  function close() {
    Keyboard.dismiss();
    props.onClose?.();
  }

  return (
    <Popup visible={visible} onClose={close} scrolls={false}>
      <View style={[styles.panel, {maxHeight: Math.max(screen.height - PAGE_ABOVE, LEAST_ROOM)}]}>
        <View style={styles.head}>
          <PreviewImage source={sku.img || productInfo.mainPic} width={88} height={88} borderRadius={8} />
          {props.customRenderProductContent ? (
            props.customRenderProductContent(productInfo)
          ) : (
            <ProductPrice product={productInfo} />
          )}
        </View>
        <ScrollView ref={list} style={styles.groups} keyboardShouldPersistTaps="handled">
          {groups.map(({specId, skuKey, title, items}) => (
            <View
              key={specId}
              onLayout={({nativeEvent}) => {
                places.current[skuKey] = nativeEvent.layout.y;
              }}
            >
              <SkuSpecGroup
                title={title}
                items={items}
                value={choice[skuKey]}
                tone={tone}
                onChange={id => {
                  const lost = chooseValue(skuKey, id);
                  if (lost) remindOf(lost);
                }}
              />
            </View>
          ))}
        </ScrollView>
        <View style={styles.quantity}>
          <Text style={styles.quantityLabel}>
            {quantityText}
            {Boolean(sku.skuId) && !openGroup && sku.stockNum !== undefined && (
              <Text style={styles.stock}>
                ｜{formatMessage({id: 'components.skuPopup.kucun'})}
                {sku.stockNum}
              </Text>
            )}
          </Text>
          <Stepper
            value={sku.quantity}
            min={productInfo.minOrder || 1}
            max={sku.skuId ? sku.stockNum : undefined}
            disabled={sku.disabled || isSoldOut}
            // Also while it is typed: on a phone the field keeps the cursor when the button is pressed.
            onCount={setQuantity}
          />
        </View>
        <View style={styles.actions}>
          {(!isSoldOut && props.customRenderActions) || (
            <DetailButton
              block
              type={tone ?? 'primary'}
              disabled={isSoldOut || confirmDisabled}
              loading={!isSoldOut && confirmLoading}
              onPress={confirm}
            >
              {isSoldOut ? formatMessage({id: 'components.skuPopup.soldout'}) : confirmText}
            </DetailButton>
          )}
        </View>
      </View>
    </Popup>
  );
}
