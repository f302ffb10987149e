import {getAsyncStorage, removeAsyncStorage, SIGNATURE_REMITTANCE, setAsyncStorage} from '@/services/storage';

type Remittance = {signatureAuthLogId: number; memberId: number};

/** The money takes up to three days. What it is for outlives the page that has asked for it, and the app. */
export const keepRemittance = (remittance: Remittance) => setAsyncStorage(SIGNATURE_REMITTANCE, remittance);

/** The application that waits for its amount, if the member has one. */
export async function applicationToGoOn(memberId: number | undefined): Promise<number | undefined> {
  const kept = await getAsyncStorage<Remittance>(SIGNATURE_REMITTANCE);
  return kept?.memberId === memberId ? kept?.signatureAuthLogId : undefined;
}

export const forgetRemittance = () => removeAsyncStorage(SIGNATURE_REMITTANCE);
