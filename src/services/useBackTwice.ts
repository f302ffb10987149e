/** Only Android has a back key that could leave the app by mistake. */
export function useBackTwice(_onFirstPress?: () => void) {}
