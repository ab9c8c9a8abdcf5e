/** Rooms to sleep, bathe and sit in. */
import { darker, lighter, mix, type Drawing } from "../drawing";
import type { Mood } from "../mood";
import { curtain, floor, pendant, plant, shine, tableLamp, towels, window } from "../props";

/**
 * Paints the back wall from the top of the scene to down, the y at which the floor begins. Bedroom
 * is its only caller here; the bathroom and lobby paint their own walls. Style 0 adds panelling
 * and style 1 adds stripes, while another value leaves the paint plain above the skirting.
 */
function wall(pen: Drawing, mood: Mood, down: number): void {
  const { wall: paint, panel } = mood.house;
  pen.rect(
    0,
    0,
    1200,
    down,
    pen.fade([
      [0, darker(paint, 0.06)],
      [0.6, paint],
      [1, lighter(paint, 0.05)],
    ]),
  );
  const style = mood.whole(0, 2, "wall");
  if (style === 0) {
    // The panelling hangs from down, not from the top, so it keeps its height if the floor line
    // moves. With down at 560 it fills 390 to 560, and the outlined boxes run from 415 to 530.
    pen.rect(0, down - 170, 1200, 170, panel);
    for (let at = 30; at < 1200; at += 190)
      pen.rect(at, down - 145, 160, 115, "none", { stroke: darker(panel, 0.14), width: 3, radius: 3 });
  }
  if (style === 1) for (let at = 20; at < 1200; at += 46) pen.rect(at, 0, 3, down, panel, { opacity: 0.8 });
  // The skirting comes last so that it covers the lower ends of the stripes or panelling.
  pen.rect(0, down - 16, 1200, 16, lighter(panel, 0.35));
}

/**
 * Hangs one framed picture whose outer top left corner is x, y. The layers shrink inwards: metal
 * frame, pale mount 7 inside it, picture 16 inside it. Width and height must therefore both exceed
 * 32. The text in what becomes part of the key for the motif, so pictures in one room need
 * different texts if each is to make its own choice.
 */
function art(
  pen: Drawing,
  mood: Mood,
  x: number,
  y: number,
  width: number,
  height: number,
  what: string,
): void {
  const { accent, textile, green } = mood.house;
  pen.rect(x + 5, y + 7, width, height, "#000000", { opacity: 0.15 });
  pen.rect(x, y, width, height, mood.house.metal);
  pen.rect(x + 7, y + 7, width - 14, height - 14, "#f8f3ea");
  const [left, top, across, down] = [x + 16, y + 16, width - 32, height - 32];
  // The motifs are sized as fractions of the opening and may spill over it, so they are drawn
  // inside this clip. The hill in case 0, for example, ends at 0.55 + 0.6 = 1.15 of the width, and
  // without the clip it would run across the frame.
  pen.inside(`M${left} ${top}h${across}v${down}h${-across}Z`, () => {
    switch (mood.whole(0, 3, `art${what}`)) {
      case 0:
        pen.circle(left + across * 0.62, top + down * 0.35, across * 0.2, accent);
        pen.path(
          `M${left} ${top + down * 0.7}q${across * 0.3} ${-down * 0.3} ${across * 0.55} 0t${across * 0.6} ${-down * 0.05}V${top + down}H${left}Z`,
          textile,
        );
        break;
      case 1:
        // The lower half is painted before the ellipse centred on its upper edge, so the whole
        // ellipse stays visible across the horizon.
        pen.rect(left, top + down * 0.5, across, down * 0.5, mix(textile, "#ffffff", 0.3));
        pen.ellipse(left + across / 2, top + down * 0.5, across * 0.3, down * 0.3, accent, { opacity: 0.9 });
        break;
      case 2:
        for (let leaf = 0; leaf < 6; leaf++)
          pen.ellipse(
            left + across * (leaf % 2 ? 0.63 : 0.37),
            top + down * (0.2 + leaf * 0.13),
            across * 0.2,
            down * 0.055,
            green,
            { turn: [leaf % 2 ? -32 : 32, left + across / 2, top + down * (0.2 + leaf * 0.13)] },
          );
        // The stem follows the leaves so that it lies over their inner ends. It runs from 0.14 to
        // 0.94 of the height, a little beyond the first leaf at 0.2 and the last at 0.85.
        pen.rect(left + across / 2 - 2, top + down * 0.14, 4, down * 0.8, darker(green, 0.2));
        break;
      default:
        // Two nested arches share one centre line: 0.2 + 0.3 and 0.35 + 0.15 both give half the
        // width. The radii come from the width alone, so a tall picture gets longer legs, not a
        // stretched curve.
        pen.path(
          `M${left + across * 0.2} ${top + down}V${top + down * 0.5}a${across * 0.3} ${across * 0.3} 0 0 1 ${across * 0.6} 0V${top + down}Z`,
          accent,
        );
        pen.path(
          `M${left + across * 0.35} ${top + down}V${top + down * 0.62}a${across * 0.15} ${across * 0.15} 0 0 1 ${across * 0.3} 0V${top + down}Z`,
          textile,
        );
    }
  });
}

