import {observer} from 'mobx-react-lite';
import {StyleSheet, Text, View} from 'react-native';
import {Checkbox} from '@/components/Checkbox';
import {attributesText, GiftLines, GoodsLine} from '@/components/GoodsLine';
import {Icons, SideSlip} from '@/components/kit';
import {Stepper} from '@/components/Stepper';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {writeMoney} from '@/services/money';
import {usePageNavigation} from '@/services/navigation';
import {isSecondary} from '@/services/order/lines';
import {isSelectable, type ListLine} from '@/services/order/shops';
import {formatMessage, withColon} from '@/services/text';
import {BLOCK_RULES, type Block, isLocked, showsTick} from './blocks';
import {LadderPrices} from './LadderPrices';
import {useList, useWatched} from './ListContext';
import {SwipeActions} from './SwipeActions';

type Props = {
  shopKey: string;
  id: number;
  kind: Block['kind'];
  showsLadder: boolean;
  onToggleLadder: () => void;
  onCollect: (line: ListLine) => void;
  onDelete: (line: ListLine) => void;
};

/** One line of the purchase list. It draws anew when something of its own has changed, and only then. */
export const LineRow = observer(function LineRow({shopKey, id, kind, showsLadder, ...does}: Props) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  const shown = useWatched(
    ({shops}) => {
      const shop = shops[shopKey];
      const line = shop?.commodity.find(other => other.id === id);
      return line && {line, isLocked: isLocked(line, shop)};
    },
    [shopKey, id],
  );
  if (!shown) return null;
  const {line, isLocked: isOutOfReach} = shown;
  const rules = BLOCK_RULES[kind];
  const {name, commodityId, stockCount, isPublish, giveList = [], unitPrice = {}} = line;
  const isSoldOut = stockCount === 0;
  const isGone = isSoldOut || !isPublish;

  const row = (
    <View style={styles.row}>
      <TickBox shopKey={shopKey} id={id} />
      <View style={styles.goods}>
        <GoodsLine
          picture={line.commodityLogo}
          cover={
            isGone ? formatMessage({id: isSoldOut ? 'payOrder.sold-out' : 'payOrder.ispublish'}) : undefined
          }
          tag={rules.tag && isSecondary(line) ? formatMessage({id: rules.tag}) : undefined}
          name={name}
          nameLines={1}
          isFaded={isSoldOut}
          attributes={attributesText(line.commoditySku)}
          note={!isOutOfReach && <Estimate line={line} />}
          price={writeMoney(line.newPrice)}
          unit={line.unitName}
          afterPrice={
            rules.hasLadder(line) &&
            Object.keys(unitPrice).length > 1 && (
              <LadderButton isOpen={showsLadder} onPress={does.onToggleLadder} />
            )
          }
          priceText={
            isOutOfReach ? (
              <Text style={styles.locked}>{formatMessage({id: 'payOrder.unexchange-price'})}</Text>
            ) : undefined
          }
          count={isOutOfReach ? undefined : <Quantity line={line} canChange={rules.hasStepper(line)} />}
          onPress={() => commodityId && navigation.navigate('StocksSourcingDetail', {commodityId})}
        />
      </View>
    </View>
  );
  return (
    <View>
      {rules.canSwipe(line) ? (
        <SideSlip
          renderRightActions={() => (
            <SwipeActions onCollect={() => does.onCollect(line)} onDelete={() => does.onDelete(line)} />
          )}
        >
          {row}
        </SideSlip>
      ) : (
        row
      )}
      <View style={styles.below}>
        {showsLadder && rules.hasLadder(line) && <LadderPrices line={line} />}
        {rules.hasGifts && giveList.length > 0 && <Gifts shopKey={shopKey} line={line} />}
      </View>
    </View>
  );
});

