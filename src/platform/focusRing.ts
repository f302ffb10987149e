/** Only a browser draws a ring around the text field that has the focus. */
export const hideFocusRing = () => undefined;
