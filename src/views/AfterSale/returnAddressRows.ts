import type {Journey} from '@/api/types/afterSale';
import type {InfoRow} from '@/components/InfoList';

/** Where goods go back to, and who takes them there. */
export const returnAddressRows = (back?: Journey | null): InfoRow[] => [
  {label: 'formInfo.address.sendBack', extra: back?.receiveAddress, isWhole: true},
  {label: 'formInfo.address.peopleReceipt', extra: back?.receiveUserName},
  {label: 'formInfo.address.tel', extra: back?.receiveUserTel},
];
