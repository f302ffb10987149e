/** By how much the gateway's clock is ahead of the phone's. */
let ahead = 0;

/** Takes over the time that a reply has brought, if it has brought one in milliseconds. */
export function followGateway(time: unknown) {
  const told = Number(time);
  if (told > 1e12) ahead = told - Date.now();
}

/** The time by which sales begin and groups end. A phone's own clock may be wrong. */
export const gatewayNow = () => Date.now() + ahead;
