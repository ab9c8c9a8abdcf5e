/** Things to eat and drink, and what makes a body feel well. */
import { darker, lighter, mix, type Drawing } from "../drawing";
import type { Mood } from "../mood";
import { candle, floor, pendant, plant, shine, towels, window } from "../props";

/** Breakfast from above. */
export function breakfast(pen: Drawing, mood: Mood): void {
  // Everything lies flat on the table, so painting order decides what rests on what: cloth, then
  // plates, then food. Only centre lines go through at; sizes and most small offsets stay
  // unmirrored.
  const { house } = mood;
  const top = mood.pick(
    [house.wood, "#f3ede4", mix(house.textile, "#ffffff", 0.7), lighter(house.floor, 0.1)],
    "table",
  );
  pen.rect(
    0,
    0,
    1200,
    800,
    pen.fade(
      [
        [0, lighter(top, 0.12)],
        [1, darker(top, 0.08)],
      ],
      [0, 0, 1, 1],
    ),
  );
  for (let board = 0; board < 8; board++) pen.line(`M0 ${60 + board * 104}H1200`, darker(top, 0.2), 2, 0.25);
  const flip = mood.happens(0.5, "flip");
  const at = (x: number) => (flip ? 1200 - x : x);
  // Builds a plate from a shadow shifted down and right, a rim, and a paler well at 0.74 of the
  // radius, so a radius of 190 leaves a well of about 141. The food has to be drawn after the
  // call.
  const plate = (x: number, y: number, radius: number, rim = "#ffffff") => {
    pen.circle(x + 9, y + 14, radius, "#000000", { opacity: 0.15 });
    pen.circle(x, y, radius, rim);
    pen.circle(
      x,
      y,
      radius * 0.74,
      pen.glow([
        [0, "#ffffff"],
        [0.85, "#f4f0ea"],
        [1, "#e2dbd1"],
      ]),
    );
  };
  // Linen and flowers
  pen.rect(at(600) - 330, 130, 660, 540, mix(house.textile, "#ffffff", 0.62), {
    radius: 6,
    turn: [flip ? 3 : -3, 600, 400],
  });
  // Croissants
  plate(at(470), 400, 190);
  for (const [x, y, turn] of [
    [-56, -34, -24],
    [58, 44, 28],
  ] as const) {
    // The plate's centre is mirrored but the two offsets are not, so the pair keeps its
    // arrangement on either side. Each outline turns about its own middle.
    const [left, up] = [at(470) + x, 400 + y];
    const crust = pen.fade([
      [0, "#f0b869"],
      [0.6, "#d98e3f"],
      [1, "#b06a28"],
    ]);
    pen.path(
      `M${left - 92} ${up + 28}Q${left - 70} ${up - 54} ${left} ${up - 56}Q${left + 70} ${up - 54} ${left + 92} ${up + 28}Q${left + 62} ${up + 18} ${left + 44} ${up + 26}Q${left} ${up - 4} ${left - 44} ${up + 26}Q${left - 62} ${up + 18} ${left - 92} ${up + 28}Z`,
      crust,
      { turn: [turn, left, up] },
    );
    // The creases begin lower towards the tips to follow the rounded back: 44 above the middle at
    // 16 out, but 36.5 above it at 46 out.
    for (const fold of [-46, -16, 16, 46])
      pen.line(
        `M${left + fold} ${up - 48 + Math.abs(fold) * 0.25}q${fold * 0.18} 26 ${fold * 0.08} 52`,
        "#9c5a20",
        3.5,
        0.5,
      );
  }
  // Coffee
  plate(at(800), 270, 108, lighter(house.accent, 0.35));
  pen.circle(at(800), 270, 66, "#ffffff");
  pen.circle(
    at(800),
    270,
    56,
    pen.glow([
      [0, "#d9a06a"],
      [0.7, "#a8683a"],
      [1, "#7b4824"],
    ]),
  );
  pen.path(`M${at(800)} 300q-32 -20 -22 -42q12 -14 22 2q10 -16 22 -2q10 22 -22 42Z`, "#f6e3c8", {
    opacity: 0.9,
  });
  // A rectangle is placed by its left edge, so mirroring the handle needs its width too: 60 to 100
  // on the right becomes -100 to -60 on the left.
  pen.rect(at(800) + (flip ? -100 : 60), 262, 40, 16, "#ffffff", { radius: 8 });
  // Juice
  pen.circle(at(1010) + 8, 412, 62, "#000000", { opacity: 0.14 });
  pen.circle(at(1010), 400, 62, "#ffffff", { opacity: 0.65 });
  pen.circle(at(1010), 400, 52, "#ffad3b");
  pen.path(`M${at(1010) - 30} 380a46 46 0 0 1 40 -22`, "none", { stroke: "#ffffff", width: 6, opacity: 0.6 });
  // Fruit
  plate(at(800), 570, 142, lighter(house.green, 0.35));
  const fruits = ["#e4574c", "#7a4b8e", "#f1c14b", "#8dbb55", "#e98a62"];
  for (let fruit = 0; fruit < 13; fruit++) {
    // A step of 2.4 radians is close to the golden angle, so the fruits spiral outwards without
    // lining up in spokes. The last lies 26 + 12 * 5.4 = 90.8 from the middle and has a radius of
    // 22, which keeps it within the plate's 142.
    const angle = fruit * 2.4;
    const far = 26 + fruit * 5.4;
    const [x, y] = [at(800) + Math.cos(angle) * far, 570 + Math.sin(angle) * far];
    // The remainder wraps the index round the list: fruit 4 with an offset of 3 gives 7 % 5 = 2,
    // the yellow one. That keeps it within the list, which is what the non-null mark relies on.
    const colour = fruits[(fruit + mood.whole(0, 4, "fruit")) % fruits.length]!;
    pen.circle(
      x,
      y,
      22 - (fruit % 3) * 3,
      pen.fade([
        [0, lighter(colour, 0.25)],
        [1, darker(colour, 0.12)],
      ]),
    );
  }
  // Cutlery and butter
  pen.rect(at(235) - 6, 250, 12, 300, house.metal, { radius: 6 });
  pen.rect(at(235) - 14, 250, 28, 120, house.metal, { radius: 13 });
  pen.rect(at(185) - 5, 270, 10, 280, house.metal, { radius: 5 });
  for (const tine of [-13, -4, 5]) pen.rect(at(185) + tine, 230, 5, 74, house.metal, { radius: 2 });
  pen.rect(at(590) - 44, 156, 88, 58, "#ffffff", { radius: 12 });
  pen.rect(at(590) - 26, 168, 52, 32, "#ffe28a", { radius: 5 });
  for (const [x, y] of [
    [96, 96],
    [1108, 690],
    [1120, 110],
  ] as const) {
    // A petal is drawn 30 above the flower's centre and swung about that centre in steps of 51
    // degrees, so seven nearly close the circle. The disc follows to cover the inner ends.
    for (let petal = 0; petal < 7; petal++)
      pen.ellipse(at(x), y - 30, 14, 32, petal % 2 ? house.accent : lighter(house.accent, 0.3), {
        turn: [petal * 51, at(x), y],
      });
    pen.circle(at(x), y, 14, "#ffe39a");
  }
}

