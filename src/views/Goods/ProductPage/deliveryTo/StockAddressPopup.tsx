import {useState} from 'react';
import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {AreaSteps, DELIVERY_AREAS} from '@/components/AreaPicker';
import {DetailButton} from '@/components/DetailButton';
import {Icons} from '@/components/kit';
import {LoadMore} from '@/components/LoadMore';
import {Popup} from '@/components/Popup';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {formatMessage} from '@/services/text';
import {useUnlessClosed} from '@/services/useUnlessClosed';
import {StockAddressList} from './StockAddressList';
import type {StockAddress} from './useStockAddress';

type Props = {visible: boolean; onClose: () => void; delivery: StockAddress};

/** Chooses where goods are to go: one of the buyer's addresses, or any area. */
export function StockAddressPopup({visible, onClose, delivery}: Props) {
  const styles = useStyles(createStyles);
  const {height} = useWindowDimensions();
  const {addresses, addressId, chooseAddress, chooseArea} = delivery;
  const [wantsOther, setWantsOther] = useState(false);
  const unlessClosed = useUnlessClosed(visible);

  const isLoading = addresses.phase === 'loading';
  const hasAddresses = Boolean(addresses.data?.length);
  const showsAreas = wantsOther || !(hasAddresses || isLoading);

  function choose(run: () => void) {
    run();
    onClose();
  }

  return (
    <Popup
      useModal
      scrolls={false}
      visible={visible}
      onClose={onClose}
      onAfterClose={() => setWantsOther(false)}
      title={formatMessage({id: 'commodityMerge.components.stockAddressPopup.title'})}
    >
      <View style={{height: Math.floor(height * 0.8), flexShrink: 1}}>
        {showsAreas ? (
          <>
            {hasAddresses && (
              <Tappable
                accessibilityLabel={formatMessage({id: 'common.fanhui'})}
                hitSlop={10}
                onPress={() => setWantsOther(false)}
                style={styles.back}
              >
                <Icons name="left" size={20} color={science.fonts.black1} />
              </Tappable>
            )}
            <AreaSteps
              letters
              levels={DELIVERY_AREAS}
              onChoose={unlessClosed(area => choose(() => chooseArea(area)))}
            />
          </>
        ) : (
          <>
            <ScrollView style={styles.list}>
              <StockAddressList
                dataSource={addresses.data ?? []}
                checked={addressId}
                onChange={address => choose(() => chooseAddress(address))}
              />
              <LoadMore loading={isLoading} />
            </ScrollView>
            <View style={styles.foot}>
              <DetailButton block type="primary" size="large" onPress={() => setWantsOther(true)}>
                <Text style={styles.other}>
                  {formatMessage({id: 'commodityMerge.components.stockAddressPopup.other'})}
                </Text>
              </DetailButton>
            </View>
          </>
        )}
      </View>
    </Popup>
  );
}

const createStyles = ({paddings}: Theme) =>
  StyleSheet.create({
    list: {flex: 1},
    back: {position: 'absolute', top: -36, left: paddings['padding-s'], zIndex: 1},
    foot: {paddingHorizontal: paddings['padding-m'], paddingVertical: paddings['padding-xs']},
    other: {fontSize: 14, color: '#FFFFFF'},
  });
