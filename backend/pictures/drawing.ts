/** A small pen for vector scenes of 1200 by 800 points. */
export const WIDTH = 1200;
export const HEIGHT = 800;

export type Stop = [at: number, colour: string, opacity?: number];
interface Look {
  opacity?: number;
  radius?: number;
  stroke?: string;
  width?: number;
  turn?: [degrees: number, x: number, y: number];
}

export interface Picture {
  svg: string;
  crop?: { left: number; top: number; right: number; bottom: number };
}

const short = (value: number) => Math.round(value * 10) / 10;

export class Drawing {
  private readonly definitions: string[] = [];
  private readonly shapes: string[] = [];
  /** Across the scene: what a picture taller than the scene must show. */
  focus = WIDTH / 2;

  private define(content: (id: string) => string): string {
    const id = `d${this.definitions.length}`;
    this.definitions.push(content(id));
    return `url(#${id})`;
  }

  private stops(stops: Stop[]): string {
    return stops
      .map(
        ([at, colour, opacity = 1]) =>
          `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
      )
      .join("");
  }

  /** From top to bottom, or along another direction in the shape's own box. */
  fade(stops: Stop[], [x1, y1, x2, y2]: [number, number, number, number] = [0, 0, 0, 1]): string {
    return this.define(
      (id) =>
        `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${this.stops(stops)}</linearGradient>`,
    );
  }

  glow(stops: Stop[]): string {
    return this.define((id) => `<radialGradient id="${id}">${this.stops(stops)}</radialGradient>`);
  }

  private look(fill: string, { opacity, stroke, width, turn }: Look): string {
    const parts = [`fill="${fill}"`];
    // Not the shape's own opacity: that needs a layer, which the renderer can't make for a shape outside the picture.
    if (opacity !== undefined)
      parts.push(
        `fill-opacity="${short(opacity * 100) / 100}" stroke-opacity="${short(opacity * 100) / 100}"`,
      );
    if (stroke)
      parts.push(
        `stroke="${stroke}" stroke-width="${width ?? 2}" stroke-linecap="round" stroke-linejoin="round"`,
      );
    if (turn) parts.push(`transform="rotate(${turn.map(short).join(" ")})"`);
    return parts.join(" ");
  }

  rect(x: number, y: number, width: number, height: number, fill: string, look: Look = {}): void {
    const box = `x="${short(x)}" y="${short(y)}" width="${short(Math.max(0, width))}" height="${short(Math.max(0, height))}"`;
    this.shapes.push(`<rect ${box} rx="${look.radius ?? 0}" ${this.look(fill, look)}/>`);
  }

  ellipse(x: number, y: number, across: number, down: number, fill: string, look: Look = {}): void {
    this.shapes.push(
      `<ellipse cx="${short(x)}" cy="${short(y)}" rx="${short(across)}" ry="${short(down)}" ${this.look(fill, look)}/>`,
    );
  }

  circle(x: number, y: number, radius: number, fill: string, look: Look = {}): void {
    this.ellipse(x, y, radius, radius, fill, look);
  }

  path(d: string, fill: string, look: Look = {}): void {
    this.shapes.push(`<path d="${d}" ${this.look(fill, look)}/>`);
  }

  polygon(points: [number, number][], fill: string, look: Look = {}): void {
    this.path(`M${points.map((point) => point.map(short).join(" ")).join("L")}Z`, fill, look);
  }

  line(d: string, stroke: string, width: number, opacity = 1): void {
    this.path(d, "none", { stroke, width, opacity });
  }

  /** Draws only what lies inside a shape, given as its path. */
  inside(shape: string, draw: () => void): void {
    const clip = this.define((id) => `<clipPath id="${id}"><path d="${shape}"/></clipPath>`);
    this.shapes.push(`<g clip-path="${clip}">`);
    draw();
    this.shapes.push("</g>");
  }

  moved(x: number, y: number, scale: number, draw: () => void): void {
    this.shapes.push(`<g transform="translate(${short(x)} ${short(y)}) scale(${scale})">`);
    draw();
    this.shapes.push("</g>");
  }

  /** The whole scene, large enough for a picture of this size, and the part of it to keep. */
  picture(width: number, height: number): Picture {
    const scale = Math.max(width / WIDTH, height / HEIGHT);
    const [across, down] = [Math.ceil(WIDTH * scale), Math.ceil(HEIGHT * scale)];
    const left = Math.round(Math.min(across - width, Math.max(0, this.focus * scale - width / 2)));
    const top = Math.floor((down - height) / 2);
    const size = `width="${across}" height="${down}" viewBox="0 0 ${WIDTH} ${HEIGHT}" preserveAspectRatio="none"`;
    return {
      svg: `<svg xmlns="http://www.w3.org/2000/svg" ${size}><defs>${this.definitions.join("")}</defs>${this.shapes.join("")}</svg>`,
      crop: { left, top, right: left + width, bottom: top + height },
    };
  }
}

const channels = (colour: string) => [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));

/** From the first colour (0) to the second (1). */
export function mix(first: string, second: string, share: number): string {
  const to = channels(second);
  const mixed = channels(first).map((from, index) => Math.round(from + (to[index]! - from) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, "0")).join("")}`;
}

export const lighter = (colour: string, share: number): string => mix(colour, "#ffffff", share);
export const darker = (colour: string, share: number): string => mix(colour, "#14101c", share);
