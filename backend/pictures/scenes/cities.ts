/** Towns by their best-known shapes. */
import { darker, lighter, mix, type Drawing } from "../drawing";
import type { Mood } from "../mood";
import { ripples, sky, skyline, tree } from "../props";

type Landmark = (pen: Drawing, colour: string, x: number, ground: number) => void;

const LANDMARKS: Record<string, Landmark> = {
  paris: (pen, colour, x, ground) => {
    pen.path(
      `M${x - 118} ${ground}Q${x - 30} ${ground - 190} ${x - 12} ${ground - 470}H${x + 12}Q${x + 30} ${ground - 190} ${x + 118} ${ground}H${x + 70}a70 82 0 0 0 -140 0Z`,
      colour,
    );
    pen.rect(x - 3, ground - 520, 6, 60, colour);
    for (const [up, wide] of [
      [140, 72],
      [265, 40],
      [452, 18],
    ] as const)
      pen.rect(x - wide, ground - up, wide * 2, 12, darker(colour, 0.15));
    for (let cross = 0; cross < 6; cross++) {
      const [up, wide] = [160 + cross * 46, 44 - cross * 6];
      pen.line(
        `M${x - wide} ${ground - up}L${x + wide} ${ground - up - 40}M${x + wide} ${ground - up}L${x - wide} ${ground - up - 40}`,
        lighter(colour, 0.25),
        3,
        0.7,
      );
    }
  },
  london: (pen, colour, x, ground) => {
    pen.rect(x - 42, ground - 360, 84, 360, colour);
    pen.rect(x - 50, ground - 400, 100, 100, darker(colour, 0.08));
    pen.polygon(
      [
        [x - 50, ground - 400],
        [x + 50, ground - 400],
        [x, ground - 510],
      ],
      darker(colour, 0.22),
    );
    pen.circle(x, ground - 350, 36, "#fff3d2");
    pen.line(
      `M${x} ${ground - 350}V${ground - 374}M${x} ${ground - 350}L${x + 17} ${ground - 342}`,
      "#33313c",
      5,
    );
    for (const side of [-24, -4, 16]) pen.rect(x + side, ground - 285, 9, 265, darker(colour, 0.16));
    pen.rect(x + 42, ground - 130, 330, 130, darker(colour, 0.05));
    for (let spire = 0; spire < 7; spire++)
      pen.polygon(
        [
          [x + 52 + spire * 46, ground - 130],
          [x + 72 + spire * 46, ground - 130],
          [x + 62 + spire * 46, ground - 172],
        ],
        colour,
      );
  },
  "new-york": (pen, colour, x, ground) => {
    for (const [wide, high] of [
      [92, 300],
      [68, 400],
      [44, 470],
    ] as const)
      pen.rect(x - wide, ground - high, wide * 2, high, mix(colour, "#ffffff", (470 - high) / 1600));
    pen.polygon(
      [
        [x - 22, ground - 470],
        [x + 22, ground - 470],
        [x, ground - 600],
      ],
      colour,
    );
    for (let row = 0; row < 18; row++)
      for (const side of [-30, -12, 6, 24])
        pen.rect(x + side, ground - 450 + row * 24, 7, 13, "#ffe1a0", { opacity: 0.75 });
  },
  singapore: (pen, colour, x, ground) => {
    for (const side of [-150, -10, 130])
      pen.polygon(
        [
          [x + side - 42, ground],
          [x + side - 22, ground - 330],
          [x + side + 26, ground - 330],
          [x + side + 52, ground],
        ],
        colour,
      );
    pen.path(
      `M${x - 250} ${ground - 326}Q${x} ${ground - 384} ${x + 262} ${ground - 340}Q${x} ${ground - 300} ${x - 250} ${ground - 326}Z`,
      darker(colour, 0.15),
    );
  },
};

