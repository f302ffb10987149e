import {ResultPage} from '@/components/ResultPage';
import {formatMessage} from '@/services/text';
import {useStackReset} from '@/services/useStackReset';

/** The member's identity is known now. */
export default function SuccessLayout() {
  const {resetRoute} = useStackReset();
  return (
    <ResultPage
      hasLeft={false}
      title={formatMessage({id: 'common.shimingrenzheng'})}
      outcome={formatMessage({id: 'common.renzhengchenggong'})}
      button={{
        label: formatMessage({id: 'common.fanhui'}),
        onPress: () =>
          resetRoute({
            blackList: ['SuccessLayout', 'RealNameChange', 'RealNameLayout'],
            addList: [{name: 'RealNameLayout'}],
          }),
      }}
    />
  );
}