export function restaurant(pen: Drawing, mood: Mood): void {
  const { house } = mood;
  const floorAt = 540;
  pen.rect(
    0,
    0,
    1200,
    floorAt,
    pen.fade([
      [0, darker(house.wall, 0.12)],
      [1, house.wall],
    ]),
  );
  floor(pen, floorAt, house.floor, "boards");
  // The three windows receive the same view range, the full width of the scene, and not a range of
  // their own.
  for (const x of [70, 450, 830])
    window(pen, mood, x, 60, 300, 320, { panes: 3, view: { x: 0, width: 1200 } });
  pen.rect(0, 470, 1200, 74, darker(house.textile, 0.1));
  // Nine backs at a pitch of 135 reach 1211, so the row fills the wall without a gap at the right.
  // They are painted over the upper part of the bench.
  for (let seat = 0; seat < 9; seat++)
    pen.rect(
      seat * 135 + 4,
      398,
      127,
      92,
      pen.fade([
        [0, lighter(house.textile, 0.14)],
        [1, house.textile],
      ]),
      { radius: 16 },
    );
  const lamp = mood.whole(0, 2, "lamp");
  // Each pass paints a complete table group, from the lamp and chairs to the candle. Neighbouring
  // groups overlap: chairs reach 214 from the table's middle, so the first group ends at 434 and
  // the second starts at 386, with the later one in front.
  for (const x of [220, 600, 980]) {
    pendant(pen, house, x, 150, 1, lamp);
    pen.ellipse(x, 752, 165, 18, "#000000", { opacity: 0.22 });
    for (const chair of [-1, 1]) {
      pen.rect(x + chair * 168 - 42, 556, 84, 104, darker(house.accent, 0.05), { radius: 26 });
      pen.rect(x + chair * 168 - 46, 636, 92, 30, lighter(house.accent, 0.08), { radius: 13 });
      for (const leg of [-34, 28]) pen.rect(x + chair * 168 + leg, 664, 7, 86, darker(house.wood, 0.35));
    }
    // The cloth is 142 wide to each side and the chairs begin at 126, so painting it after them
    // makes them look pushed under the table.
    pen.path(
      `M${x - 142} 560H${x + 142}L${x + 124} 742H${x - 124}Z`,
      pen.fade([
        [0, "#ffffff"],
        [1, "#dfd8cf"],
      ]),
    );
    for (const fold of [-90, -30, 34, 92])
      pen.line(`M${x + fold} 582L${x + fold * 0.9} 738`, "#c4bbb0", 3, 0.5);
    // The oval top hides the straight upper edge of the cloth. Its lowest point, 560 + 22, is
    // where the folds begin.
    pen.ellipse(x, 560, 144, 22, "#ffffff");
    for (const side of [-1, 1]) {
      pen.ellipse(x + side * 76, 560, 40, 8, "#ece5da");
      pen.path(`M${x + side * 30 - 13} 500h26q0 30 -11 34v22h10v4h-24v-4h10v-22q-11 -4 -11 -34Z`, "#ffffff", {
        opacity: 0.75,
      });
      // The wine follows the glass and starts 12 below its brim, leaving an empty band above it.
      pen.path(`M${x + side * 30 - 11} 512h22q-2 18 -11 20q-9 -2 -11 -20Z`, "#a3263c", { opacity: 0.85 });
    }
    candle(pen, x, 560, 34);
  }
}

