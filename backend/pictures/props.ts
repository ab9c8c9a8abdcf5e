/** Things that stand in several scenes. Positions are those of their feet unless said otherwise. */
import { darker, lighter, mix, type Drawing } from "./drawing";
import type { House, Mood } from "./mood";

/** The sky of the hour with its sun, filling a box. */
export function sky(pen: Drawing, mood: Mood, x: number, y: number, width: number, height: number): void {
  const { hour } = mood;
  const [top, middle, horizon] = hour.sky;
  pen.rect(
    x,
    y,
    width,
    height,
    pen.fade([
      [0, top],
      [0.55, middle],
      [1, horizon],
    ]),
  );
  const at = x + width * mood.between(0.2, 0.8, "sun");
  const high = hour.name === "noon" ? 0.2 : 0.62;
  const radius = Math.min(width, height) * 0.07;
  pen.circle(
    at,
    y + height * high,
    radius * 6,
    pen.glow([
      [0, hour.sun, 0.65],
      [0.25, hour.sun, 0.25],
      [1, hour.sun, 0],
    ]),
  );
  pen.circle(at, y + height * high, radius, hour.sun, { opacity: 0.95 });
  for (let cloud = 0; cloud < 3; cloud++) {
    const left = x + width * mood.between(0.05, 0.9, `cloud${cloud}`);
    const up = y + height * mood.between(0.1, 0.4, `cloud height${cloud}`);
    const size = height * mood.between(0.025, 0.05, `cloud size${cloud}`);
    const white = lighter(middle, 0.65);
    pen.ellipse(left, up, size * 4.5, size * 0.7, white, { opacity: 0.55 });
    pen.ellipse(left + size * 1.4, up - size * 0.5, size * 2.2, size * 0.9, white, { opacity: 0.55 });
  }
}

/** Rows of houses against the sky; `ground` is their lower edge. */
export function skyline(
  pen: Drawing,
  mood: Mood,
  x: number,
  ground: number,
  width: number,
  height: number,
): void {
  const { hour } = mood;
  for (const [row, colour] of [hour.far, hour.near].entries()) {
    const tall = height * (row === 0 ? 1 : 0.62);
    let left = x - 20;
    for (let house = 0; left < x + width; house++) {
      const what = `${row}/${house}`;
      const across = height * mood.between(0.22, 0.5, `width${what}`);
      const up = tall * mood.between(0.4, 1, `tall${what}`);
      const shade = mix(colour, hour.sky[1], mood.between(0, 0.22, `shade${what}`));
      pen.rect(left, ground - up, across + 1, up, shade);
      const roof = mood.whole(0, 4, `roof${what}`);
      if (roof === 0)
        pen.polygon(
          [
            [left, ground - up],
            [left + across / 2, ground - up - across * 0.3],
            [left + across, ground - up],
          ],
          shade,
        );
      if (roof === 1)
        pen.rect(left + across * 0.4, ground - up - height * 0.14, across * 0.08, height * 0.14, shade);
      windows(pen, mood, left, ground - up, across, up, what);
      left += across;
    }
  }
}

function windows(
  pen: Drawing,
  mood: Mood,
  x: number,
  y: number,
  width: number,
  height: number,
  what: string,
): void {
  const lit = mood.hour.isDark ? "#ffd98c" : lighter(mood.hour.sky[1], 0.4);
  const size = Math.max(4, width / 11);
  for (let row = 0; row * size * 2.4 < height - size * 2; row++) {
    for (let column = 0; column < 4; column++) {
      if (!mood.happens(mood.hour.isDark ? 0.5 : 0.75, `window${what}/${row}/${column}`)) continue;
      const left = x + width * 0.12 + column * width * 0.21;
      pen.rect(left, y + size * 1.6 + row * size * 2.4, size, size * 1.4, lit, {
        opacity: mood.hour.isDark ? 0.85 : 0.35,
      });
    }
  }
}

interface Opening {
  panes?: number;
  arch?: number;
  /** Windows in a row look out on one view, this wide. */ view?: { x: number; width: number };
}

