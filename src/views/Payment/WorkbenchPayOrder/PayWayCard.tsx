import {ChoiceRows} from '@/components/ChoiceSheet';
import {PayWayIcon, type PayWayOption, type PayWayOptionValue} from '@/components/Payment';
import {SectionCard} from '@/components/SectionCard';
import {formatMessage, type TextId} from '@/services/text';

type Props = {
  title: TextId;
  ways: PayWayOption[];
  value: PayWayOptionValue | undefined;
  onChoose: (way: PayWayOption) => void;
};

/** Ways to pay of one kind. */
export function PayWayCard({title, ways, value, onChoose}: Props) {
  if (!ways.length) return null;
  return (
    <SectionCard title={formatMessage({id: title})} bodyStyle={{paddingHorizontal: 0, paddingVertical: 4}}>
      <ChoiceRows
        rows={ways}
        option={way => ({...way, disabled: way.disable, icon: way.mark && <PayWayIcon mark={way.mark} />})}
        value={value}
        onChoose={onChoose}
      />
    </SectionCard>
  );
}