export function bar(pen: Drawing, mood: Mood): void {
  const { house } = mood;
  // The room's darkness comes from the house textile, so it changes with the palette; the lit bays
  // then stand out against it.
  const back = darker(house.textile, 0.5);
  pen.rect(
    0,
    0,
    1200,
    800,
    pen.fade([
      [0, darker(back, 0.25)],
      [1, back],
    ]),
  );
  const glass = ["#d98d3c", "#7fae8b", "#b8473f", "#e9d5a0", "#5f7fa8", "#8a5a34", "#cfe1dc"];
  for (let bay = 0; bay < 3; bay++) {
    const x = 90 + bay * 350;
    const shape = `M${x} 470V150a160 110 0 0 1 320 0V470Z`;
    // The metal arch is 12 larger than the opening on both radii and is painted first, so a rim
    // remains visible once the bay is filled.
    pen.path(`M${x - 12} 470V150a172 122 0 0 1 344 0V470Z`, house.metal);
    pen.inside(shape, () => {
      pen.rect(
        x,
        30,
        320,
        450,
        pen.glow([
          [0, "#ffdc95"],
          [0.7, "#c9803f"],
          [1, "#7a4524"],
        ]),
      );
      for (let shelf = 0; shelf < 3; shelf++) {
        const y = 230 + shelf * 112;
        for (let bottle = 0; bottle < 11; bottle++) {
          // Bay, shelf and bottle numbers are joined without a separator. This stays unambiguous
          // while bay and shelf have one digit; with more, bay 1 shelf 11 and bay 11 shelf 1 would
          // share keys.
          const colour = mood.pick(glass, `bottle${bay}${shelf}${bottle}`);
          const high = mood.between(52, 84, `high${bay}${shelf}${bottle}`);
          const left = x + 14 + bottle * 27;
          // y is the shelf line and the bottle is built upwards from it. Body and neck overlap by
          // 0.08 of the height so that no gap shows: at 80 high the body is 52.8 tall and the neck
          // begins 46.4 up. The tallest, 84, still fits the 112 between shelves.
          pen.rect(left, y - high * 0.66, 20, high * 0.66, colour, { radius: 5, opacity: 0.92 });
          pen.rect(left + 7, y - high, 6, high * 0.42, colour, { radius: 2 });
          pen.rect(left + 3, y - high * 0.42, 14, high * 0.2, "#fff3da", { opacity: 0.8 });
        }
        pen.rect(x, y, 320, 9, darker(house.wood, 0.3));
      }
    });
  }
  const lamp = mood.whole(0, 2, "lamp");
  for (const x of [250, 600, 950]) pendant(pen, house, x, 190, 0.85, lamp);
  pen.rect(
    0,
    506,
    1200,
    230,
    pen.fade([
      [0, house.wood],
      [1, darker(house.wood, 0.4)],
    ]),
  );
  for (let panel = 24; panel < 1200; panel += 146)
    pen.rect(panel, 546, 122, 160, "none", { stroke: darker(house.wood, 0.4), width: 4, radius: 6 });
  // The counter top starts at -10 and ends at 1210 so that its rounded corners fall outside the
  // scene. It covers the upper edge of the front, and the floor strip painted next covers the
  // lower 6.
  pen.rect(
    -10,
    484,
    1220,
    28,
    pen.fade([
      [0, "#f7efe3"],
      [1, "#cbbba6"],
    ]),
    { radius: 6 },
  );
  pen.rect(0, 730, 1200, 70, darker(house.floor, 0.45));
  for (const [x, drink] of [
    [380, house.accent],
    [700, "#f0c95b"],
    [812, "#d8576b"],
  ] as const) {
    // The glass ends at 484, the upper edge of the counter, so moving the counter means moving
    // these paths. The drink is a smaller cone laid over the bowl.
    pen.path(
      `M${x - 34} 400H${x + 34}L${x + 4} 446V476H${x + 22}V484H${x - 22}V476H${x - 4}V446Z`,
      "#ffffff",
      { opacity: 0.5 },
    );
    pen.path(`M${x - 26} 412H${x + 26}L${x + 3} 444H${x - 3}Z`, drink);
    pen.circle(x + 24, 402, 9, "#c7d66d");
  }
  // The stools are painted after counter and floor because they stand in front of both. The seat
  // overlaps the pole by 2 and hides its end.
  for (const x of [170, 420, 670, 920, 1130]) {
    pen.rect(x - 4, 640, 8, 128, house.metal);
    pen.ellipse(x, 770, 46, 7, darker(house.metal, 0.3));
    pen.rect(
      x - 52,
      610,
      104,
      32,
      pen.fade([
        [0, lighter(house.accent, 0.12)],
        [1, darker(house.accent, 0.2)],
      ]),
      { radius: 14 },
    );
  }
}

