export interface PictureSize {
  width: number;
  height: number;
}

/** The size of a picture as its host serves it. Rejects when the picture can't be loaded. */
export type GetImageSizeAsync = (address: string) => Promise<PictureSize>;
