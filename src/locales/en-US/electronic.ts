import type {electronic as model} from '../zh-CN/electronic';

export const electronic: Record<keyof typeof model, string> = {
  'electronic.error-tips': 'The contract could not be signed. Please sign again',
  'electronic.detail': 'Electronic contract',
  'electronic.determine': 'Confirm signing',
  'electronic.apply': 'Electronic Contract Application',
  'electronic.tips1': 'To ensure that the contract is legal and valid, please before submitting the order',
  'electronic.tips2': 'Submit electronic contract certification first',
  'electronic.tips3': 'Electronic documents and qualification documents have the same legal effect',
  'electronic.tips4': 'Electronic Signature Stamp Authentication',
  'electronic.tips5': 'Full recording, safe and convenient',
  'electronic.other': 'Other information',
  'electronic.confirm': 'Confirm',
  'electronic.data': 'Delivery date',
  'electronic.select': 'Tap to select',
  'electronic.pack': 'Packaging requirements',
  'electronic.fill': 'Tap to enter',
  'electronic.requirement': 'Other requirements',
};
