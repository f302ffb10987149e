import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {PublicApi} from '@/api';
import type {EAccountMemberInfo} from '@/api/types/account';
import {Toast} from '@/components/kit';
import {SectionCard} from '@/components/SectionCard';
import {type Theme, useStyles} from '@/components/theme';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useSubmit} from '@/services/useSubmit';
import {EAccountStep} from '../EAccountStep';
import {RecordStep} from '../RecordStep';
import {useGoOn} from '../useGoOn';
import {DocumentSlot} from './DocumentSlot';
import {DOCUMENTS, type Document, picturesFault, storedPictures} from './documents';

const TITLE = 'pay.btn.Universalaccount';
/** Milliseconds between two pictures. */
const DISTANCE = 500;

const [PORTRAIT, EMBLEM, LICENCE] = DOCUMENTS;

/** The second step of an enterprise's e-account: the legal representative's ID card and the business licence. */
export default function ImageAcquisition() {
  return (
    <RecordStep title={TITLE} step={1}>
      {record => <Documents record={record} />}
    </RecordStep>
  );
}

function Documents({record}: {record: Partial<EAccountMemberInfo>}) {
  const styles = useStyles(createStyles);
  const goOn = useGoOn();
  const [pictures, setPictures] = useState(() => storedPictures(record));

  async function send({picType}: Document, position: number): Promise<boolean> {
    await new Promise(resolve => setTimeout(resolve, position * DISTANCE));
    const {code} = await PublicApi.postPayAllInPayIdCardCollect({...pictures[picType][0], picType});
    return code === CODE_SUCCESS;
  }
  const [submit, isSending] = useSubmit(async () => {
    const fault = picturesFault(pictures);
    if (fault) return void Toast.show(formatMessage({id: fault}));
    const outcomes = await Promise.all(
      DOCUMENTS.map((document, position) => send(document, position).catch(() => false)),
    );
    const isComplete = outcomes.every(Boolean);
    Toast.show(formatMessage({id: isComplete ? 'eAccount.upload.sent' : 'eAccount.upload.failed'}));
    return goOn;
  });

  const slot = ({picType, caption, sample}: Document) => (
    <DocumentSlot
      key={picType}
      caption={formatMessage({id: caption})}
      sample={sample}
      isCard={picType !== LICENCE.picType}
      pictures={pictures[picType]}
      onChange={list => setPictures(old => ({...old, [picType]: list}))}
    />
  );
  return (
    <EAccountStep title={TITLE} step={1} isBusy={isSending} onSubmit={submit}>
      <View style={styles.cards}>
        <SectionCard ribbon title={formatMessage({id: 'eAccount.documents'})} bodyStyle={styles.row}>
          {[PORTRAIT, EMBLEM].map(slot)}
        </SectionCard>
        <SectionCard ribbon title={formatMessage({id: LICENCE.caption})}>
          {slot(LICENCE)}
        </SectionCard>
      </View>
    </EAccountStep>
  );
}

const createStyles = ({margins, paddings}: Theme) =>
  StyleSheet.create({
    cards: {gap: margins['margin-xs'], padding: paddings['padding-xs']},
    row: {flexDirection: 'row', gap: margins['margin-s']},
  });
