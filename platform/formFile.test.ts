import { toFormFile } from './formFile.web';

test('a browser sends the picked file itself, under its own name and type', async () => {
  const fetch = jest.spyOn(globalThis, 'fetch');
  fetch.mockResolvedValue({ blob: async () => new Blob(['RC']) } as Response);
  const picked = { uri: 'blob:photo', name: 'rc.jpg', type: 'image/jpeg' };
  const form = new FormData();
  form.append('file', await toFormFile(picked));
  const file = form.get('file') as unknown as File;
  expect([file.name, file.type, await file.text()]).toEqual(['rc.jpg', 'image/jpeg', 'RC']);
});
