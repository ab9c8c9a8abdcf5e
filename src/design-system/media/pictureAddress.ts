import { settings } from "@/settings";

/** The widths that the picture service makes, in pixels. */
export type PictureWidth = 128 | 256 | 640 | 828 | 1080 | 1920;

/**
 * The address of a picture of the static host at the width wanted. Some records send the path with a leading "/", some
 * without. The service takes the inner address as it stands; only characters that would end it are escaped.
 */
export function pictureAddress(path: string, width: PictureWidth): string {
  const original = `${settings.staticContentHost}/${path.replace(/^\/+/, "")}`;
  return `${settings.webHost}/_vercel/image?url=${original.replace(/[&#+\s]/g, encodeURIComponent)}&w=${width}&q=75`;
}
