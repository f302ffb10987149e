import {useRef} from 'react';
import type {TextInput} from 'react-native';
import {EntryLine} from '@/components/EntryLine';
import {formatMessage} from '@/services/text';
import type {useNewPassword} from './useNewPassword';

export {ACCOUNT_PASSWORD, type PasswordRule, useNewPassword} from './useNewPassword';

type Props = {
  /** What `useNewPassword` gives. */
  password: ReturnType<typeof useNewPassword>;
  /** The keyboard's key in the second field. */
  onSubmit: () => void;
};

/** The two fields of a new password, each with its own eye. */
export function NewPasswordFields({password, onSubmit}: Props) {
  const {rule, entry} = password;
  const again = useRef<TextInput>(null);
  const line = {
    isSecret: true,
    maxLength: rule.maxLength,
    inputMode: rule.isNumeric ? 'numeric' : 'text',
    autoComplete: 'new-password',
    textContentType: 'newPassword',
  } as const;
  return (
    <>
      <EntryLine
        {...line}
        {...entry('password')}
        placeholder={formatMessage({id: rule.placeholder})}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => again.current?.focus()}
      />
      <EntryLine
        {...line}
        ref={again}
        {...entry('password1')}
        placeholder={formatMessage({id: rule.placeholderAgain})}
        returnKeyType="done"
        onSubmitEditing={onSubmit}
      />
    </>
  );
}
