/** Pools, terraces, gardens and façades. */
import { darker, lighter, mix, type Drawing } from "../drawing";
import type { Mood } from "../mood";
import { lounger, palm, plant, ripples, shine, sky, skyline, tree, umbrella } from "../props";

const WATERS = ["#3fb3c4", "#2f9fc0", "#52c0bf", "#3a8fb7"];

function water(
  pen: Drawing,
  mood: Mood,
  points: [number, number][],
  box: [number, number, number, number],
): void {
  const colour = mix(mood.pick(WATERS, "water"), mood.hour.sky[0], mood.hour.isDark ? 0.35 : 0.08);
  const shape = `M${points.map((point) => point.join(" ")).join("L")}Z`;
  pen.polygon(points, darker(colour, 0.3));
  pen.inside(shape, () => {
    const [x, y, width, height] = box;
    pen.rect(
      x,
      y + 10,
      width,
      height,
      pen.fade([
        [0, lighter(colour, mood.hour.isDark ? 0.12 : 0.42)],
        [0.45, colour],
        [1, darker(colour, 0.16)],
      ]),
    );
    ripples(pen, mood, x, y + 10, width, height, mood.hour.isDark ? "#ffe2b0" : "#ffffff");
    if (mood.hour.isDark)
      for (const light of [0.2, 0.5, 0.8])
        shine(pen, x + width * light, y + height * 0.35, 190, "#bff4ee", 0.55);
  });
}

/** The hotel's wing beside the pool. */
function wing(pen: Drawing, mood: Mood, x: number, ground: number, width: number, height: number): void {
  const stone = mix(
    mood.pick(["#f4ebdf", "#f0d9c8", "#e8e4dc", "#e5d3bd"], "stone"),
    mood.hour.near,
    mood.hour.isDark ? 0.42 : 0.06,
  );
  pen.rect(
    x,
    ground - height,
    width,
    height,
    pen.fade([
      [0, lighter(stone, 0.1)],
      [1, darker(stone, 0.08)],
    ]),
  );
  pen.rect(x - 8, ground - height - 10, width + 16, 14, darker(stone, 0.14));
  const columns = Math.max(2, Math.round(width / 105));
  const rows = Math.max(2, Math.round(height / 130));
  const glass = mood.hour.isDark ? "#ffdf9e" : mix(mood.hour.sky[0], "#35576b", 0.45);
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      const [across, down] = [width / columns, height / rows];
      const [left, top] = [x + across * (column + 0.22), ground - height + down * (row + 0.2)];
      const isDim = mood.hour.isDark && mood.happens(0.35, `dim${row}/${column}`);
      const wide = across * 0.56;
      const high = down * 0.68;
      pen.path(
        `M${left} ${top + high}V${top + wide / 2}a${wide / 2} ${wide / 2} 0 0 1 ${wide} 0V${top + high}Z`,
        isDim ? darker(stone, 0.45) : glass,
      );
      pen.rect(left + wide / 2 - 1.5, top, 3, high, stone, { opacity: 0.8 });
      pen.rect(left - 7, top + high - 4, wide + 14, 7, darker(stone, 0.18));
    }
  }
}

