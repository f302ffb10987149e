import {useRef} from 'react';
import type {TextInput} from 'react-native';
import {EntryLine, type EntryLineProps} from '@/components/EntryLine';
import {CodeButton, type CodeButtonProps} from './CodeButton';

export {CodeButton};

export type CodeLineProps = Omit<EntryLineProps, 'suffix'> & Pick<CodeButtonProps, 'send'>;

/** A line for a code that the gateway sends, with the button that asks for one. */
export function CodeLine({ref, send, onChange, ...line}: CodeLineProps) {
  const input = useRef<TextInput>(null);
  return (
    <EntryLine
      inputMode="numeric"
      autoComplete="one-time-code"
      textContentType="oneTimeCode"
      {...line}
      // A code copied from a message often comes with a blank.
      onChange={text => onChange?.(text.replace(/\s/g, ''))}
      ref={node => {
        input.current = node;
        if (typeof ref === 'function') ref(node);
        else if (ref) ref.current = node;
      }}
      suffix={<CodeButton send={send} onSent={() => input.current?.focus()} />}
    />
  );
}