/** Drawn by itself: a tick leaves the goods beside it as they are. */
const TickBox = observer(function TickBox({shopKey, id}: Pick<Props, 'shopKey' | 'id'>) {
  const list = useList();
  const shown = useWatched(
    ({shops}) => {
      const shop = shops[shopKey];
      const line = shop?.commodity.find(other => other.id === id);
      return line && {name: line.name, isOn: showsTick(line, shop), canChange: isSelectable(line)};
    },
    [shopKey, id],
  );
  if (!shown) return null;
  const {name, isOn, canChange} = shown;
  return (
    <Checkbox
      checked={isOn}
      accessibilityLabel={name}
      size={20}
      {...(canChange && {onChange: () => list.tick(shopKey, id)})}
    />
  );
});

/** What the buyer gets along with a ticked line. */
const Gifts = observer(function Gifts({shopKey, line}: {shopKey: string; line: ListLine}) {
  const isTicked = useWatched(
    ({shops}) => shops[shopKey]?.selectCommodity.includes(String(line.skuId)),
    [shopKey, line.skuId],
  );
  if (!isTicked) return null;
  const gifts = (line.giveList ?? []).map(({name = '', num = ''}) => ({
    label: withColon(formatMessage({id: 'payOrder.give'})) + name,
    amount: `X${num}`,
  }));
  return <GiftLines gifts={gifts} />;
});

/** What one piece comes to under the activities, or the whole set meal. */
function Estimate({line}: {line: ListLine}) {
  const styles = useStyles(createStyles);
  const {estimatePrice, handPrice, purchaseCommodityType} = line;
  if (!estimatePrice) return null;
  const isExchanged = purchaseCommodityType === 4 && isSecondary(line);
  const label = formatMessage({id: isExchanged ? 'payOrder.exchange-price' : 'payOrder.on-hand-price'});
  return <Text style={styles.estimate}>{`${label}${writeMoney(handPrice || estimatePrice)}`}</Text>;
}

function LadderButton({isOpen, onPress}: {isOpen: boolean; onPress: () => void}) {
  const styles = useStyles(createStyles);
  return (
    <Tappable
      accessibilityLabel={formatMessage({id: isOpen ? 'payOrder.fold' : 'payOrder.open'})}
      aria-expanded={isOpen}
      hitSlop={10}
      onPress={onPress}
      style={[styles.opener, isOpen && styles.turned]}
    >
      <Icons name="downcircle" size={14} color={science.fonts.black4} />
    </Tappable>
  );
}

function Quantity({line, canChange}: {line: ListLine; canChange: boolean}) {
  const styles = useStyles(createStyles);
  const list = useList();
  const {count, minOrder, limitCount, isPublish, stockCount} = line;
  if (!canChange) return <Text style={styles.pill}>{`X${count}`}</Text>;
  const isSoldOut = stockCount === 0;
  if (!isPublish) {
    const why = formatMessage({id: isSoldOut ? 'purchaseOrder.yishouqing' : 'purchaseOrder.yixiajia'});
    return <Text style={styles.pill}>{why}</Text>;
  }
  const commit = (value: number) => list.changeCount(line, value);
  return (
    <Stepper
      value={count}
      min={isSoldOut ? count : minOrder || 1}
      max={isSoldOut ? count : limitCount}
      disabled={isSoldOut}
      inputWidth={40}
      buttonSize={24}
      buttonStyle={styles.stepperButton}
      onMinus={commit}
      onPlus={commit}
      onBlur={commit}
      onCount={value => list.typeCount(line, value)}
    />
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      paddingVertical: paddings['padding-xs'],
      paddingHorizontal: paddings['padding-s'],
      backgroundColor: colors.background,
    },
    goods: {flex: 1},
    below: {paddingLeft: paddings['padding-s'] + 28, paddingRight: paddings['padding-s']},
    estimate: {fontSize: 12, color: colors.promotion},
    locked: {fontSize: 12, color: colors.promotion},
    opener: {marginLeft: 4},
    turned: {transform: [{rotate: '180deg'}]},
    stepperButton: {backgroundColor: 'transparent'},
    pill: {
      marginLeft: 'auto',
      paddingHorizontal: paddings['padding-xs'],
      borderRadius: 12,
      overflow: 'hidden',
      fontSize: 12,
      lineHeight: 24,
      color: fonts.black3,
      backgroundColor: colors.field,
    },
  });
