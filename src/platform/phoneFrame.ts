/** A phone needs no frame. */
export const drawnInPhoneFrame = () => false;