/** A bed seen from its foot. */
function bed(pen: Drawing, mood: Mood, x: number, floorAt: number, width: number): void {
  // The bed is built from back to front: shadow, headboard, pillows, mattress, throw, feet. x is
  // the left edge before the overhangs, and floorAt is where the headboard meets the floor; the
  // foot of the bed lies 84 lower. The width must stay above 136, because the smaller pillows are
  // half of it less 68.
  const { textile, accent, wood } = mood.house;
  const head = floorAt - 265;
  const colour = mood.pick([textile, darker(wood, 0.1), mix(accent, wood, 0.4)], "headboard");
  pen.ellipse(x + width / 2, floorAt + 92, width * 0.6, 34, "#000000", { opacity: 0.22 });
  // Headboard
  const style = mood.whole(0, 2, "headboard style");
  // The headboard stands out 22 beyond the bed on both sides. In the curved style the control
  // point lies 60 above head and the ends 60 below it, so the crown of the curve just touches
  // head, level with the flat styles.
  const left = x - 22;
  const across = width + 44;
  if (style === 0)
    pen.path(
      `M${left} ${floorAt}V${head + 60}Q${x + width / 2} ${head - 60} ${left + across} ${head + 60}V${floorAt}Z`,
      pen.fade([
        [0, lighter(colour, 0.16)],
        [1, darker(colour, 0.12)],
      ]),
    );
  else {
    pen.rect(
      left,
      head,
      across,
      265,
      pen.fade([
        [0, lighter(colour, 0.14)],
        [1, darker(colour, 0.12)],
      ]),
      { radius: style === 1 ? 26 : 8 },
    );
    for (let seam = 1; seam < 6; seam++)
      pen.rect(left + (across * seam) / 6 - 1.5, head + 10, 3, 220, darker(colour, 0.25), { opacity: 0.4 });
  }
  // Pillows, two by two
  const linen = "#fbf8f3";
  // Gives pillows of different sizes the same shading and proportional corners: the radius is 0.36
  // of the height, so 92 high gives about 33.
  const pillow = (at: number, up: number, wide: number, high: number, cloth: string) => {
    pen.rect(
      at,
      up,
      wide,
      high,
      pen.fade([
        [0, lighter(cloth, 0.3)],
        [1, darker(cloth, 0.12)],
      ]),
      { radius: high * 0.36 },
    );
  };
  const half = width / 2;
  // The three layers go from back to front, larger to smaller. Their lower edges reach 71, 57 and
  // 51 above floorAt, while the mattress starts at 72 above it and is painted later, which tucks
  // them in. Moving the mattress before them would leave the pillows lying over the bedding.
  for (const side of [0, 1]) pillow(x + 16 + side * half, head + 102, half - 32, 92, linen);
  for (const side of [0, 1]) pillow(x + 34 + side * half, head + 134, half - 68, 74, lighter(textile, 0.42));
  pillow(x + half - 62, head + 156, 124, 58, accent);
  // Mattress and duvet, wider towards the guest
  const top = floorAt - 72;
  // The mattress is 4 narrower than the bed at top and 26 wider at foot, on either side, which
  // gives the view its depth.
  const foot = floorAt + 84;
  pen.polygon(
    [
      [x + 4, top],
      [x + width - 4, top],
      [x + width + 26, foot],
      [x - 26, foot],
    ],
    pen.fade([
      [0, "#ffffff"],
      [0.5, "#f5f0e9"],
      [1, "#dcd3ca"],
    ]),
  );
  pen.path(
    `M${x + 2} ${top + 12}Q${x + half} ${top - 16} ${x + width - 2} ${top + 12}L${x + width} ${top + 26}Q${x + half} ${top} ${x} ${top + 26}Z`,
    "#ffffff",
  );
  for (const [at, bend] of [
    [0.2, -12],
    [0.42, 8],
    [0.66, -8],
    [0.84, 12],
  ] as const) {
    pen.line(
      `M${x + width * at} ${top + 26}Q${x + width * at + bend * 2} ${top + 80} ${x + width * at + bend} ${foot - 8}`,
      "#c9bfb5",
      3,
      0.4,
    );
  }
  const throwTop = floorAt + 4;
  // Works out how far the throw reaches past the bed's side at a given depth, from 4 at top to 28
  // at foot. It stays a little outside the duvet: at throwTop the share is 76/156, so the throw
  // reaches about 15.7 and the duvet about 10.6. Change the mattress corners and these numbers
  // must follow, or the duvet shows beside the throw.
  const edge = (down: number) => 4 + ((down - top) / (foot - top)) * 24;
  pen.polygon(
    [
      [x - edge(throwTop), throwTop],
      [x + width + edge(throwTop), throwTop],
      [x + width + edge(throwTop + 46), throwTop + 46],
      [x - edge(throwTop + 46), throwTop + 46],
    ],
    pen.fade([
      [0, textile],
      [1, darker(textile, 0.18)],
    ]),
  );
  pen.rect(x - 18, foot, 12, 22, darker(wood, 0.35));
  pen.rect(x + width + 6, foot, 12, 22, darker(wood, 0.35));
}