export function pool(pen: Drawing, mood: Mood, kind: "garden" | "rooftop"): void {
  const horizon = 400;
  sky(pen, mood, 0, 0, 1200, horizon + 30);
  const flip = mood.happens(0.5, "flip");
  const place = (x: number) => (flip ? 1200 - x : x);
  if (kind === "rooftop") skyline(pen, mood, 0, horizon + 20, 1200, 230);
  else {
    const { hour } = mood;
    pen.path(`M0 ${horizon}V330q180 -70 380 -20t420 -26t400 20V${horizon}Z`, hour.far);
    for (let bush = 0; bush < 22; bush++)
      pen.circle(
        bush * 58,
        horizon - 6,
        mood.between(30, 62, `bush${bush}`),
        mix(mood.house.green, hour.near, mood.between(0.12, hour.isDark ? 0.7 : 0.4, `green${bush}`)),
      );
    wing(pen, mood, flip ? 820 : 0, horizon + 10, 380, mood.between(250, 330, "wing"));
  }
  // Terrace
  const deck = mix(
    mood.pick(["#e8dccb", "#d9c3a5", "#e4e0da"], "deck"),
    mood.hour.near,
    mood.hour.isDark ? 0.4 : 0.04,
  );
  pen.rect(
    0,
    horizon,
    1200,
    400,
    pen.fade([
      [0, darker(deck, 0.12)],
      [1, lighter(deck, 0.1)],
    ]),
  );
  for (const at of [440, 478, 540, 625, 730]) pen.line(`M0 ${at}H1200`, darker(deck, 0.2), 2, 0.35);
  if (kind === "rooftop") {
    pen.rect(0, horizon - 62, 1200, 66, mood.hour.sky[2], { opacity: 0.28 });
    for (let post = 0; post <= 1200; post += 150)
      pen.rect(post - 2, horizon - 64, 4, 66, "#ffffff", { opacity: 0.6 });
    pen.rect(0, horizon - 66, 1200, 5, "#ffffff", { opacity: 0.8 });
  }
  const edge = lighter(deck, 0.45);
  const basin: [number, number][] = [
    [place(330), 468],
    [place(1010), 468],
    [place(1200), 800],
    [place(90), 800],
  ];
  pen.polygon(
    [
      [place(314), 456],
      [place(1026), 456],
      [place(1232), 812],
      [place(50), 812],
    ],
    edge,
  );
  water(pen, mood, basin, [0, 468, 1200, 332]);
  // Ladder
  for (const x of [958, 996]) pen.line(`M${place(x)} 530V456q0 -26 ${flip ? -20 : 20} -26`, "#f4f4f4", 7);

  const cushion = mood.pick(
    ["#ffffff", lighter(mood.house.textile, 0.3), lighter(mood.house.accent, 0.25)],
    "cushion",
  );
  const shade = mood.pick([mood.house.accent, mood.house.textile, "#f6efe2"], "umbrella");
  if (kind === "garden") {
    palm(pen, mood, place(1080), 452, mood.between(0.9, 1.15, "palm"));
    palm(pen, mood, place(1160), 470, 0.8);
  } else plant(pen, mood, place(1130), 470, 1);
  umbrella(pen, place(600), 456, 0.8, shade);
  umbrella(pen, place(850), 456, 0.8, shade);
  for (const x of [500, 650, 800]) lounger(pen, place(x) - (flip ? 120 : 0), 456, 0.6, cushion);
  plant(pen, mood, place(60), 690, 1.35);
  if (mood.hour.isDark) for (const x of [120, 420, 720, 1080]) shine(pen, place(x), 452, 120, "#ffd790", 0.5);
}

