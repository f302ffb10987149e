import {useEntries} from '@/components/EntryLine/useEntries';
import {PATTERN_MAPS} from '@/services/patterns';
import {formatMessage, type TextId} from '@/services/text';

/** What a new password must be, and how the form speaks of it. */
export type PasswordRule = {
  pattern: RegExp;
  maxLength: number;
  isNumeric?: boolean;
  placeholder: TextId;
  placeholderAgain: TextId;
  /** Told when the first entry breaks the rule. */
  rule: TextId;
  /** Told when the second entry breaks the rule; without it only a difference is told. */
  ruleAgain?: TextId;
  different: TextId;
};

/** The password that opens an account. */
export const ACCOUNT_PASSWORD: PasswordRule = {
  pattern: PATTERN_MAPS.password,
  maxLength: 20,
  placeholder: 'login.password.ple',
  placeholderAgain: 'login.password.ple_again',
  rule: 'login.password.Require',
  different: 'login.password.Inconsistent',
};

/** A new password, typed twice. `read` gives it, or shows what is wrong and gives nothing. */
export function useNewPassword(rule: PasswordRule) {
  const {entries, entry, blame, forgive} = useEntries({password: '', password1: ''});

  function read(): string | undefined {
    const {password, password1} = entries;
    const tell = (field: keyof typeof entries, id: TextId) => blame(field, formatMessage({id}));
    if (!rule.pattern.test(password)) tell('password', rule.rule);
    else if (rule.ruleAgain && !rule.pattern.test(password1)) tell('password1', rule.ruleAgain);
    else if (password1 !== password) tell('password1', rule.different);
    else {
      forgive();
      return password;
    }
    return undefined;
  }

  return {rule, entry, read};
}
