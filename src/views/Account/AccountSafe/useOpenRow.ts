import {Dialog} from '@/components/Dialog';
import {usePageNavigation} from '@/services/navigation';
import {formatMessage, type TextId} from '@/services/text';
import type {RowKey, SecurityRow} from './securityRows';

/** What a row asks first, where nothing is set yet. */
const PROMPTS: Partial<Record<RowKey, TextId>> = {
  email: 'formInfo.ple.email',
  paycode: 'formInfo.ple.paycode',
};

/** Leads from a row to where it is changed. */
export function useOpenRow() {
  const navigation = usePageNavigation();
  const roads: Record<RowKey, (isSet: boolean) => void> = {
    realNameLayout: isSet => navigation.navigate(isSet ? 'RealNameLayout' : 'RealNameChange'),
    password: () => navigation.navigate('Verifys', {type: 'password'}),
    email: () => navigation.navigate('Verifys', {type: 'email'}),
    phone: () => navigation.navigate('Verifys', {type: 'phone'}),
    paycode: () => navigation.navigate('Phone', {type: 'paycode'}),
    logOff: () => navigation.navigate('LogOff'),
  };

  return ({key, isSet}: SecurityRow) => {
    const prompt = isSet ? undefined : PROMPTS[key];
    if (!prompt) return roads[key](isSet);
    Dialog.info({
      content: formatMessage({id: prompt}),
      okText: formatMessage({id: 'formInfo.status.title'}),
      onOk: () => roads[key](isSet),
    });
  };
}