export function spa(pen: Drawing, mood: Mood): void {
  const { house } = mood;
  const stone = mood.pick(["#4b443f", "#3d4a47", "#5a4d44", "#6d6258"], "stone");
  const floorAt = 520;
  pen.rect(
    0,
    0,
    1200,
    floorAt,
    pen.fade([
      [0, darker(stone, 0.35)],
      [1, stone],
    ]),
  );
  const style = mood.whole(0, 1, "wall");
  // Slats are 13 wide at a pitch of 24.4, so the stone gradient painted before shows between them.
  // Their tone repeats every third slat: 0.15, 0.21, 0.27.
  if (style === 0)
    for (let slat = 0; slat < 50; slat++)
      pen.rect(slat * 24.4, 0, 13, floorAt, darker(house.wood, 0.15 + (slat % 3) * 0.06));
  else
    for (let row = 0; row < 9; row++)
      for (let column = -1; column < 9; column++)
        pen.rect(
          column * 150 + (row % 2) * 75,
          row * 58,
          146,
          54,
          lighter(stone, ((column * 5 + row * 3) % 6) * 0.028),
          { radius: 4 },
        );
  // An arched niche with soft light
  shine(pen, 600, 260, 420, "#ffcf88", 0.6);
  pen.path(
    "M400 520V270a200 190 0 0 1 400 0V520Z",
    pen.fade([
      [0, "#ffe3b0"],
      [1, "#d99a5c"],
    ]),
  );
  pen.circle(
    600,
    265,
    88,
    pen.glow([
      [0, "#fffaf0"],
      [0.8, "#ffedcb"],
      [1, "#ffe0ab"],
    ]),
  );
  // Basin
  pen.rect(
    0,
    floorAt,
    1200,
    280,
    pen.fade([
      [0, lighter(stone, 0.22)],
      [1, lighter(stone, 0.08)],
    ]),
  );
  const blue = mood.pick(["#4fb0ae", "#3f9aa6", "#5fb8a4"], "water");
  // This larger shape is the basin's stone edge; the water is clipped to a smaller one inside it,
  // and the difference remains as the rim.
  pen.path("M210 590Q600 540 990 590L1110 800H90Z", lighter(stone, 0.42));
  pen.inside("M240 604Q600 558 960 604L1066 800H134Z", () => {
    // The rectangle reaches beyond the clip on all sides, so the water fills the curved outline
    // completely.
    pen.rect(
      80,
      560,
      1040,
      260,
      pen.fade([
        [0, lighter(blue, 0.45)],
        [0.5, blue],
        [1, darker(blue, 0.25)],
      ]),
    );
    // Repeats the upper colour of the niche to suggest its reflection in the water.
    pen.ellipse(600, 620, 130, 34, "#ffe3b0", { opacity: 0.55 });
    // The rings keep a ratio of 5 to 1 between width and height, which makes them lie flat on the
    // surface. The largest spans 150 to 1050 and relies on the clip where it passes the water's
    // edge.
    for (let ring = 0; ring < 5; ring++)
      pen.ellipse(600, 690, 90 + ring * 90, 18 + ring * 18, "none", {
        stroke: "#ffffff",
        width: 3,
        opacity: 0.26,
      });
    for (let petal = 0; petal < 9; petal++)
      pen.ellipse(
        mood.between(220, 980, `petal${petal}`),
        mood.between(630, 780, `down${petal}`),
        13,
        6,
        lighter(house.accent, 0.3),
        { turn: [petal * 40, 600, 700] },
      );
  });
  for (let steam = 0; steam < 6; steam++) {
    const x = 330 + steam * 108;
    // The steam lies outside the clip so that it can rise from the water at 600 up to 340, across
    // the niche. The second half of the path mirrors the bend of the first, giving an S.
    pen.path(`M${x} 600q-34 -70 0 -130t0 -130`, "none", { stroke: "#ffffff", width: 26, opacity: 0.07 });
  }
  for (const [x, high] of [
    [160, 66],
    [206, 42],
    [1010, 52],
    [1052, 78],
  ] as const)
    candle(pen, x, 596, high);
  towels(pen, 300, 578, 0.8, ["#fbf7f0", lighter(house.textile, 0.4), "#fbf7f0"]);
  // The stones are stacked from the bottom up, narrower and lighter each time. They are 32 high
  // but only 26 apart, so each upper one rests on the one below.
  for (const [index, width] of [58, 44, 30].entries())
    pen.ellipse(890, 566 - index * 26, width, 16, mix("#3c3a3a", "#8d8680", index * 0.28));
  plant(pen, mood, 80, 566, 1.1);
  plant(pen, mood, 1130, 566, 1.2);
}

