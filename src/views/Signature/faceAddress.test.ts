import {faceAddress} from './faceAddress';

test.each([
  ['https://face.example/auth', 'https://face.example/auth?linkingUri=velmora:///?'],
  ['https://face.example/auth?no=7', 'https://face.example/auth?no=7&linkingUri=velmora:///?'],
])('%s leads back to the app', (authUrl, address) => expect(faceAddress(authUrl)).toBe(address));
