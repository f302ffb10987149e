import {BottomBar} from '@/components/BottomBar';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import type {DocumentParams} from '../../documentParams';
import {QuotationPage} from '../QuotationPage';

/** Between buyer and supplier: accepted. */
const PASSED = 4;

/** A quotation to read. Once it is accepted, an order can be made from it. */
export default function QuotationPreview({route: {params}}: {route: {params: DocumentParams}}) {
  const navigation = usePageNavigation();
  return (
    <QuotationPage
      id={params.id}
      isPreview
      title={formatMessage({id: 'workbench.baojiadanxiangqing'})}
      foot={({externalState}) =>
        externalState === PASSED && (
          <BottomBar
            buttons={[
              {
                label: formatMessage({id: 'workbench.shengchengdingdan'}),
                onPress: () => navigation.navigate('GeneratedOrder', params),
              },
            ]}
          />
        )
      }
    />
  );
}
