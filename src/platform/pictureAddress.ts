/** A release build reaches nothing by http, and records may still name pictures that way. */
export const pictureAddress = (address: string) => (__DEV__ ? address : address.replace(/^http:/i, 'https:'));
