/**
 * Whether the gateway offers a newer version than the installed one. Parts are compared as numbers from the left;
 * parts that only the installed version has don't count.
 */
export function isNewerVersion(installed: string, offered: string): boolean {
  const installedParts = installed.split('.');
  for (const [index, part] of offered.split('.').entries()) {
    const difference = Number(part) - Number(installedParts[index] ?? 0);
    if (difference) return difference > 0;
  }
  return false;
}
