/*
 * Checks how uploadFile builds its request, by running it through PublicApi with request and
 * pictureFile mocked. A spy on FormData.append records the parts in the order they are added, and
 * the mocked request records the path and options that go with the finished form.
 */
import {request} from '@/services/request';
import {CustomApi, PublicApi} from '.';

// Jest hoists these mocks above the imports, so uploadFile already gets the mocked request when
// its module loads.
jest.mock('@/services/request', () => ({request: jest.fn(async () => ({code: 1000}))}));
jest.mock('./pictureFile', () => ({
  pictureFile: async (uri: string, name: string, type: string) => ({uri, name, type}),
}));

test('uploadFile sends all pictures in one form, with the type that each name tells', async () => {
  const append = jest.spyOn(FormData.prototype, 'append');
  // The names cover the cases of the extension pattern: plain, upper case (kept as it is), two
  // dots where the last one counts, and no dot, which gives the bare type image.
  const fileNames = ['a.png', 'B.JPG', 'a.b.webp', 'no-extension'];
  await PublicApi.uploadFile(
    '/support/file/upload/batch',
    fileNames.map(fileName => ({uri: `file:///${fileName}`, fileName})),
  );

  // Comparing the whole call list also proves the order and that nothing else was appended.
  expect(append.mock.calls).toEqual([
    ['file', {uri: 'file:///a.png', name: 'a.png', type: 'image/png'}],
    ['file', {uri: 'file:///B.JPG', name: 'B.JPG', type: 'image/JPG'}],
    ['file', {uri: 'file:///a.b.webp', name: 'a.b.webp', type: 'image/webp'}],
    ['file', {uri: 'file:///no-extension', name: 'no-extension', type: 'image'}],
  ]);
  expect(request).toHaveBeenCalledWith('/support/file/upload/batch', {
    method: 'post',
    data: expect.any(FormData),
    params: {fileType: 1},
    isUpload: true,
    timeout: 120_000,
    headers: {'Content-Type': 'multipart/form-data'},
  });
  expect(PublicApi.uploadFile).toBe(CustomApi.uploadFile);
});
