/** A picture that the browser holds (a `blob:` or `data:` address) as a part of a form. */
export async function pictureFile(uri: string, name: string, type: string): Promise<Blob> {
  const picture = await fetch(uri);
  return new File([await picture.blob()], name, {type});
}
