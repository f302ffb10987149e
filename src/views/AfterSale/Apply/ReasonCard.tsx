import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Cell, CellItem} from '@/components/Cell';
import {ChoiceSheet} from '@/components/ChoiceSheet';
import {SectionCard} from '@/components/SectionCard';
import {TextArea} from '@/components/TextArea';
import {type Theme, useStyles} from '@/components/theme';
import {AFTER_SALE_KINDS, type AfterSaleKind} from '@/services/afterSale';
import {formatMessage} from '@/services/text';
import {useLoaded} from '@/services/useLoaded';
import {otherReason} from './applications';

type Props = {
  kind: AfterSaleKind;
  title: string;
  reason: string;
  typed: string;
  onChoose: (reason: string) => void;
  onType: (text: string) => void;
};

/** Why the goods go back: one of the gateway's reasons, or one in the buyer's own words. */
export function ReasonCard({kind, title, reason, typed, onChoose, onType}: Props) {
  const styles = useStyles(createStyles);
  const [isOpen, setIsOpen] = useState(false);
  const {data = [], phase, reload} = useLoaded(() => AFTER_SALE_KINDS[kind].reasons(), [kind]);
  const reasons = [
    ...(data ?? []).map(({text}) => text).filter(text => text !== otherReason()),
    otherReason(),
  ];

  function open() {
    if (phase === 'failed') reload();
    setIsOpen(true);
  }

  return (
    <SectionCard bodyStyle={styles.body}>
      <Cell>
        <CellItem
          clickable
          hasArrow
          title={title}
          value={reason}
          placeholder={formatMessage({id: 'shop.other.selPle'})}
          onPress={open}
        />
      </Cell>
      {reason === otherReason() && (
        <TextArea
          accessibilityLabel={otherReason()}
          placeholder={formatMessage({id: 'shop.other.reasonOtherPle'})}
          value={typed}
          onChange={onType}
          style={styles.own}
        />
      )}
      <ChoiceSheet
        visible={isOpen}
        title={title}
        of={reasons}
        option={text => ({value: text, label: text})}
        value={reason}
        onChoose={onChoose}
        onClose={() => setIsOpen(false)}
      />
    </SectionCard>
  );
}

const createStyles = ({margins}: Theme) =>
  StyleSheet.create({
    body: {padding: 0},
    own: {height: 80, marginHorizontal: margins['margin-s'], marginBottom: margins['margin-s']},
  });
