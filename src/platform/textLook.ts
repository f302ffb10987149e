/** Only a browser draws texts and their fields in a way of its own. */
export const drawTextAsOnPhones = () => undefined;
