import type { PictureSize } from "@/platform/picture-size/types";

export interface GridTile {
  /** The picture's address. */
  image: string;
  width: number;
  height: number;
  /** Width by height. */
  ratio: number;
}

/**
 * Spreads pictures over columns of about the same height. A column takes every second, third … of them and ends with the
 * one that takes it past the height aimed at; what comes later has no place in the grid.
 */
export function balanceColumns(tiles: readonly GridTile[], count: number): GridTile[][] {
  const aim = tiles.reduce((sum, { height }) => sum + height, 0) / count;
  return Array.from({ length: count }, (_, first) => {
    const column: GridTile[] = [];
    let height = 0;
    for (let place = first; place < tiles.length && height <= aim; place += count) {
      column.push(tiles[place]!);
      height += tiles[place]!.height;
    }
    return column;
  });
}

/** By address: none until it is known, null for a picture that can't be loaded. */
export type PictureSizes = ReadonlyMap<string, PictureSize | null>;

/** As most photos are, for one whose size isn't known yet. */
const USUAL_SIZE = { width: 640, height: 427 };

/** Pictures that can't be loaded are left out. */
export function chunkInEqualSize(
  addresses: readonly string[],
  sizes: PictureSizes,
  columns = 2,
): GridTile[][] {
  const tiles = addresses.flatMap((image) => {
    const size = sizes.get(image);
    if (size === null) return [];
    const { width, height } = size ?? USUAL_SIZE;
    return { image, width, height, ratio: width / height };
  });
  return balanceColumns(tiles, columns);
}
