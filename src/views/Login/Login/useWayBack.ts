/** Only Android has a back key. */
export function useWayBack() {}
