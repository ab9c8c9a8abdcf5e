import { colors } from "@/design-system/theme/tokens";

interface Shape {
  d: string;
  fill: string;
}

const { aquaFria, hotTangerine, sunshineYellow, purpleDawn, shadowBlack, smartBlue, pureCloud, watermelon } =
  colors;

/**
 * What a town is known for, around x = 0 on a ground at y = 0, by the country of the device; for all others a tower with
 * a dome, which many towns have.
 */
export const LANDMARKS: Record<string, readonly Shape[]> = {
  FR: [
    { d: "M-42 0Q-12-62-5-150H5Q12-62 42 0H24a24 26 0 0 0-48 0z", fill: hotTangerine },
    { d: "M-2-166h4v18h-4zM-27-44h54v6h-54zM-14-86h28v5h-28z", fill: shadowBlack },
  ],
  GB: [
    { d: "M-18 0v-128h36V0zM18 0v-44h48V0z", fill: sunshineYellow },
    { d: "M-21-128L0-166l21 38zM22-44l7-14 7 14zM46-44l7-14 7 14z", fill: hotTangerine },
    { d: "M-13-106a13 13 0 1 1 26 0 13 13 0 1 1-26 0z", fill: pureCloud },
    { d: "M-1.5-116h3v9l6 4-2 2.5-7-5zM-10-80h5v70h-5zM5-80h5v70H5z", fill: shadowBlack },
  ],
  US: [
    { d: "M-32 0v-88h64V0zM-23-88v-30h46v30zM-14-118v-18h28v18z", fill: purpleDawn },
    { d: "M-5-136L0-170l5 34z", fill: hotTangerine },
    {
      d: "M-20-78h6v68h-6zM-8-108h5v98h-5zM3-108h5v98H3zM14-78h6v68h-6z",
      fill: sunshineYellow,
    },
  ],
  SG: [
    { d: "M-66 0l8-104h18L-32 0zM-17 0l7-104h18L17 0zM32 0l8-104h18L66 0z", fill: smartBlue },
    { d: "M-82-108Q0-130 86-116q4 10-10 12H-62q-16 0-20-4z", fill: shadowBlack },
    { d: "M-46-122a7 7 0 0 1 14 0zM-8-126a8 8 0 0 1 16 0zM34-124a7 7 0 0 1 14 0z", fill: sunshineYellow },
  ],
  HK: [
    { d: "M-64 0v-110l14-18 14 18V0zM38 0v-92h28V0z", fill: purpleDawn },
    { d: "M-8-14q-22-44 2-92 20 40 12 92zM10-14q12-36 0-74 30 30 30 74z", fill: watermelon },
    { d: "M-34-14h82q-6 14-20 14h-44q-12 0-18-14z", fill: shadowBlack },
    { d: "M-40-6q10-6 20 0t20 0 20 0 20 0 20 0V0H-40z", fill: aquaFria },
  ],
  default: [
    { d: "M-48 0v-58h96V0zM-8-118h16v18H-8z", fill: sunshineYellow },
    { d: "M-32-58v-10a32 36 0 0 1 64 0v10zM-8-118l8-22 8 22z", fill: hotTangerine },
    {
      d: "M-38-46h8v36h-8zM-19-46h8v36h-8zM11-46h8v36h-8zM30-46h8v36h-8zM-6 0v-26a6 6 0 0 1 12 0V0z",
      fill: shadowBlack,
    },
  ],
};
