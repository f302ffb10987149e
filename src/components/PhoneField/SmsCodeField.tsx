import type {PhoneNumber} from '@/api/types/member';
import {CodeLine, type CodeLineProps} from '@/components/CodeLine';
import {encryptedByAES} from '@/services/cipher';
import type {ApiReply} from '@/services/request';
import type {TextId} from '@/services/text';
import {phoneFault, type TypedNumber} from './phoneNumbers';

type Props = Omit<CodeLineProps, 'send'> & {
  /** Where the code goes. */
  number: TypedNumber;
  /** Has the gateway send a code. */
  send: (number: PhoneNumber) => Promise<ApiReply>;
  /** The endpoint takes the number encrypted. */
  isEncrypted?: boolean;
  /** Asks for the number where there is none yet. */
  whenEmpty?: TextId;
  /** Told when there is no number that a code could go to. */
  onPhoneFault: (text: string) => void;
};

/** The code from a text message to the number that the form asks for. */
export function SmsCodeField({
  number,
  send,
  isEncrypted = false,
  whenEmpty = 'login.ple.phone_num',
  onPhoneFault,
  ...line
}: Props) {
  function ask() {
    const fault = phoneFault(number, whenEmpty);
    if (fault) return onPhoneFault(fault);
    const {countryCode, phone} = number;
    return send({countryCode, phone: isEncrypted ? encryptedByAES(phone) : phone});
  }
  return <CodeLine {...line} send={ask} />;
}
