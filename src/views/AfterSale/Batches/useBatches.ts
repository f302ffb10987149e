import {useEffect, useState} from 'react';
import type {DeliveryBatch} from '@/api/types/afterSale';
import type {BottomButton} from '@/components/BottomBar';
import {useQuestion} from '@/components/Dialog/useQuestion';
import {formatMessage, questionOf} from '@/services/text';
import {useClosePage} from '@/services/useClosePage';
import {useSave} from '@/services/useSave';
import type {BatchPage} from './batchPages';

type Input = {
  page: BatchPage;
  batches: DeliveryBatch[];
  /** The buyer's own step. It stays as it was when the page opened, so that he can confirm one delivery after another. */
  step?: number;
  onRefresh?: () => void;
  /** Shows the deliveries as they are now, after a refusal. */
  recheck?: () => unknown;
};

/**
 * The deliveries of an application, the newest chosen at first, with the button that confirms the chosen one. Once the
 * last one is confirmed the page closes: the list beneath tells what comes next.
 */
export function useBatches({page: {confirmation}, batches, step, onRefresh, recheck}: Input) {
  const ask = useQuestion();
  const closePage = useClosePage();
  const [chosen, choose] = useState<string>();
  const [confirmed, setConfirmed] = useState<ReadonlySet<number>>(new Set());
  const shown = batches.map(batch =>
    confirmation && confirmed.has(batch.deliveryId)
      ? {
          ...batch,
          innerStatus: confirmation.done,
          innerStatusName: formatMessage({id: confirmation.doneName}),
        }
      : batch,
  );
  const active = shown.find(({batch}) => String(batch) === chosen) ?? shown.at(-1);

  const isDone = confirmed.size > 0 && !shown.some(({innerStatus}) => innerStatus === confirmation?.due);
  useEffect(() => {
    if (isDone) closePage();
  }, [isDone, closePage]);

  const [confirm, , sending] = useSave((deliveryId: number) => confirmation?.send(deliveryId), {
    keyOf: deliveryId => deliveryId,
    success: confirmation && formatMessage({id: confirmation.doneName}),
    tell(_, deliveryId) {
      setConfirmed(old => new Set(old).add(deliveryId));
      onRefresh?.();
    },
    recheck,
  });

  const button: BottomButton | undefined =
    confirmation && active?.innerStatus === confirmation.due && step === confirmation.step
      ? {
          label: formatMessage({id: confirmation.label}),
          loading: sending.has(active.deliveryId),
          onPress: () => ask(questionOf(confirmation.question), () => confirm(active.deliveryId)),
        }
      : undefined;
  return {batches: shown, active: active?.batch, choose, button};
}
