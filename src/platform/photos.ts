/** What cameras write. Only such files know where they were taken. */
export const isPhoto = (fileName: string) => /\.(jpe?g|hei[cf])$/i.test(fileName);

/** The longer side of a photo that is sent, in pixels. */
export const LONGEST_SIDE = 2560;
export const PHOTO_QUALITY = 0.85;