/**
 * Draws a small table centred on x and standing on floorAt, with a lamp based on its upper edge.
 * The 92 in the lamp's position is the table's height, so the two change together.
 */
function bedside(pen: Drawing, mood: Mood, x: number, floorAt: number): void {
  const { wood } = mood.house;
  pen.rect(
    x - 52,
    floorAt - 92,
    104,
    92,
    pen.fade([
      [0, lighter(wood, 0.1)],
      [1, darker(wood, 0.12)],
    ]),
    { radius: 6 },
  );
  pen.rect(x - 40, floorAt - 62, 80, 3, darker(wood, 0.35));
  pen.circle(x, floorAt - 42, 4, mood.house.metal);
  tableLamp(pen, mood.house, x, floorAt - 92, 0.95);
}

/**
 * Lays out the whole room from one choice, the side of the window. The bed, rug and wall pictures
 * take the other side, while the plant and a suite's armchair stay near the window. A kind other
 * than suite, deluxe or family gets the ordinary double room.
 */
export function bedroom(pen: Drawing, mood: Mood, kind: string): void {
  const floorAt = 560;
  wall(pen, mood, floorAt);
  floor(pen, floorAt, mood.house.floor, "boards");

  const isSuite = kind === "suite" || kind === "deluxe";
  const windowLeft = mood.happens(0.5, "window side");
  const wide = isSuite ? 330 : 250;
  // Both branches leave 70 between window and wall: a 330 wide window on the right starts at 800
  // and ends at 1130.
  const at = windowLeft ? 70 : 1130 - wide;
  const top = mood.between(70, 105, "window top");
  window(pen, mood, at, top, wide, 345, { panes: isSuite ? 3 : 2, arch: mood.happens(0.3, "arch") ? 90 : 0 });
  const cloth = lighter(mood.house.textile, mood.between(0.35, 0.6, "curtain"));
  // Each curtain overlaps the window by 12 so that no wall shows between them, and hangs to 8
  // above the floor line whatever top is. The rail reaches 20 past them on both sides.
  curtain(pen, at - 62, top - 34, 74, floorAt - top + 26, cloth);
  curtain(pen, at + wide - 12, top - 34, 74, floorAt - top + 26, cloth);
  pen.rect(at - 82, top - 44, wide + 164, 9, mood.house.metal, { radius: 4 });
  // The window's light on the floor
  const { light, isDark } = mood.hour;
  // The patch of light slants towards the bed, so its sign follows the window side.
  const lean = windowLeft ? 150 : -150;
  pen.polygon(
    [
      [at, 590],
      [at + wide, 590],
      [at + wide + lean, 800],
      [at + lean, 800],
    ],
    light,
    { opacity: isDark ? 0.12 : 0.3 },
  );

  const rug = mix(mood.house.accent, "#ffffff", 0.45);
  const middle = windowLeft ? 800 : 400;
  // The focus is taken from the same value that centres the bed, so it follows when the layout
  // changes sides.
  pen.focus = middle;
  pen.ellipse(middle, 690, 430, 84, rug, { opacity: 0.85 });
  pen.ellipse(middle, 690, 392, 72, "none", { stroke: lighter(rug, 0.45), width: 5 });

  if (kind === "family") {
    bed(pen, mood, middle - 322, floorAt + 26, 290);
    bed(pen, mood, middle + 32, floorAt + 26, 290);
    // This table is 104 wide and the gap between the mattresses only 64, so it must be drawn after
    // the beds to stand in front of them. In the other branch the tables keep clear of the bed and
    // the order matters less.
    bedside(pen, mood, middle, floorAt + 6);
    art(pen, mood, middle - 240, 100, 130, 160, "left");
    art(pen, mood, middle + 110, 100, 130, 160, "right");
  } else {
    const width = isSuite ? 470 : 400;
    // One wide picture, or three narrow ones with centres 118 apart and therefore 22 between
    // frames. The side goes into the key so that the three choose their motifs separately.
    if (mood.happens(0.5, "one picture")) art(pen, mood, middle - 120, 78, 240, 158, "one");
    else for (const side of [-1, 0, 1]) art(pen, mood, middle + side * 118 - 48, 92, 96, 128, `three${side}`);
    bedside(pen, mood, middle - width / 2 - 88, floorAt + 10);
    bedside(pen, mood, middle + width / 2 + 88, floorAt + 10);
    bed(pen, mood, middle - width / 2, floorAt + 26, width);
  }
  plant(pen, mood, windowLeft ? 62 : 1138, 730, 1.25);
  // In a suite the chair's arms reach to 360 when the window is on the left, and the nearer
  // bedside table starts at 425. A wider bed would use up that space.
  if (isSuite) armchair(pen, mood, windowLeft ? 262 : 938, 726);
  // The night tint covers the full scene, so it has to stay last; furniture drawn after it would
  // look brighter than the room.
  if (isDark) pen.rect(0, 0, 1200, 800, "#1b1c3a", { opacity: 0.12 });
}

