import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {DeliveryDateRules} from '@/api/types/order';
import {BottomBar} from '@/components/BottomBar';
import {CellItem} from '@/components/Cell';
import {DatePicker, Toast} from '@/components/kit';
import {OptionChips} from '@/components/OptionChips';
import {Popup} from '@/components/Popup';
import {type Theme, useStyles} from '@/components/theme';
import {dateFormat} from '@/services/dates';
import type {DeliveryTimeChoice} from '@/services/order/lines';
import {formatMessage} from '@/services/text';

type Rules = Partial<DeliveryDateRules>;

type Props = {
  showTimeLayer: boolean;
  fnClose: () => void;
  /** When the vendor delivers. Give the popup a `key` by vendor. */
  newRanTime?: Rules;
  /** What the buyer has chosen before; the popup begins with it. */
  chosen?: DeliveryTimeChoice;
  /** Receives what the buyer has chosen, and closes the popup. */
  callBlackFn: (choice: DeliveryTimeChoice) => void;
};

const DAY = 86_400_000;

const momentText = (moment: number, {deliveryTime}: Rules) =>
  dateFormat(moment, deliveryTime ? 'YYYY-MM-DD' : 'YYYY-MM-DD H:m');

/** "2024-05-03 9:5", or a day with its range: "2024-05-03 09:00-12:00". */
export function deliveryTimeText(choice: DeliveryTimeChoice, rules: Rules) {
  const {selectData, startTime, endTime} = choice;
  const range = rules.deliveryTime && startTime && endTime ? ` ${startTime}-${endTime}` : '';
  return momentText(selectData, rules) + range;
}

/** When goods are to come: a day and one of the vendor's ranges of hours, or a day and a time. */
export function DeliveryTimePopup({showTimeLayer, fnClose, newRanTime = {}, chosen, callBlackFn}: Props) {
  const styles = useStyles(createStyles);
  const {deliveryTime = false, days, paramList} = newRanTime;
  const ranges = (deliveryTime && paramList) || [];
  const [moment, setMoment] = useState(chosen?.selectData);
  const [range, setRange] = useState(() =>
    Math.max(
      0,
      ranges.findIndex(({startTime}) => startTime === chosen?.startTime),
    ),
  );
  const [isPicking, setIsPicking] = useState(false);

  function confirm() {
    if (!moment) {
      Toast.show(formatMessage({id: 'confirmOrder.select-time'}));
      return;
    }
    const {startTime, endTime} = ranges[range] ?? {};
    callBlackFn({selectData: moment, ...(startTime && {startTime, endTime})});
  }

  return (
    <>
      <Popup
        visible={showTimeLayer}
        title={formatMessage({id: 'confirmOrder.receivery-time'})}
        onClose={fnClose}
        footer={
          <BottomBar
            buttons={[{label: formatMessage({id: 'confirmOrder.comfirm-tips'}), onPress: confirm}]}
          />
        }
      >
        <View style={styles.body}>
          <CellItem
            clickable
            hasArrow
            title={formatMessage({id: 'confirmOrder.receivery-time'})}
            value={moment && momentText(moment, newRanTime)}
            placeholder={formatMessage({id: 'confirmOrder.select-data'})}
            onPress={() => setIsPicking(true)}
          />
          {ranges.length > 0 && (
            <>
              <Text style={styles.heading}>{formatMessage({id: 'confirmOrder.rand-time'})}</Text>
              <OptionChips
                fromLeft
                label={formatMessage({id: 'confirmOrder.rand-time'})}
                options={ranges.map(({startTime, endTime}, value) => ({
                  value,
                  label: `${startTime || '-'}-${endTime || '-'}`,
                }))}
                value={range}
                onChange={setRange}
              />
            </>
          )}
        </View>
      </Popup>
      <DatePicker
        visible={isPicking}
        toggle={() => setIsPicking(false)}
        mode={deliveryTime ? 'date' : 'datetime'}
        locale={{year: '', month: '', day: '', hour: '', minute: ''}}
        minDate={Date.now() + DAY}
        maxDate={days ? Date.now() + days * DAY : undefined}
        onConfirm={date => {
          setMoment(date);
          setIsPicking(false);
        }}
      />
    </>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    body: {
      minHeight: 140,
      gap: margins['margin-s'],
      paddingHorizontal: paddings['padding-m'],
      paddingBottom: paddings['padding-m'],
    },
    heading: {fontSize: 14, color: fonts.black1},
  });