/** A window with what is seen through it, in a frame. */
export function window(
  pen: Drawing,
  mood: Mood,
  x: number,
  y: number,
  width: number,
  height: number,
  opening: Opening = {},
): void {
  const { panes = 2, arch = 0, view = { x, width } } = opening;
  const frame = lighter(mood.house.panel, 0.55);
  const shape = (edge: number) => {
    const [left, top, right, bottom] = [x - edge, y - edge, x + width + edge, y + height + edge];
    return `M${left} ${bottom}V${top + arch}Q${left} ${top} ${left + arch} ${top}H${right - arch}Q${right} ${top} ${right} ${top + arch}V${bottom}Z`;
  };
  pen.path(shape(14), darker(mood.house.panel, 0.18), { opacity: 0.35 });
  pen.path(shape(10), frame);
  pen.inside(shape(0), () => {
    sky(pen, mood, view.x, y, view.width, height);
    skyline(pen, mood, view.x, y + height, view.width, height * 0.42);
    pen.polygon(
      [
        [x, y + height],
        [x + width * 0.35, y],
        [x + width * 0.5, y],
        [x + width * 0.15, y + height],
      ],
      "#ffffff",
      { opacity: 0.1 },
    );
  });
  for (let pane = 1; pane < panes; pane++) pen.rect(x + (width * pane) / panes - 4, y, 8, height, frame);
  pen.rect(x, y + height * 0.3 - 3, width, 6, frame);
  pen.rect(x - 20, y + height + 8, width + 40, 14, frame, { radius: 3 });
}

export function curtain(
  pen: Drawing,
  x: number,
  y: number,
  width: number,
  height: number,
  colour: string,
): void {
  const folds = Math.max(3, Math.round(width / 24));
  for (let fold = 0; fold < folds; fold++) {
    const left = x + (width * fold) / folds;
    const cloth = pen.fade(
      [
        [0, lighter(colour, 0.14)],
        [0.5, colour],
        [1, darker(colour, 0.2)],
      ],
      [0, 0, 1, 0],
    );
    pen.rect(left, y, width / folds + 0.6, height, cloth, { radius: 3 });
  }
}

/** Light that falls from a lamp or through a window. */
export function shine(
  pen: Drawing,
  x: number,
  y: number,
  radius: number,
  colour = "#ffe2a8",
  strength = 0.55,
): void {
  pen.circle(
    x,
    y,
    radius,
    pen.glow([
      [0, colour, strength],
      [0.4, colour, strength * 0.35],
      [1, colour, 0],
    ]),
  );
}

export function tableLamp(pen: Drawing, house: House, x: number, y: number, size = 1): void {
  shine(pen, x, y - 92 * size, 170 * size);
  pen.rect(x - 4 * size, y - 62 * size, 8 * size, 58 * size, house.metal);
  pen.ellipse(x, y - 3 * size, 24 * size, 6 * size, darker(house.metal, 0.15));
  const shade = pen.fade([
    [0, "#fff3d2"],
    [1, "#f9d79a"],
  ]);
  pen.polygon(
    [
      [x - 26 * size, y - 116 * size],
      [x + 26 * size, y - 116 * size],
      [x + 42 * size, y - 58 * size],
      [x - 42 * size, y - 58 * size],
    ],
    shade,
  );
}

export function pendant(pen: Drawing, house: House, x: number, y: number, size = 1, shape = 0): void {
  pen.rect(x - 1.5, 0, 3, y, darker(house.metal, 0.35));
  shine(pen, x, y + 24 * size, 150 * size, "#ffe0a0", 0.5);
  if (shape === 0) {
    pen.path(
      `M${x - 44 * size} ${y + 40 * size}Q${x - 40 * size} ${y} ${x} ${y}Q${x + 40 * size} ${y} ${x + 44 * size} ${y + 40 * size}Z`,
      house.metal,
    );
    pen.ellipse(x, y + 40 * size, 44 * size, 7 * size, "#fff0c4");
  } else if (shape === 1) {
    pen.circle(
      x,
      y + 26 * size,
      28 * size,
      pen.glow([
        [0, "#fffbe9"],
        [0.7, "#ffeab8"],
        [1, "#f7d692"],
      ]),
    );
  } else {
    pen.polygon(
      [
        [x - 14 * size, y],
        [x + 14 * size, y],
        [x + 36 * size, y + 54 * size],
        [x - 36 * size, y + 54 * size],
      ],
      "#f7e6c4",
    );
    pen.ellipse(x, y + 54 * size, 36 * size, 5 * size, "#fff7de");
  }
}

