import {useCallback, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {BottomBar} from '@/components/BottomBar';
import {CheckCircle} from '@/components/Choice/CheckCircle';
import {FieldRows} from '@/components/InfoList';
import {Icons, Toast} from '@/components/kit';
import {Nothing} from '@/components/Loaded';
import {PagedList} from '@/components/PagedList';
import {Popup} from '@/components/Popup';
import {SearchBar} from '@/components/SearchBar';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage, type TextId} from '@/services/text';
import type {AskPage} from '@/services/usePagedList';
import {useSearch} from '@/services/useSearch';
import type {Picking} from './usePicking';

const PAGE_SIZE = 10;
/** A double tap means one of the goods, not two. */
const DOUBLE_TAP = 500;

export type GoodsToPickProps<Goods, Line> = {
  picking: Picking<Goods, Line>;
  ask: (paging: {current: number; pageSize: number}, keyword: string) => ReturnType<AskPage<Goods>>;
  searchHint: string;
  goodsName: (goods: Goods) => string;
  /** What else a row tells of its goods. */
  facts: (goods: Goods) => [label: TextId, value: string | undefined][];
  keyOf: (line: Line) => number;
  nameOf: (line: Line) => string;
  countText: (count: number) => string;
  nextText: string;
  /** Said at each tap, which then adds a line at once in place of ticking the goods. */
  addedText?: string;
  /** Without a line it goes no further, and says this. */
  noneText?: string;
  onNext: () => void;
};

/** The list of goods to pick from, and what has been picked so far. */
export function GoodsToPick<Goods extends {id: number}, Line>(props: GoodsToPickProps<Goods, Line>) {
  const {picking, ask, searchHint, goodsName, facts, countText, nextText, addedText, noneText, onNext} =
    props;
  const styles = useStyles(createStyles);
  const [typed, setTyped] = useState('');
  const [keyword, search] = useSearch('');
  const [isOpen, setIsOpen] = useState(false);
  const lastTap = useRef({id: 0, at: 0});

  function tap(goods: Goods) {
    if (!addedText) {
      picking.tick(goods);
      return;
    }
    const {id, at} = lastTap.current;
    if (id === goods.id && Date.now() - at < DOUBLE_TAP) return;
    lastTap.current = {id: goods.id, at: Date.now()};
    picking.add([goods]);
    Toast.show(addedText);
  }
  function next() {
    if (noneText && !picking.lines.length) {
      Toast.show(noneText);
      return;
    }
    picking.takeTicked();
    onNext();
  }

  const latest = useRef(tap);
  latest.current = tap;
  const {isTicked} = picking;
  // biome-ignore lint/correctness/useExhaustiveDependencies: rows change when goods are ticked or added.
  const row = useCallback(
    (goods: Goods) => (
      <Tappable
        accessibilityRole={addedText ? 'button' : 'checkbox'}
        aria-checked={addedText ? undefined : isTicked(goods)}
        onPress={() => latest.current(goods)}
        style={styles.goods}
      >
        {addedText ? (
          <Icons name="pluscircleo" size={18} color={science.colors.primary} />
        ) : (
          <CheckCircle isChecked={isTicked(goods)} color={science.colors.primary} size={18} />
        )}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {goodsName(goods)}
          </Text>
          <FieldRows colon={false} rows={facts(goods)} />
        </View>
      </Tappable>
    ),
    [picking],
  );

  return (
    <View style={styles.page}>
      <SearchBar
        clearable
        placeholder={searchHint}
        value={typed}
        onChange={setTyped}
        onSearch={text => search(text.trim())}
      />
      <PagedList
        ask={current => ask({current, pageSize: PAGE_SIZE}, keyword.text)}
        question={[keyword]}
        pageSize={PAGE_SIZE}
        row={row}
        separator={8}
        contentStyle={styles.list}
      />
      <BottomBar buttons={[{label: nextText, onPress: next}]}>
        <Tappable aria-expanded={isOpen} hitSlop={12} onPress={() => setIsOpen(true)} style={styles.summary}>
          <Text style={styles.summaryLabel}>{formatMessage({id: 'stockSellStorage.yixuanze'})}</Text>
          <Text style={styles.count}>{countText(picking.count)}</Text>
          <Icons name="up" size={12} color={science.fonts.black3} />
        </Tappable>
      </BottomBar>
      <PickedPopup {...props} visible={isOpen} onClose={() => setIsOpen(false)} />
    </View>
  );
}

type PickedProps<Goods, Line> = Pick<
  GoodsToPickProps<Goods, Line>,
  'picking' | 'keyOf' | 'nameOf' | 'goodsName'
> & {
  visible: boolean;
  onClose: () => void;
};

/** What has been picked, to take something back. */
function PickedPopup<Goods extends {id: number}, Line>(props: PickedProps<Goods, Line>) {
  const {picking, keyOf, nameOf, goodsName, visible, onClose} = props;
  const styles = useStyles(createStyles);
  const row = (key: string, name: string, remove: () => void) => (
    <View key={key} style={styles.picked}>
      <Text numberOfLines={2} style={styles.pickedName}>
        {name}
      </Text>
      <Icons
        name="minuscircleo"
        size={18}
        color={science.fonts.black3}
        accessibilityLabel={formatMessage({id: 'shop.btn.del'})}
        onPress={remove}
      />
    </View>
  );
  return (
    <Popup
      useModal
      visible={visible}
      title={formatMessage({id: 'stockSellStorage.yixuanhuopin'})}
      onClose={onClose}
    >
      {picking.lines.map(line => row(`line ${keyOf(line)}`, nameOf(line), () => picking.remove(keyOf(line))))}
      {picking.ticked.map(goods => row(`goods ${goods.id}`, goodsName(goods), () => picking.tick(goods)))}
      {!picking.count && <Nothing />}
    </Popup>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    list: {padding: paddings['padding-xs']},
    goods: {...card, flexDirection: 'row', gap: margins['margin-s'], padding: paddings['padding-s']},
    texts: {flex: 1, gap: margins['margin-xxs']},
    name: {fontSize: 14, lineHeight: 20, fontWeight: '600', color: fonts.black1},
    summary: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: margins['margin-xxs']},
    summaryLabel: {fontSize: 12, color: fonts.black2},
    count: {
      flexShrink: 1,
      paddingHorizontal: paddings['padding-xs'],
      paddingVertical: paddings['padding-xxs'],
      borderRadius: 4,
      overflow: 'hidden',
      fontSize: 12,
      color: colors.primary,
      backgroundColor: colors.primary_d,
    },
    picked: {
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-s'],
      paddingHorizontal: paddings['padding-m'],
      paddingVertical: paddings['padding-xs'],
    },
    pickedName: {flex: 1, fontSize: 14, color: fonts.black1},
  });
