/** A release build reaches nothing by http, and records may still name pictures, films and pages that way. */
export const netAddress = (address: string) => (__DEV__ ? address : address.replace(/^http:/i, 'https:'));
