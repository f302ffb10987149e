/** Only Android has a back key. */
export function useBackToTabs() {}
