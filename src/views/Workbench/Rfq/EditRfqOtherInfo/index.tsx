import type {InquiryTerms} from '@/api/types/inquiry';
import {HeaderButton} from '@/components/Header';
import {InputScrollView} from '@/components/kit';
import {Page} from '@/components/Page';
import {RowForm} from '@/components/RowForm';
import {type PageProps, usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import {useSettle} from '@/services/useUnsent';
import {useUnsentForm} from '@/services/useUnsentForm';
import {termsOf} from '../EditRfqOrder/rfqValues';
import type {RfqParams} from '../routes';

const TERMS: [name: keyof InquiryTerms, label: TextId][] = [
  ['offer', 'workbench.baojiayaoqiu'],
  ['paymentType', 'workbench.fukuanfangshi'],
  ['taxes', 'workbench.shuifeiyaoqiu'],
  ['logistics', 'workbench.wuliuyaoqiu'],
  ['packRequire', 'workbench.baozhuangyaoqiu'],
  ['otherRequire', 'workbench.qitayaoqiu'],
];

/** What the buyer asks for beside the goods. Nothing of it has to be told. */
export default function EditRfqOtherInfo({route}: PageProps<RfqParams, 'EditRfqOtherInfo'>) {
  const navigation = usePageNavigation();
  const {other, getOtherInputText} = route.params;
  const form = useUnsentForm(termsOf(other ?? {}));
  const settle = useSettle();

  function confirm() {
    settle();
    getOtherInputText?.(form.getValues());
    navigation.goBack();
  }

  return (
    <Page
      title={formatMessage({id: 'workbench.tianxieqitatiao'})}
      extraText={<HeaderButton label={formatMessage({id: 'workbench.queding'})} onPress={confirm} />}
    >
      <InputScrollView>
        <RowForm
          form={form}
          cards={[
            {
              rows: TERMS.map(([name, label]) => ({
                name,
                label: formatMessage({id: label}),
                placeholder: formatMessage({id: 'workbench.dianjitianxie'}),
              })),
            },
          ]}
        />
      </InputScrollView>
    </Page>
  );
}