/**
 * Here x is the middle of the chair and y the floor beneath it. The seat goes over the back, and
 * the arms over the ends of the seat, reaching 98 to either side.
 */
function armchair(pen: Drawing, mood: Mood, x: number, y: number): void {
  const colour = mood.house.accent;
  pen.ellipse(x, y + 4, 110, 15, "#000000", { opacity: 0.2 });
  pen.rect(
    x - 78,
    y - 176,
    156,
    150,
    pen.fade([
      [0, lighter(colour, 0.12)],
      [1, darker(colour, 0.1)],
    ]),
    { radius: 44 },
  );
  pen.rect(x - 70, y - 84, 140, 58, lighter(colour, 0.16), { radius: 18 });
  for (const side of [-1, 1])
    pen.rect(x + side * 78 - 20, y - 112, 40, 92, darker(colour, 0.08), { radius: 19 });
  for (const side of [-1, 1]) pen.rect(x + side * 62 - 4, y - 24, 8, 26, darker(mood.house.wood, 0.3));
}

export function bathroom(pen: Drawing, mood: Mood): void {
  const { house } = mood;
  const floorAt = 590;
  const tile = mood.pick(
    [lighter(house.panel, 0.35), mix(house.textile, "#ffffff", 0.5), mix(house.green, "#ffffff", 0.55)],
    "tile",
  );
  pen.rect(
    0,
    0,
    1200,
    floorAt,
    pen.fade([
      [0, lighter(house.wall, 0.15)],
      [1, house.wall],
    ]),
  );
  pen.rect(0, 250, 1200, floorAt - 250, tile);
  // The nine rows of 38 end at 592, just below the floor line, and the floor painted afterwards
  // trims them. Odd rows shift by half a tile, and column -1 fills the gap this opens at the left.
  for (let row = 0; row < 9; row++) {
    for (let column = -1; column < 16; column++) {
      const [x, y] = [column * 80 + (row % 2) * 40, 250 + row * 38];
      // The shade comes from the tile's position and not from mood, so the pattern is the same in
      // every bathroom. Column 2 in row 1 gives 17 % 5 = 2 and so 0.1 + 0.09 = 0.19.
      pen.rect(x + 2, y + 2, 76, 34, lighter(tile, 0.1 + ((column * 7 + row * 3) % 5) * 0.045), {
        radius: 3,
      });
    }
  }
  pen.rect(0, 240, 1200, 12, house.metal, { opacity: 0.7 });
  floor(pen, floorAt, lighter(house.floor, 0.25), "tiles");
  const flip = mood.happens(0.5, "flip");
  // Mirrors a centre line, not a left edge. Shapes are placed by mirroring their middle and then
  // subtracting half the width: the window's 370 becomes 830 and its left edge 680. Details drawn
  // from tub or stand, such as the taps, keep their own direction.
  const place = (x: number) => (flip ? 1200 - x : x);

  // Window above the tub
  window(pen, mood, place(370) - 150, 62, 300, 260, { arch: mood.happens(0.5, "arch") ? 110 : 0 });
  // Tub
  const tub = place(400);
  pen.focus = tub;
  pen.ellipse(tub, 712, 300, 26, "#000000", { opacity: 0.2 });
  // The feet precede the tub so that its body covers their upper parts.
  for (const side of [-1, 1]) pen.circle(tub + side * 190, 700, 15, house.metal);
  pen.path(
    `M${tub - 290} 500H${tub + 290}Q${tub + 270} 700 ${tub + 150} 700H${tub - 150}Q${tub - 270} 700 ${tub - 290} 500Z`,
    pen.fade([
      [0, "#ffffff"],
      [0.6, "#f3efea"],
      [1, "#cfc8c1"],
    ]),
  );
  // The rim overlaps the body by 10 and hides its straight upper edge.
  pen.rect(tub - 304, 486, 608, 24, "#ffffff", { radius: 12 });
  for (let foam = 0; foam < 15; foam++)
    pen.circle(
      tub - 230 + foam * 33,
      488 - mood.between(0, 20, `foam${foam}`),
      mood.between(16, 32, `size${foam}`),
      "#ffffff",
      { opacity: 0.94 },
    );
  pen.line(`M${tub + 215} 486V400Q${tub + 215} 372 ${tub + 180} 376V396`, house.metal, 11);
  pen.rect(tub - 200, 470, 300, 14, house.wood, { radius: 5 });
  pen.rect(tub - 150, 430, 20, 40, mood.house.accent, { radius: 5 });
  pen.rect(tub - 118, 444, 16, 26, "#f4ead8", { radius: 4 });

  // Wash-stand with its mirror
  const stand = place(930);
  // The glow goes down before the mirror, which then covers its middle and leaves a halo on the
  // wall.
  shine(pen, stand, 300, 260, "#ffe9bf", 0.5);
  pen.circle(stand, 300, 118, house.metal);
  pen.circle(
    stand,
    300,
    108,
    pen.fade(
      [
        [0, "#eaf2f4"],
        [0.5, "#ffffff"],
        [1, "#ccdbe0"],
      ],
      [0, 0, 1, 1],
    ),
  );
  pen.path(`M${stand - 60} 378L${stand + 40} 206L${stand + 70} 216L${stand - 22} 396Z`, "#ffffff", {
    opacity: 0.5,
  });
  pen.rect(
    stand - 170,
    500,
    340,
    180,
    pen.fade([
      [0, lighter(house.wood, 0.08)],
      [1, darker(house.wood, 0.15)],
    ]),
    { radius: 6 },
  );
  pen.rect(stand - 182, 484, 364, 20, "#f6f2ec", { radius: 5 });
  pen.path(
    `M${stand - 78} 438H${stand + 78}Q${stand + 70} 484 ${stand + 40} 484H${stand - 40}Q${stand - 70} 484 ${stand - 78} 438Z`,
    "#ffffff",
  );
  pen.line(`M${stand} 470V410Q${stand} 396 ${stand + 26} 400`, house.metal, 8);
  pen.rect(stand - 1.5, 510, 3, 160, darker(house.wood, 0.35));
  towels(pen, stand + 120, 484, 0.72, ["#fbf8f3", lighter(house.textile, 0.35), "#fbf8f3"]);
  plant(pen, mood, place(90), 760, 1.15);
}

