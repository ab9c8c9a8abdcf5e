/** A picture for the map, in the pixels of the screen. */
export interface Drawing {
  image: ImageData;
  pixelRatio: number;
}

let ruler: CanvasRenderingContext2D | undefined;

export function getTextWidth(text: string, font: string): number {
  ruler ??= createCanvas(1, 1, font).context;
  ruler.font = font;
  return ruler.measureText(text).width;
}

/** A canvas measured in points, its text centred on the point where it is written. */
export function createCanvas(width: number, height: number, font: string) {
  const canvas = document.createElement("canvas");
  const pixelRatio = Math.max(window.devicePixelRatio, 1);
  canvas.width = Math.ceil(width * pixelRatio);
  canvas.height = Math.ceil(height * pixelRatio);
  const context = canvas.getContext("2d", { willReadFrequently: true })!;
  context.scale(pixelRatio, pixelRatio);
  context.imageSmoothingQuality = "high";
  context.font = font;
  context.textAlign = "center";
  context.textBaseline = "middle";
  const finish = (): Drawing => ({
    image: context.getImageData(0, 0, canvas.width, canvas.height),
    pixelRatio,
  });
  return { context, finish };
}
