import {StyleSheet, Text, View} from 'react-native';
import {Checkbox} from '@/components/Checkbox';
import {Header, HeaderButton} from '@/components/Header';
import {InputScrollView} from '@/components/kit';
import {Loaded, Nothing} from '@/components/Loaded';
import {PreviewImage} from '@/components/PreviewImage';
import {Stepper} from '@/components/Stepper';
import {type Theme, useStyles} from '@/components/theme';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {successWith} from '@/services/request';
import {EDIT_INQUIRY_PRODUCT, getAsyncStorage} from '@/services/storage';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {useSettle, useUnsent} from '@/services/useUnsent';
import type {RfqLine, RfqParams} from '../routes';
import {boundsOf, countOf} from './counts';

const replaced = <Value,>(values: Value[], place: number, value: Value) =>
  values.map((old, index) => (index === place ? value : old));

const storedLines = async () => successWith((await getAsyncStorage<RfqLine[]>(EDIT_INQUIRY_PRODUCT)) ?? []);

/** Chooses and counts the goods of a request for quotation. */
export default function EditRfqOrderProduct({route}: PageProps<RfqParams, 'EditRfqOrderProduct'>) {
  const styles = useStyles(createStyles);
  const stored = useLoaded(storedLines, []);
  return (
    <View style={styles.page}>
      <Loaded of={stored} isEmpty={() => false}>
        {lines => <Lines lines={lines} onConfirm={route.params.onConfirm} />}
      </Loaded>
    </View>
  );
}

function Lines({lines, onConfirm}: RfqParams['EditRfqOrderProduct'] & {lines: RfqLine[]}) {
  const styles = useStyles(createStyles);
  const navigation = usePageNavigation();
  // By their places: two lines may have the same goods.
  const [counts, setCounts] = useUnsent<(number | string)[]>(
    lines.map(line => line.purchaseCount),
    {name: 'counts', basis: lines},
  );
  const [unticked, setUnticked] = useUnsent(
    lines.map(({isDeleted}) => isDeleted === true),
    {name: 'unticked', basis: lines},
  );
  const settle = useSettle();

  const setCount = (place: number, count: number | string) => setCounts(all => replaced(all, place, count));

  function confirm() {
    if (!onConfirm) return;
    settle();
    onConfirm(
      lines.map((line, place) => ({
        ...line,
        // Perhaps still being typed.
        purchaseCount: countOf(counts[place], line),
        isDeleted: unticked[place],
      })),
    );
    navigation.goBack();
  }

  return (
    <>
      <Header
        statusBar
        title={formatMessage({id: 'workbench.xiugaixunjiashang'})}
        extraText={<HeaderButton label={formatMessage({id: 'workbench.queding'})} onPress={confirm} />}
      />
      {lines.length ? (
        <InputScrollView>
          <View style={styles.cards}>
            {lines.map((line, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: as above.
              <View key={place} style={styles.card}>
                <Checkbox
                  accessibilityLabel={line.productName}
                  checked={!unticked[place]}
                  onChange={isTicked => setUnticked(all => replaced(all, place, !isTicked))}
                />
                <PreviewImage source={line.imgUrl} width={75} height={75} />
                <View style={styles.about}>
                  <Text numberOfLines={2} style={styles.name}>
                    {line.productName}
                  </Text>
                  <View style={styles.figures}>
                    <Text style={styles.stock}>
                      {line.stockCount === undefined
                        ? ''
                        : `${formatMessage({id: 'workbench.kucun'})}${line.stockCount}`}
                    </Text>
                    <Stepper
                      {...boundsOf(line)}
                      value={counts[place]}
                      onChange={count => setCount(place, count)}
                      onBlur={count => setCount(place, count)}
                    />
                  </View>
                </View>
              </View>
            ))}
          </View>
        </InputScrollView>
      ) : (
        <Nothing fills>{formatMessage({id: 'workbench.zanwushuju~'})}</Nothing>
      )}
    </>
  );
}

const createStyles = ({card, colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    page: {flex: 1, backgroundColor: colors.border},
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    card: {
      ...card,
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      padding: paddings['padding-s'],
    },
    about: {flex: 1, minHeight: 75, justifyContent: 'space-between', gap: margins['margin-xs']},
    name: {fontSize: 14, lineHeight: 20, color: fonts.black1},
    figures: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
    stock: {flexShrink: 1, fontSize: 12, color: fonts.black3},
  });