/** A plant in a pot. */
export function plant(
  pen: Drawing,
  mood: Mood,
  x: number,
  y: number,
  size: number,
  kind = mood.whole(0, 2, `plant${Math.round(x)}`),
): void {
  const { green, accent } = mood.house;
  pen.ellipse(x, y, 46 * size, 9 * size, "#000000", { opacity: 0.16 });
  const leaves = kind === 1 ? 9 : 11;
  for (let leaf = 0; leaf < leaves; leaf++) {
    const lean = (leaf / (leaves - 1) - 0.5) * (kind === 0 ? 150 : 120);
    const long = size * (150 + (leaf % 3) * 34 - Math.abs(lean) * 0.4);
    const colour = mix(green, leaf % 2 ? "#1f4034" : "#a9c98b", leaf % 2 ? 0.28 : 0.2);
    const wide = size * (kind === 1 ? 10 : kind === 0 ? 24 : 16);
    const foot = y - 70 * size;
    const d = `M${x} ${foot}Q${x - wide * 1.3} ${foot - long * 0.55} ${x} ${foot - long}Q${x + wide * 1.3} ${foot - long * 0.55} ${x} ${foot}Z`;
    pen.path(d, colour, { turn: [lean, x, foot] });
  }
  const pot = pen.fade(
    [
      [0, lighter(accent, 0.22)],
      [1, darker(accent, 0.22)],
    ],
    [0, 0, 1, 0],
  );
  pen.polygon(
    [
      [x - 38 * size, y - 78 * size],
      [x + 38 * size, y - 78 * size],
      [x + 28 * size, y],
      [x - 28 * size, y],
    ],
    pot,
  );
  pen.rect(x - 42 * size, y - 84 * size, 84 * size, 14 * size, lighter(accent, 0.12), { radius: 4 * size });
}

export function palm(pen: Drawing, mood: Mood, x: number, y: number, size: number): void {
  const lean = mood.between(-40, 40, `lean${Math.round(x)}`) * size;
  const top = y - 330 * size;
  const bark = mix("#8d6b4c", mood.hour.near, mood.hour.isDark ? 0.55 : 0.15);
  pen.line(`M${x} ${y}Q${x + lean * 0.2} ${y - 170 * size} ${x + lean} ${top}`, bark, 15 * size);
  const leaf = mix("#3f7d54", mood.hour.near, mood.hour.isDark ? 0.6 : 0.1);
  for (const [index, turn] of [-165, -140, -112, -80, -50, -24, -4, 22].entries()) {
    const colour = index % 2 ? lighter(leaf, 0.12) : leaf;
    const [at, up] = [x + lean, top];
    pen.path(
      `M${at} ${up}q${70 * size} ${-38 * size} ${150 * size} ${26 * size}q${-80 * size} ${-14 * size} ${-150 * size} ${-26 * size}Z`,
      colour,
      {
        turn: [turn + 14, at, up],
        stroke: colour,
        width: 7 * size,
      },
    );
  }
}

/** A tree with a round crown. */
export function tree(pen: Drawing, mood: Mood, x: number, y: number, size: number): void {
  const tint = mood.hour.isDark ? 0.55 : 0.12;
  const crown = mix(
    mood.pick(["#5c8f5a", "#6fa062", "#4d8063", "#8aa55a"], `tree${Math.round(x)}`),
    mood.hour.near,
    tint,
  );
  pen.ellipse(x, y, 60 * size, 9 * size, "#000000", { opacity: 0.16 });
  pen.rect(x - 6 * size, y - 120 * size, 12 * size, 120 * size, mix("#7a5b42", mood.hour.near, tint));
  pen.circle(x - 34 * size, y - 150 * size, 52 * size, darker(crown, 0.12));
  pen.circle(x + 34 * size, y - 156 * size, 54 * size, crown);
  pen.circle(x, y - 200 * size, 58 * size, lighter(crown, 0.08));
  pen.circle(x - 20 * size, y - 212 * size, 26 * size, lighter(crown, 0.2), { opacity: 0.5 });
}

