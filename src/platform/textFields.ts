/** Only a browser draws text fields in a way of its own. */
export const drawFieldsAsOnPhones = () => undefined;