export function terrace(pen: Drawing, mood: Mood): void {
  const horizon = 470;
  sky(pen, mood, 0, 0, 1200, horizon);
  skyline(pen, mood, 0, horizon, 1200, 250);
  const { house, hour } = mood;
  const deck = mix(house.wood, hour.near, hour.isDark ? 0.3 : 0.05);
  pen.rect(
    0,
    horizon,
    1200,
    330,
    pen.fade([
      [0, darker(deck, 0.25)],
      [1, lighter(deck, 0.08)],
    ]),
  );
  for (let board = -12; board <= 12; board++)
    pen.line(`M${600 + board * 70} ${horizon}L${600 + board * 168} 800`, darker(deck, 0.35), 2, 0.4);
  // Hedge along the edge
  for (let box = 0; box < 5; box++) {
    for (let leaf = 0; leaf < 9; leaf++)
      pen.circle(
        box * 250 + 18 + leaf * 27,
        horizon - 8 - mood.between(0, 22, `hedge${box}${leaf}`),
        22,
        mix(house.green, hour.near, (hour.isDark ? 0.35 : 0.05) + (leaf % 3) * 0.08),
      );
    pen.rect(box * 250 + 2, horizon - 14, 246, 56, mix("#efe5d6", hour.near, hour.isDark ? 0.4 : 0), {
      radius: 4,
    });
  }
  // Strings of lights
  for (const [from, to, sag] of [
    [0, 620, 95],
    [560, 1200, 105],
  ] as const) {
    const middle = (from + to) / 2;
    pen.line(`M${from} 96Q${middle} ${96 + sag * 2} ${to} 96`, darker(hour.near, 0.3), 3, 0.7);
    for (let bulb = 1; bulb < 10; bulb++) {
      const share = bulb / 10;
      const y = 96 + 4 * sag * share * (1 - share);
      shine(pen, from + (to - from) * share, y + 9, 46, "#ffdd94", hour.isDark ? 0.8 : 0.4);
      pen.circle(from + (to - from) * share, y + 10, 7, "#fff2cc");
    }
  }
  // Sofa, table, glasses
  const cloth = mood.pick(["#f5efe6", lighter(house.textile, 0.25)], "sofa");
  pen.ellipse(430, 720, 340, 26, "#000000", { opacity: 0.24 });
  pen.rect(130, 530, 600, 150, darker(cloth, 0.1), { radius: 26 });
  for (const seat of [0, 1, 2])
    pen.rect(
      150 + seat * 188,
      610,
      182,
      76,
      pen.fade([
        [0, lighter(cloth, 0.2)],
        [1, darker(cloth, 0.08)],
      ]),
      { radius: 18 },
    );
  for (const [index, x] of [186, 330, 600].entries())
    pen.rect(x, 556, 84, 70, index === 1 ? house.textile : house.accent, {
      radius: 16,
      turn: [index * 9 - 9, x + 42, 590],
    });
  pen.rect(112, 576, 44, 118, darker(cloth, 0.04), { radius: 20 });
  pen.rect(704, 576, 44, 118, darker(cloth, 0.04), { radius: 20 });
  for (const x of [150, 700]) pen.rect(x, 690, 12, 28, darker(house.wood, 0.3));
  pen.ellipse(900, 745, 130, 16, "#000000", { opacity: 0.24 });
  pen.rect(892, 655, 16, 84, house.metal);
  pen.ellipse(900, 652, 128, 24, darker(house.wood, 0.1));
  pen.ellipse(900, 646, 128, 24, lighter(house.wood, 0.12));
  for (const [x, drink] of [
    [850, house.accent],
    [930, "#f3cf73"],
  ] as const) {
    pen.path(
      `M${x - 20} 566H${x + 20}L${x + 3} 604V634H${x + 16}V640H${x - 16}V634H${x - 3}V604Z`,
      "#ffffff",
      { opacity: 0.55 },
    );
    pen.path(`M${x - 15} 576H${x + 15}L${x + 2} 602H${x - 2}Z`, drink);
  }
  plant(pen, mood, 1120, 735, 1.6);
}

export function garden(pen: Drawing, mood: Mood): void {
  sky(pen, mood, 0, 0, 1200, 430);
  const { hour, house } = mood;
  wing(pen, mood, 0, 520, 1200, 420);
  const lawn = mix(mood.pick(["#8db36b", "#7aa864", "#9dbb72"], "lawn"), hour.near, hour.isDark ? 0.5 : 0.05);
  pen.rect(
    0,
    510,
    1200,
    290,
    pen.fade([
      [0, darker(lawn, 0.18)],
      [1, lighter(lawn, 0.1)],
    ]),
  );
  pen.path(
    "M500 510H700Q690 640 860 800H340Q510 640 500 510Z",
    mix("#e9dcc4", hour.near, hour.isDark ? 0.4 : 0),
  );
  for (const [x, size] of [
    [150, 1.2],
    [1050, 1.25],
    [320, 0.85],
    [880, 0.85],
  ] as const)
    tree(pen, mood, x, 585, size);
  for (let hedge = 0; hedge < 20; hedge++) {
    const x = hedge < 10 ? hedge * 46 : 760 + (hedge - 10) * 48;
    pen.circle(x, 560, 28, mix(house.green, hour.near, 0.15 + (hedge % 3) * 0.08));
  }
  for (const side of [-1, 1]) {
    const x = 600 + side * 250;
    pen.ellipse(x, 702, 100, 12, "#000000", { opacity: 0.2 });
    pen.ellipse(x, 632, 92, 18, "#f7f2ea");
    pen.rect(x - 4, 634, 8, 66, "#e4dbcf");
    for (const chair of [-1, 1])
      pen.path(`M${x + chair * 118} 700V560q0 -16 ${-chair * 14} -16V640H${x + chair * 64}V700`, "none", {
        stroke: house.textile,
        width: 9,
      });
    pen.circle(x, 600, 16, house.accent);
    pen.circle(x + 12, 594, 12, lighter(house.accent, 0.3));
  }
  if (hour.isDark) for (const x of [440, 760]) shine(pen, x, 560, 170, "#ffd790", 0.6);
}

