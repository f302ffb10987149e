/** Why a call to another app failed: it is not on this phone. */
export class AppMissing extends Error {
  name = 'AppMissing';
}