export function umbrella(pen: Drawing, x: number, y: number, size: number, colour: string): void {
  pen.rect(x - 3 * size, y - 210 * size, 6 * size, 210 * size, "#e9dfd0");
  const top = y - 236 * size;
  const edge = y - 160 * size;
  pen.path(
    `M${x - 140 * size} ${edge}Q${x - 80 * size} ${top} ${x} ${top}Q${x + 80 * size} ${top} ${x + 140 * size} ${edge}Z`,
    colour,
  );
  pen.path(
    `M${x - 48 * size} ${edge}Q${x - 30 * size} ${top + 12 * size} ${x} ${top}Q${x + 30 * size} ${top + 12 * size} ${x + 48 * size} ${edge}Z`,
    lighter(colour, 0.55),
  );
}

export function lounger(pen: Drawing, x: number, y: number, size: number, cushion: string): void {
  pen.ellipse(x + 90 * size, y + 2 * size, 120 * size, 10 * size, "#000000", { opacity: 0.18 });
  for (const leg of [14, 165]) pen.rect(x + leg * size, y - 34 * size, 7 * size, 34 * size, "#a98461");
  pen.rect(x, y - 42 * size, 185 * size, 10 * size, "#b9936e", { radius: 4 * size });
  pen.rect(x + 52 * size, y - 60 * size, 134 * size, 20 * size, cushion, { radius: 9 * size });
  pen.polygon(
    [
      [x + 56 * size, y - 42 * size],
      [x + 50 * size, y - 62 * size],
      [x - 18 * size, y - 122 * size],
      [x - 34 * size, y - 106 * size],
    ],
    lighter(cushion, 0.08),
  );
  pen.rect(x - 30 * size, y - 122 * size, 44 * size, 20 * size, "#ffffff", {
    radius: 9 * size,
    turn: [42, x - 8 * size, y - 112 * size],
  });
}

export function candle(pen: Drawing, x: number, y: number, height: number): void {
  shine(pen, x, y - height - 8, 90, "#ffce7a", 0.6);
  pen.rect(
    x - 11,
    y - height,
    22,
    height,
    pen.fade([
      [0, "#fff6e2"],
      [1, "#e9d3b0"],
    ]),
    { radius: 4 },
  );
  pen.path(
    `M${x} ${y - height - 24}Q${x + 9} ${y - height - 8} ${x} ${y - height - 2}Q${x - 9} ${y - height - 8} ${x} ${y - height - 24}Z`,
    "#ffb84d",
  );
}

export function towels(pen: Drawing, x: number, y: number, size: number, colours: string[]): void {
  colours.forEach((colour, index) => {
    const up = y - (index + 1) * 24 * size;
    pen.rect(
      x - 62 * size,
      up,
      124 * size,
      23 * size,
      pen.fade([
        [0, lighter(colour, 0.3)],
        [1, darker(colour, 0.08)],
      ]),
      { radius: 11 * size },
    );
    pen.line(`M${x - 50 * size} ${up + 12 * size}H${x + 44 * size}`, darker(colour, 0.2), 1.5, 0.35);
  });
}

/** A floor of boards or tiles seen from the room, from its far edge to the lower edge of the picture. */
export function floor(pen: Drawing, top: number, colour: string, kind: "boards" | "tiles" | "plain"): void {
  pen.rect(
    0,
    top,
    1200,
    800 - top,
    pen.fade([
      [0, darker(colour, 0.2)],
      [0.35, colour],
      [1, lighter(colour, 0.1)],
    ]),
  );
  if (kind === "plain") return;
  const line = darker(colour, 0.3);
  for (let board = -14; board <= 14; board++)
    pen.line(`M${600 + board * 62} ${top}L${600 + board * 155} 800`, line, 2, 0.28);
  if (kind === "tiles")
    for (const at of [0.12, 0.3, 0.56, 0.9]) pen.line(`M0 ${top + (800 - top) * at}H1200`, line, 2, 0.28);
}

/** Water that reflects the sky. */
export function ripples(
  pen: Drawing,
  mood: Mood,
  x: number,
  y: number,
  width: number,
  height: number,
  colour = "#ffffff",
): void {
  for (let wave = 0; wave < 26; wave++) {
    const depth = mood.between(0.04, 0.97, `depth${wave}`);
    const long = width * mood.between(0.03, 0.1, `long${wave}`) * (0.4 + depth);
    const left = x + (width - long) * mood.between(0, 1, `left${wave}`);
    const up = y + height * depth;
    pen.line(
      `M${left} ${up}q${long / 4} ${-5 * depth} ${long / 2} 0t${long / 2} 0`,
      colour,
      1.5 + 2 * depth,
      0.32,
    );
  }
}
