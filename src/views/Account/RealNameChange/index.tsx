import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {PublicApi} from '@/api';
import type {RealNameRecord} from '@/api/types/member';
import {BottomBar} from '@/components/BottomBar';
import {BusyBox} from '@/components/BusyBox';
import {Cell, CellItem} from '@/components/Cell';
import {Checkbox} from '@/components/Checkbox';
import {LoadMore} from '@/components/LoadMore';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import type {PageProps} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useSave} from '@/services/useSave';
import {useStackReset} from '@/services/useStackReset';
import {RealNamePage} from '../RealNamePage';
import type {AccountParams} from '../routes';
import {CardSide} from './CardSide';
import {useCardReading} from './useCardReading';

/** A record that an earlier authentication has left. One with a gap counts as none. */
function completeRecord(data: RealNameRecord | undefined): RealNameRecord | undefined {
  const {name, cardNo, frontUrl, backUrl} = data ?? {};
  return name && cardNo && frontUrl && backUrl ? {name, cardNo, frontUrl, backUrl} : undefined;
}

/** The member shows who he is by the two sides of his identity card. */
export default function RealNameChange({route}: PageProps<AccountParams, 'RealNameChange'>) {
  const styles = useStyles(createStyles);
  const {resetRoute} = useStackReset();
  const [known] = useState(() => completeRecord(route.params.data));
  const {front, back, record, isReading, readAgain} = useCardReading(known);
  const [isAllowed, setIsAllowed] = useState(known !== undefined);
  const isReady = isAllowed && Boolean(record?.name && record.cardNo);

  const [submit, isSending] = useSave(() => PublicApi.postMemberMobileSecuritySaveAuthInfo(record!), {
    next: () =>
      resetRoute({blackList: ['RealNameChange', 'RealNameLayout'], addList: [{name: 'SuccessLayout'}]}),
  });

  const missing = formatMessage({id: 'common.shangchuanhouzidonghuoqu'});
  const consent = formatMessage({id: 'common.querenshouquanyubenrenjin'});
  return (
    <>
      <RealNamePage
        head={<Text style={styles.note}>{formatMessage({id: 'common.genjuhaiguanyaoqiuhai'})}</Text>}
        foot={
          <BottomBar
            buttons={[{label: formatMessage({id: 'common.tijiao'}), disabled: !isReady, onPress: submit}]}
          />
        }
      >
        <SectionCard ribbon title={formatMessage({id: 'common.shangchuanshenfenzhengzhaopian'})}>
          <View style={styles.sides}>
            <CardSide isFront caption={formatMessage({id: 'common.renxiangmian'})} {...front} />
            <CardSide caption={formatMessage({id: 'common.guohuimian'})} {...back} />
          </View>
          {readAgain && <LoadMore onRetry={readAgain} />}
        </SectionCard>
        <Cell>
          <CellItem title={formatMessage({id: 'common.xingming'})} value={record?.name || missing} />
          <CellItem title={formatMessage({id: 'common.zhengjianhao'})} value={record?.cardNo || missing} />
        </Cell>
        <View style={styles.consent}>
          <Checkbox accessibilityLabel={consent} checked={isAllowed} onChange={setIsAllowed} />
          <Text onPress={() => setIsAllowed(!isAllowed)} style={styles.consentText}>
            {consent}
          </Text>
        </View>
      </RealNamePage>
      <BusyBox visible={isReading || isSending} />
    </>
  );
}

const createStyles = ({fonts, margins, paddings}: Theme) =>
  StyleSheet.create({
    note: {paddingHorizontal: paddings['padding-m'], fontSize: 12, lineHeight: 18, color: '#FFFFFF'},
    sides: {flexDirection: 'row', paddingVertical: paddings['padding-s']},
    consent: {flexDirection: 'row', gap: margins['margin-xs'], padding: paddings['padding-xxs']},
    consentText: {flex: 1, fontSize: 12, lineHeight: 18, color: fonts.black3},
  });
