import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {Popup} from '@/components/Popup';
import {type Theme, useStyles} from '@/components/theme';
import {multiplyMoney, writeMoney} from '@/services/money';
import {formatMessage} from '@/services/text';
import {Bookshelf} from './Bookshelf';

type Tax = {
  /** Of the goods: they come from abroad. */
  crossBorder?: boolean;
  /** In percent; 0 when the price holds it already. */
  taxes: number;
  price: number;
};

const currency = () => formatMessage({id: 'common.unit$'});
const taxOf = ({taxes, price}: Tax) => writeMoney(multiplyMoney(taxes, 0.01, price));

/** What the customs will want for goods from abroad. */
export function TaxesCell({onJump, ...tax}: Tax & {onJump: () => void}) {
  if (!tax.crossBorder) return null;
  return (
    <Bookshelf.Item
      isLink
      label={formatMessage({id: 'commodityMerge.stocksSourcing.components.taxes.label'})}
      content={
        tax.taxes
          ? formatMessage({
              id: 'commodityMerge.stocksSourcing.components.taxes.taxes',
              currency: currency(),
              amount: taxOf(tax),
            })
          : formatMessage({id: 'commodityMerge.stocksSourcing.components.taxes.taxes.free'})
      }
      onPress={onJump}
    />
  );
}

type Entry = {label: string; title: string; fee?: string; description?: string};

const explained = (key: 'common.1' | 'common.2' | 'notDutyFres.1'): Entry => ({
  label: formatMessage({
    id: `commodityMerge.stocksSourcing.components.taxesPopup.description.${key}.label`,
  }),
  title: formatMessage({
    id: `commodityMerge.stocksSourcing.components.taxesPopup.description.${key}.title`,
  }),
  description: formatMessage({
    id: `commodityMerge.stocksSourcing.components.taxesPopup.description.${key}.description`,
  }),
});

const included = (): Entry => ({
  label: formatMessage({
    id: 'commodityMerge.stocksSourcing.components.taxesPopup.description.dutyFree.1.label',
  }),
  title: formatMessage({
    id: 'commodityMerge.stocksSourcing.components.taxesPopup.description.dutyFree.1.title',
  }),
});

const rate = (taxes: number): Entry => ({
  label: formatMessage({
    id: 'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.2.label',
  }),
  title: `${taxes}%`,
  description: formatMessage({
    id: 'commodityMerge.stocksSourcing.components.taxesPopup.description.notDutyFres.2.description',
  }),
});

function entriesOf(tax: Tax): Entry[] {
  const own = tax.taxes
    ? [{...explained('notDutyFres.1'), fee: `${currency()}${taxOf(tax)}`}, rate(tax.taxes)]
    : [included()];
  return [...own, explained('common.1'), explained('common.2')];
}

/** How the tax comes about. */
export function TaxesPopup({visible, onClose, ...tax}: Tax & {visible: boolean; onClose: () => void}) {
  const styles = useStyles(createStyles);
  const {height} = useWindowDimensions();
  if (!tax.crossBorder) return null;
  return (
    <Popup
      useModal
      scrolls={false}
      visible={visible}
      onClose={onClose}
      title={formatMessage({id: 'commodityMerge.stocksSourcing.components.taxesPopup.title'})}
    >
      <ScrollView style={[styles.entries, {height: Math.floor(height * 0.6)}]}>
        <Bookshelf labelWidth={72}>
          {entriesOf(tax).map(({label, title, fee, description}) => (
            <Bookshelf.Item
              key={label}
              label={label}
              labelStyle={styles.label}
              customStyle={styles.entry}
              content={
                <View>
                  <Text style={styles.title}>
                    {title} {fee && <Text style={styles.fee}>{fee}</Text>}
                  </Text>
                  {description && <Text style={styles.description}>{description}</Text>}
                </View>
              }
            />
          ))}
        </Bookshelf>
      </ScrollView>
    </Popup>
  );
}

const createStyles = ({colors, fonts, paddings}: Theme) =>
  StyleSheet.create({
    entries: {paddingHorizontal: paddings['padding-m']},
    entry: {alignItems: 'flex-start'},
    label: {fontWeight: '500', color: fonts.black1},
    title: {fontSize: 12, lineHeight: 18, color: fonts.black1},
    fee: {fontWeight: '500', color: colors.notification},
    description: {fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
