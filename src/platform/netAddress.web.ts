/** The browser asks for pictures by https by itself where it has to. */
export const netAddress = (address: string) => address;
