/** Only a browser forgets how far a page is scrolled while another one covers it. */
export const hearScrollingOnScreen = () => undefined;