/** The street front. */
export function facade(pen: Drawing, mood: Mood): void {
  sky(pen, mood, 0, 0, 1200, 640);
  const { hour, house } = mood;
  skyline(pen, mood, 0, 640, 1200, 300);
  const tint = hour.isDark ? 0.4 : 0.04;
  const stone = mix(
    mood.pick(["#f1e4d0", "#e7cdb8", "#c98f74", "#e9e6df", "#d6dcd8", "#b7705c"], "stone"),
    hour.near,
    tint,
  );
  const [left, right, top, ground] = [230, 970, mood.between(70, 120, "height"), 640];
  const roof = mix("#5d6b78", hour.near, tint);
  const style = mood.whole(0, 2, "roof");
  if (style === 0) {
    pen.polygon(
      [
        [left - 8, top + 92],
        [left + 52, top - 12],
        [right - 52, top - 12],
        [right + 8, top + 92],
      ],
      roof,
    );
    for (let dormer = 0; dormer < 4; dormer++) {
      const x = left + 108 + dormer * 150;
      pen.path(`M${x} ${top + 84}V${top + 34}a29 26 0 0 1 58 0V${top + 84}Z`, lighter(stone, 0.12));
      pen.path(
        `M${x + 10} ${top + 84}V${top + 38}a19 18 0 0 1 38 0V${top + 84}Z`,
        hour.isDark ? "#ffdf9e" : mix(hour.sky[0], "#35576b", 0.5),
      );
    }
  }
  const wallTop = style === 0 ? top + 84 : top;
  pen.rect(
    left,
    wallTop,
    right - left,
    ground - wallTop,
    pen.fade([
      [0, lighter(stone, 0.12)],
      [1, darker(stone, 0.06)],
    ]),
  );
  pen.rect(left - 12, wallTop - 6, right - left + 24, 15, lighter(stone, 0.28));
  if (style === 2)
    for (let tuft = 0; tuft < 12; tuft++)
      pen.circle(
        left + 40 + tuft * 60,
        wallTop - 10,
        mood.between(10, 26, `tuft${tuft}`),
        mix(house.green, hour.near, tint),
      );
  const shutters = mood.happens(0.45, "shutters") ? mix(house.textile, hour.near, tint) : undefined;
  const flowers = mood.happens(0.6, "flowers");
  const rows = 4;
  const down = (ground - 155 - wallTop) / rows;
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < 6; column++) {
      const [x, y] = [left + 34 + column * 119, wallTop + 24 + row * down];
      const [wide, high] = [62, down - 30];
      const isLit = hour.isDark && mood.happens(0.65, `lit${row}/${column}`);
      const glass = isLit ? "#ffdf9e" : hour.isDark ? "#2b3152" : mix(hour.sky[0], "#2e4d60", 0.5);
      pen.rect(x - 6, y - 6, wide + 12, high + 12, lighter(stone, 0.3));
      pen.rect(
        x,
        y,
        wide,
        high,
        pen.fade([
          [0, lighter(glass, 0.18)],
          [1, glass],
        ]),
      );
      pen.rect(x + wide / 2 - 1.5, y, 3, high, lighter(stone, 0.3));
      if (shutters)
        for (const side of [x - 28, x + wide + 8])
          pen.rect(side, y - 2, 20, high + 4, shutters, { radius: 2 });
      pen.rect(x - 12, y + high + 2, wide + 24, 6, darker(stone, 0.2));
      if (flowers && row > 0)
        for (let bloom = 0; bloom < 6; bloom++)
          pen.circle(
            x - 4 + bloom * 14,
            y + high - 2,
            8,
            bloom % 2 ? mix(house.accent, hour.near, tint) : mix(house.green, hour.near, tint),
          );
    }
  }
  // Ground floor: awnings, shop windows, the door
  const cloth = mix(
    mood.pick([house.accent, house.textile, "#7c2f3a", "#264a4a"], "awning"),
    hour.near,
    tint * 0.6,
  );
  pen.rect(left, ground - 142, right - left, 142, darker(stone, 0.12));
  for (const x of [left + 30, right - 260]) {
    pen.rect(x, ground - 104, 230, 96, hour.isDark ? "#ffe2a6" : "#cfe0e4");
    pen.rect(x + 113, ground - 104, 5, 96, darker(stone, 0.35));
    for (let stripe = 0; stripe < 10; stripe++) {
      const at = x - 10 + stripe * 25;
      pen.path(`M${at + 3} ${ground - 142}h19l3 40a12.5 9 0 0 1 -25 0Z`, stripe % 2 ? "#fbf5ea" : cloth);
    }
  }
  const door = (left + right) / 2;
  if (hour.isDark) shine(pen, door, ground - 80, 210, "#ffd68c", 0.75);
  pen.path(`M${door - 74} ${ground}V${ground - 92}a74 66 0 0 1 148 0V${ground}Z`, lighter(stone, 0.3));
  pen.path(`M${door - 58} ${ground}V${ground - 88}a58 54 0 0 1 116 0V${ground}Z`, darker(house.wood, 0.1));
  for (const side of [-1, 1])
    pen.rect(door + (side < 0 ? -46 : 6), ground - 92, 40, 82, hour.isDark ? "#ffe6b3" : "#e6eef0", {
      radius: 4,
    });
  pen.rect(door - 70, ground - 176, 140, 30, cloth, { radius: 4 });
  pen.rect(door - 44, ground - 164, 88, 6, "#fff3d6", { radius: 3 });
  // Street
  pen.rect(
    0,
    ground,
    1200,
    160,
    pen.fade([
      [0, mix("#d8d2c8", hour.near, tint)],
      [0.32, mix("#c4bdb3", hour.near, tint)],
      [0.33, mix("#7d7b80", hour.near, tint)],
      [1, mix("#66656c", hour.near, tint)],
    ]),
  );
  pen.rect(door - 62, ground, 124, 52, mix(house.accent, "#7c2f3a", 0.4), { opacity: 0.85 });
  tree(pen, mood, 110, ground + 32, 1.25);
  tree(pen, mood, 1095, ground + 32, 1.3);
  for (const x of [door - 108, door + 108]) plant(pen, mood, x, ground + 12, 0.55, 2);
  for (const x of [196, 1006]) {
    pen.rect(x - 3, ground - 150, 6, 180, "#35363f");
    if (hour.isDark) shine(pen, x, ground - 160, 130, "#ffdf9e", 0.8);
    pen.path(`M${x - 13} ${ground - 178}h26l-6 32h-14Z`, hour.isDark ? "#ffefc8" : "#f2f4f1");
  }
}

