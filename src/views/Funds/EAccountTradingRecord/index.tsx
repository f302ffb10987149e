import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {DatePicker, Icons} from '@/components/kit';
import {Page} from '@/components/Page';
import {PagedList} from '@/components/PagedList';
import {Tappable} from '@/components/Tappable';
import {science, type Theme, useStyles} from '@/components/theme';
import {dateFormat} from '@/services/dates';
import {formatMessage} from '@/services/text';
import {eAccountRecordRow, nameEAccountRecord} from '../EAccountRecordRow';
import {useEAccountRecords} from '../eAccountRecords';
import {monthName} from '../monthName';

/** What has moved the money of the e-account, month by month. */
export default function EAccountTradingRecord() {
  const styles = useStyles(createStyles);
  const [month, setMonth] = useState<Date>();
  const [isChoosing, setIsChoosing] = useState(false);
  const records = useEAccountRecords(15, {month});
  const shownMonth = month ?? new Date();
  const choose = () => setIsChoosing(true);

  return (
    <Page
      title={formatMessage({id: 'pay.record.trade'})}
      extraText={
        <Icons
          name="filter"
          size={20}
          color={science.colors.text}
          accessibilityLabel={formatMessage({id: 'eAccount.chooseMonth'})}
          onPress={choose}
        />
      }
    >
      <Tappable onPress={choose} style={styles.bar}>
        <Text style={styles.barText}>{monthName(shownMonth)}</Text>
        <Icons name="caretdown" size={14} color={science.fonts.black2} />
      </Tappable>
      <PagedList
        list={records}
        row={eAccountRecordRow}
        keyOf={nameEAccountRecord}
        endText={formatMessage({id: 'pay.status.noMore'})}
        head={
          <Text accessibilityRole="header" style={styles.heading}>
            {formatMessage({id: 'pay.monthOfYear', month: dateFormat(shownMonth, 'M')})}
          </Text>
        }
      />
      <DatePicker
        visible={isChoosing}
        mode="month"
        maxDate={Date.now()}
        toggle={() => setIsChoosing(false)}
        onConfirm={day => {
          setMonth(new Date(day));
          setIsChoosing(false);
        }}
      />
    </Page>
  );
}

const createStyles = ({colors, fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: margins['margin-xs'],
      padding: paddings['padding-s'],
    },
    barText: {fontSize: 16, fontWeight: 'bold', color: fonts.black1},
    heading: {
      padding: paddings['padding-s'],
      fontSize: 16,
      fontWeight: 'bold',
      color: fonts.black1,
      backgroundColor: colors.card,
    },
  });
