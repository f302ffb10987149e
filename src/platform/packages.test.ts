import {packages} from './packages';

/** The phone's files: when each was written. */
const mockFiles = new Map<string, number>();
const mockFetch = jest.fn(async () => {});

jest.mock('expo-intent-launcher', () => ({}));
jest.mock('expo-file-system', () => {
  class File {
    readonly uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    get lastModified() {
      return mockFiles.get(this.uri) ?? null;
    }
    async move(to: File) {
      mockFiles.set(to.uri, mockFiles.get(this.uri)!);
      mockFiles.delete(this.uri);
    }
    // As on Android, where what has arrived of a broken download stays.
    static async downloadFileAsync(_address: string, to: File) {
      mockFiles.set(to.uri, Date.now());
      await mockFetch();
      return to;
    }
  }
  return {File, Paths: {cache: 'cache'}};
});

test('a package is fetched until it has arrived whole, and then not again that day', async () => {
  const wanted = {address: 'https://a.example/new.apk', fileName: 'new.apk'};
  mockFetch.mockRejectedValueOnce(new Error('cut off'));
  await expect(packages.download(wanted)).rejects.toThrow('cut off');
  for (const _press of [1, 2]) expect(await packages.download(wanted)).toBe('cache/new.apk');
  expect(mockFetch).toHaveBeenCalledTimes(2);

  mockFiles.set('cache/new.apk', Date.now() - 2 * 86_400_000);
  await packages.download(wanted);
  expect(mockFetch).toHaveBeenCalledTimes(3);
});