/** A tower with a dome, which many towns have. */
const dome: Landmark = (pen, colour, x, ground) => {
  pen.rect(x - 130, ground - 190, 260, 190, colour);
  pen.path(
    `M${x - 92} ${ground - 190}V${ground - 240}a92 100 0 0 1 184 0V${ground - 190}Z`,
    darker(colour, 0.08),
  );
  pen.rect(x - 16, ground - 380, 32, 46, colour);
  pen.polygon(
    [
      [x - 16, ground - 380],
      [x + 16, ground - 380],
      [x, ground - 436],
    ],
    darker(colour, 0.16),
  );
  for (let column = 0; column < 8; column++)
    pen.rect(x - 112 + column * 30, ground - 160, 13, 150, lighter(colour, 0.2));
};

export function town(pen: Drawing, mood: Mood, key: string): void {
  const ground = 600;
  const { hour, house } = mood;
  sky(pen, mood, 0, 0, 1200, ground);
  skyline(pen, mood, 0, ground, 1200, 240);
  const landmark = LANDMARKS[key] ?? dome;
  landmark(pen, mix(hour.near, hour.isDark ? "#ffcf9a" : "#5c4a4a", hour.isDark ? 0.3 : 0.35), 600, ground);
  for (let crown = 0; crown < 27; crown++)
    pen.circle(
      crown * 47,
      ground - 4,
      mood.between(18, 40, `crown${crown}`),
      mix(house.green, hour.near, mood.between(0.2, 0.55, `green${crown}`)),
    );
  pen.rect(0, ground, 1200, 26, mix("#efe4d2", hour.near, 0.35));
  const river = mix(hour.sky[0], hour.near, 0.25);
  pen.rect(
    0,
    ground + 24,
    1200,
    180,
    pen.fade([
      [0, mix(hour.sky[2], river, 0.35)],
      [1, river],
    ]),
  );
  ripples(pen, mood, 0, ground + 24, 1200, 176, hour.sky[2]);
  tree(pen, mood, 90, ground + 14, 1.25);
  tree(pen, mood, 1120, ground + 14, 1.3);
}

/** The way to the airport, for hotels with a shuttle. */
export function shuttle(pen: Drawing, mood: Mood): void {
  const ground = 610;
  sky(pen, mood, 0, 0, 1200, ground);
  skyline(pen, mood, 0, ground, 1200, 170);
  const { house, hour } = mood;
  pen.rect(
    0,
    ground,
    1200,
    190,
    pen.fade([
      [0, mix("#8b8a90", hour.near, 0.3)],
      [1, mix("#63626b", hour.near, 0.2)],
    ]),
  );
  for (let dash = 0; dash < 9; dash++) pen.rect(dash * 150, 752, 80, 9, "#f7edcf", { radius: 4 });
  // Aeroplane
  pen.path("M470 210Q610 176 760 190Q800 196 806 210Q800 224 760 230Q610 244 470 210Z", "#ffffff");
  pen.polygon(
    [
      [470, 210],
      [440, 142],
      [476, 146],
      [524, 198],
    ],
    house.accent,
  );
  pen.polygon(
    [
      [600, 216],
      [540, 300],
      [572, 302],
      [680, 220],
    ],
    "#dfe5ea",
  );
  pen.polygon(
    [
      [620, 190],
      [596, 142],
      [616, 142],
      [684, 190],
    ],
    "#e9eef1",
  );
  for (let pane = 0; pane < 10; pane++) pen.circle(560 + pane * 18, 202, 4, "#6d8fa8");
  // Bus
  pen.ellipse(600, 722, 250, 18, "#000000", { opacity: 0.26 });
  pen.rect(
    370,
    498,
    460,
    208,
    pen.fade([
      [0, "#ffffff"],
      [1, "#e7e1d8"],
    ]),
    { radius: 34 },
  );
  pen.rect(370, 628, 460, 40, house.accent);
  for (let pane = 0; pane < 4; pane++)
    pen.rect(394 + pane * 92, 524, 80, 78, mix(hour.sky[0], "#2f5063", 0.35), { radius: 10 });
  pen.rect(764, 524, 60, 128, mix(hour.sky[0], "#2f5063", 0.25), { radius: 12 });
  for (const x of [462, 736]) {
    pen.circle(x, 706, 38, "#2c2d35");
    pen.circle(x, 706, 17, "#d7d9de");
  }
}
