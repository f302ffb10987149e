import {CodeButton, type CodeButtonProps} from '@/components/CodeLine/CodeButton';
import {formatMessage} from '@/services/text';

/** The row for a code from a text message, with the button that asks for one. */
export const codeRow = <Name extends string>(name: Name, send: CodeButtonProps['send']) =>
  ({
    kind: 'number',
    name,
    label: formatMessage({id: 'confirmOrder.code'}),
    placeholder: formatMessage({id: 'formInfo.yzm.ple'}),
    suffix: <CodeButton send={send} />,
  }) as const;
