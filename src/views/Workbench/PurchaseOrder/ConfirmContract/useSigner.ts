import {useEffect, useRef, useState} from 'react';
import {PublicApi} from '@/api';
import {WrapConfirm} from '@/components/Dialog';
import {CODE_SUCCESS} from '@/services/request';
import {formatMessage} from '@/services/text';
import {useOnReturn} from '@/services/useOnReturn';
import {useSubmit} from '@/services/useSubmit';

/** Whether the member may sign: not known, not certified, certification under review, refused, or given. */
export type Certification = 'unknown' | 'none' | 'underReview' | 'refused' | 'given';

const CERTIFICATIONS: Record<number, Certification | undefined> = {1: 'none', 2: 'underReview', 3: 'refused'};

/** A record that says nothing against the member lets him sign. Without a record nothing is known of him. */
const certificationOf = (record: {state?: number} | null): Certification =>
  record ? (CERTIFICATIONS[Number(record.state)] ?? 'given') : 'unknown';

/**
 * The member's certification for contracts, asked for whenever the page comes into view, and by `check`. Who has none is
 * `asked` to apply; who waits for it is told.
 */
export function useSigner() {
  const [certification, setCertification] = useState<Certification>('unknown');
  const [isAsked, setIsAsked] = useState(false);
  const notice = useRef<{destroy(): void}>(undefined);

  const [check, isChecking] = useSubmit(async () => {
    const {code, data} = await PublicApi.getOrderMobileSignatureAuthState();
    if (code !== CODE_SUCCESS) return;
    const found = certificationOf(data);
    setCertification(found);
    setIsAsked(found === 'none');
    if (found !== 'underReview') return;
    return () => {
      notice.current?.destroy();
      notice.current = WrapConfirm({
        title: '',
        content: formatMessage({
          id: 'workbench.purchaseOrder.common.auditDetail.generateContractPdfUrl.content.1',
        }),
        cancelText: '',
      });
    };
  });

  useEffect(() => {
    check();
    // The notice stands above all pages, and belongs to this one.
    return () => notice.current?.destroy();
  }, [check]);
  useOnReturn(check);

  return {certification, check, isChecking, isAsked, setIsAsked};
}
