/** Whether an address or an invoice title is the member's default. Some services write the mark as text. */
export const hasDefaultMark = ({isDefault}: {isDefault?: number | string | boolean | null}) =>
  Number(isDefault) === 1;