export function lobby(pen: Drawing, mood: Mood): void {
  const { house } = mood;
  const floorAt = 575;
  pen.rect(
    0,
    0,
    1200,
    floorAt,
    pen.fade([
      [0, darker(house.wall, 0.1)],
      [1, house.wall],
    ]),
  );
  floor(pen, floorAt, lighter(house.floor, 0.2), "tiles");
  // Arches with niches or windows
  for (const [index, x] of [110, 470, 830].entries()) {
    const d = `M${x} ${floorAt}V250a130 130 0 0 1 260 0V${floorAt}Z`;
    // The surround is the same arch grown by 16 on each side, with radius 146 against 130, so the
    // border keeps an even width around the curve.
    pen.path(`M${x - 16} ${floorAt}V250a146 146 0 0 1 292 0V${floorAt}Z`, lighter(house.panel, 0.25));
    pen.inside(d, () => {
      // The middle arch holds shelves of coloured boxes; the outer two look out on sky and leaves.
      // Both kinds fill from y 100, above the crown at 120, and leave the shape to the clip.
      if (index === 1) {
        pen.rect(
          x,
          100,
          260,
          500,
          pen.fade([
            [0, darker(house.textile, 0.1)],
            [1, darker(house.textile, 0.32)],
          ]),
        );
        for (let shelf = 0; shelf < 3; shelf++) {
          pen.rect(x, 250 + shelf * 80, 260, 7, house.metal);
          for (let box = 0; box < 8; box++)
            pen.rect(
              x + 22 + box * 28,
              252 + shelf * 80 - mood.between(26, 52, `key${shelf}${box}`),
              17,
              52,
              mood.pick([house.accent, "#f3e7d3", house.green, house.wood], `colour${shelf}${box}`),
              { radius: 2 },
            );
        }
      } else {
        pen.rect(
          x,
          100,
          260,
          500,
          pen.fade([
            [0, mood.hour.sky[0]],
            [1, mood.hour.sky[2]],
          ]),
        );
        // The keys hold arch and leaf numbers, so the two windows do not share their foliage. The
        // circles may spread past the opening and are cut by the clip; the glazing bars follow so
        // that they stay in front.
        for (let leaf = 0; leaf < 14; leaf++)
          pen.circle(
            x + mood.between(0, 260, `leaf${index}${leaf}`),
            floorAt - mood.between(10, 150, `up${index}${leaf}`),
            mood.between(24, 60, `size${index}${leaf}`),
            mix(house.green, mood.hour.near, mood.between(0.1, 0.5, `tint${index}${leaf}`)),
          );
        pen.rect(x + 126, 100, 8, 500, lighter(house.panel, 0.4));
        pen.rect(x, 300, 260, 8, lighter(house.panel, 0.4));
      }
    });
  }
  // Chosen once, before the loop, so that the three pendants match.
  const lamp = mood.whole(0, 2, "lamp");
  for (const x of [420, 600, 780]) pendant(pen, house, x, x === 600 ? 130 : 100, 0.95, lamp);
  // Reception desk
  pen.ellipse(600, 668, 340, 26, "#000000", { opacity: 0.2 });
  pen.rect(
    310,
    470,
    580,
    190,
    pen.fade([
      [0, house.wood],
      [1, darker(house.wood, 0.3)],
    ]),
    { radius: 18 },
  );
  for (let slat = 330; slat < 880; slat += 19)
    pen.rect(slat, 492, 7, 156, darker(house.wood, 0.25), { radius: 3, opacity: 0.65 });
  // The top overhangs the desk by 18 at both ends and covers its rounded upper corners. The lamp
  // and bell stand on its upper edge, 454.
  pen.rect(292, 454, 616, 24, "#f7f1e8", { radius: 8 });
  tableLamp(pen, house, 372, 454, 0.72);
  pen.path(`M806 454q-26 -6 -26 -20a26 26 0 0 1 52 0q0 14 -26 20Z`, house.metal);
  pen.circle(806, 404, 5, darker(house.metal, 0.2));
  plant(pen, mood, 90, 740, 1.5);
  plant(pen, mood, 1112, 742, 1.35);
  // The chairs come last because they stand nearer than the desk: the left one reaches x 348, past
  // the desk's edge at 310.
  armchair(pen, mood, 250, 764);
  armchair(pen, mood, 950, 764);
}