export function daybed(pen: Drawing, mood: Mood): void {
  pool(pen, mood, "garden");
  const { house } = mood;
  const cloth = "#fbf7ef";
  pen.ellipse(600, 772, 330, 24, "#000000", { opacity: 0.25 });
  for (const x of [330, 858]) pen.rect(x, 350, 14, 410, darker(house.wood, 0.1));
  pen.rect(318, 338, 566, 16, darker(house.wood, 0.05));
  pen.path("M318 340Q600 290 884 340V362Q600 316 318 362Z", cloth);
  for (const [x, bend] of [
    [338, 46],
    [862, -46],
  ] as const)
    pen.path(`M${x} 352q${bend} 130 ${bend * 0.4} 250t${-bend * 0.2} 150h${bend * -0.5}Z`, cloth, {
      opacity: 0.92,
    });
  pen.rect(330, 660, 542, 80, darker(house.wood, 0.05), { radius: 8 });
  pen.rect(
    338,
    606,
    526,
    74,
    pen.fade([
      [0, "#ffffff"],
      [1, "#e6ddd0"],
    ]),
    { radius: 24 },
  );
  for (const [index, x] of [372, 486, 600, 714].entries())
    pen.rect(x, 548, 108, 84, index % 2 ? house.accent : lighter(house.textile, 0.2), {
      radius: 22,
      turn: [index * 5 - 8, x + 54, 590],
    });
}
