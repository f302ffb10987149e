import {File} from 'expo-file-system';

/** A picture on the phone as a part of a form. It is read only when the form is sent. */
export async function pictureFile(uri: string, name: string, type: string): Promise<Blob> {
  // The phone's fetch asks a part for these three fields and for nothing else that a Blob has.
  return {name, type, bytes: () => new File(uri).bytes()} as Partial<Blob> as Blob;
}
