import {observer} from 'mobx-react-lite';
import type {HeaderItem} from '@/api/types/template';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage} from '@/services/text';
import {useCustomerService} from '@/services/useCustomerService';
import {useStores} from '@/stores';
import type {MarkName} from './HeaderIcon';
import {MarkButton} from './MarkButton';

const MARKS: Record<number, MarkName | undefined> = {1: 'person', 2: 'clipboard', 3: 'bell'};

type Props = {
  items: HeaderItem[];
  color: string;
  /** On a client home the bell opens the buyer's messages, elsewhere customer service. */
  isClient: boolean;
  unreadMsg?: number;
};

/** The marks that the operator has chosen for a header; without any, the way to the purchase list. */
export const HeaderMarks = observer(function HeaderMarks({items, color, isClient, unreadMsg = 0}: Props) {
  const {templateStore} = useStores();
  const navigation = usePageNavigation();
  const {routerToCustomerService} = useCustomerService();

  function open(type: number) {
    if (type === 1) navigation.navigate('Mine');
    if (type === 2) navigation.navigate('PurchaseOrder');
    if (type === 3 && isClient) navigation.navigate('Message');
    if (type === 3 && !isClient) routerToCustomerService();
  }

  if (!items.length) {
    // While the template loads nobody knows yet which marks there will be.
    if (templateStore.getMallConfigLoading) return null;
    return (
      <MarkButton
        label={formatMessage({id: 'payOrder.title'})}
        mark="clipboard"
        color={color}
        onPress={() => open(2)}
      />
    );
  }
  return items
    .filter(item => item.status === true)
    .map(item => (
      <MarkButton
        key={item.name}
        label={item.name}
        picture={item.content}
        mark={MARKS[item.type]}
        color={color}
        hasDot={isClient && unreadMsg > 0}
        onPress={() => open(item.type)}
      />
    ));
});
