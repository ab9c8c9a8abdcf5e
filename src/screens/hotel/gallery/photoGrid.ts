import { getImageSizeAsync } from "@/platform/picture-size";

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

/** Pictures that can't be loaded are left out. */
export async function chunkInEqualSize(addresses: readonly string[], columns = 2): Promise<GridTile[][]> {
  const sizes = await Promise.allSettled(addresses.map((address) => getImageSizeAsync(address)));
  const tiles = sizes.flatMap((size, index) => {
    if (size.status === "rejected" || !size.value.width || !size.value.height) return [];
    const { width, height } = size.value;
    return { image: addresses[index]!, width, height, ratio: width / height };
  });
  return balanceColumns(tiles, columns);
}
