/** The browser sees to it by itself. */
export const pictureAddress = (address: string) => address;