export function gym(pen: Drawing, mood: Mood): void {
  const { house } = mood;
  const floorAt = 560;
  pen.rect(
    0,
    0,
    1200,
    floorAt,
    pen.fade([
      [0, darker(house.wall, 0.08)],
      [1, house.wall],
    ]),
  );
  floor(pen, floorAt, mix(house.floor, "#55504c", 0.45), "boards");
  for (const x of [60, 430, 800]) window(pen, mood, x, 70, 340, 380, { view: { x: 0, width: 1200 } });
  // The three machines are 290 apart and 282 long, which leaves 8 between them. Lengthening the
  // deck or adding one to the row needs a new pitch.
  for (const x of [130, 420, 710]) {
    pen.ellipse(x + 100, 716, 170, 16, "#000000", { opacity: 0.24 });
    pen.polygon(
      [
        [x - 46, 700],
        [x + 236, 672],
        [x + 236, 694],
        [x - 46, 724],
      ],
      "#2d2f36",
    );
    pen.polygon(
      [
        [x - 40, 694],
        [x + 214, 668],
        [x + 214, 676],
        [x - 40, 704],
      ],
      "#565a66",
    );
    pen.line(`M${x + 214} 676L${x + 176} 470`, "#3a3d46", 14);
    // Console and screen turn about the same point, the middle of the console, so the screen stays
    // aligned inside it. Moving the console means moving both pivots.
    pen.rect(x + 122, 442, 92, 52, "#2d2f36", { radius: 8, turn: [-10, x + 168, 468] });
    pen.rect(x + 132, 450, 72, 34, mood.pick(["#6fd0c4", house.accent], "screen"), {
      radius: 4,
      turn: [-10, x + 168, 468],
    });
    pen.line(`M${x + 176} 520L${x + 76} 532`, "#3a3d46", 11);
  }
  pen.rect(980, 600, 190, 12, "#3a3d46");
  pen.rect(980, 672, 190, 12, "#3a3d46");
  for (const x of [986, 1152]) pen.rect(x, 560, 10, 190, "#3a3d46");
  // The weights are 52 long at a pitch of 56 and fit between the uprights, with the larger size on
  // the lower shelf. They are painted after the shelves, so they appear to rest in front of them.
  for (let weight = 0; weight < 3; weight++) {
    for (const [y, size] of [
      [588, 17],
      [656, 22],
    ] as const) {
      const x = 1018 + weight * 56;
      pen.rect(x - 20, y - 4, 40, 8, house.metal);
      for (const side of [-20, 20])
        pen.rect(x + side - 6, y - size, 12, size * 2, house.accent, { radius: 4 });
    }
  }
  // The ball reaches x 128 and the first machine begins at 84, so the ball is painted last to lie
  // in front.
  pen.circle(
    70,
    716,
    58,
    pen.glow([
      [0, lighter(house.textile, 0.35)],
      [1, house.textile],
    ]),
  );
}
