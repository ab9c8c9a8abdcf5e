import type { Layer } from "./drawings";

/** Flags on a field of 24 × 18 in the middle of the grid, one layer a row; `DSIcon` rounds their corners. */
// prettier-ignore
export const flags = {
  flag_de: [
    { path: "M0 3h24v6H0Z", fill: "#000000" },
    { path: "M0 9h24v6H0Z", fill: "#DD0000" },
    { path: "M0 15h24v6H0Z", fill: "#FFCE00" },
  ],
  flag_en: [
    { path: "M0 3h24v18H0Z", fill: "#012169" },
    { path: "M0 3l24 18M24 3L0 21", stroke: "#FFFFFF", strokeWidth: 3.8 },
    { path: "M0 3l24 18M24 3L0 21", stroke: "#C8102E", strokeWidth: 1.3 },
    { path: "M12 3v18M0 12h24", stroke: "#FFFFFF", strokeWidth: 6 },
    { path: "M12 3v18M0 12h24", stroke: "#C8102E", strokeWidth: 3.4 },
  ],
  flag_es: [
    { path: "M0 3h24v18H0Z", fill: "#AA151B" },
    { path: "M0 7.5h24v9H0Z", fill: "#F1BF00" },
    { path: "M6 9.8h4v3a2 2 0 0 1-4 0Z", fill: "#AA151B" },
  ],
  flag_fr: [
    { path: "M0 3h8v18h-8Z", fill: "#0055A4" },
    { path: "M8 3h8v18h-8Z", fill: "#FFFFFF" },
    { path: "M16 3h8v18h-8Z", fill: "#EF4135" },
  ],
  flag_it: [
    { path: "M0 3h8v18h-8Z", fill: "#009246" },
    { path: "M8 3h8v18h-8Z", fill: "#FFFFFF" },
    { path: "M16 3h8v18h-8Z", fill: "#CE2B37" },
  ],
  "flag_ko-KR": [
    { path: "M0 3h24v18H0Z", fill: "#FFFFFF" },
    { path: "M7.6 12a4.4 4.4 0 1 0 8.8 0a4.4 4.4 0 1 0 -8.8 0Z", fill: "#0047A0" },
    { path: "M8.34 9.56A4.4 4.4 0 0 1 15.66 14.44A2.2 2.2 0 0 1 12 12A2.2 2.2 0 0 0 8.34 9.56Z", fill: "#CD2E3A" },
    { path: "M2.9 8.4l2-3M4 9.1l2-3M5.1 9.8l2-3M18.9 17.2l2-3M17.8 16.5l2-3M20 17.9l2-3M2.9 15.6l2 3M4 14.9l2 3M5.1 14.2l2 3M18.9 6.8l2 3M17.8 7.5l2 3M20 6.1l2 3", stroke: "#000000", strokeWidth: 0.75 },
  ],
  flag_nl: [
    { path: "M0 3h24v6H0Z", fill: "#AE1C28" },
    { path: "M0 9h24v6H0Z", fill: "#FFFFFF" },
    { path: "M0 15h24v6H0Z", fill: "#21468B" },
  ],
  "flag_pt-BR": [
    { path: "M0 3h24v18H0Z", fill: "#009739" },
    { path: "M12 4.9L21.8 12L12 19.1L2.2 12Z", fill: "#FEDD00" },
    { path: "M8.3 12a3.7 3.7 0 1 0 7.4 0a3.7 3.7 0 1 0 -7.4 0Z", fill: "#012169" },
    { path: "M8.6 11.2c2.4-.4 4.9.3 6.7 2", stroke: "#FFFFFF", strokeWidth: 0.8 },
  ],
  "flag_pt-PT": [
    { path: "M0 3h9.6v18H0Z", fill: "#046A38" },
    { path: "M9.6 3H24v18H9.6Z", fill: "#DA291C" },
    { path: "M5.7 12a3.9 3.9 0 1 0 7.8 0a3.9 3.9 0 1 0 -7.8 0Z", fill: "#FFE900" },
    { path: "M7.4 9.7h4.4v2.6a2.2 2.2 0 0 1-4.4 0Z", fill: "#FFFFFF" },
    { path: "M8.5 10.6h2.2v1.6a1.1 1.1 0 0 1-2.2 0Z", fill: "#003399" },
  ],
  flag_sg: [
    { path: "M0 3h24v18H0Z", fill: "#FFFFFF" },
    { path: "M0 3h24v9H0Z", fill: "#EE2536" },
    { path: "M2.7 7.5a3.3 3.3 0 1 0 6.6 0a3.3 3.3 0 1 0 -6.6 0Z", fill: "#FFFFFF" },
    { path: "M4.2 7.5a3.1 3.1 0 1 0 6.2 0a3.1 3.1 0 1 0 -6.2 0Z", fill: "#EE2536" },
    { path: "M9.2 4.65L9.39 5.24L10.01 5.24L9.51 5.6L9.7 6.19L9.2 5.82L8.7 6.19L8.89 5.6L8.39 5.24L9.01 5.24ZM11.2 6.1L11.39 6.69L12.01 6.69L11.51 7.05L11.7 7.64L11.2 7.28L10.7 7.64L10.89 7.05L10.39 6.69L11.01 6.69ZM10.43 8.45L10.63 9.04L11.24 9.04L10.74 9.4L10.93 9.99L10.43 9.62L9.93 9.99L10.13 9.4L9.63 9.04L10.24 9.04ZM7.97 8.45L8.16 9.04L8.77 9.04L8.27 9.4L8.47 9.99L7.97 9.62L7.47 9.99L7.66 9.4L7.16 9.04L7.77 9.04ZM7.2 6.1L7.39 6.69L8.01 6.69L7.51 7.05L7.7 7.64L7.2 7.28L6.7 7.64L6.89 7.05L6.39 6.69L7.01 6.69Z", fill: "#FFFFFF" },
  ],
  flag_tr: [
    { path: "M0 3h24v18H0Z", fill: "#E30A17" },
    { path: "M4.5 12a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0 -9 0Z", fill: "#FFFFFF" },
    { path: "M6.6 12a3.6 3.6 0 1 0 7.2 0a3.6 3.6 0 1 0 -7.2 0Z", fill: "#E30A17" },
    { path: "M12.2 12L13.86 11.46L13.86 9.72L14.88 11.13L16.54 10.59L15.52 12L16.54 13.41L14.88 12.87L13.86 14.28L13.86 12.54Z", fill: "#FFFFFF" },
  ],
  "flag_zh-HK": [
    { path: "M0 3h24v18H0Z", fill: "#DE2910" },
    { path: "M12 11.5C9.53 10.5 9.15 7.52 11.62 6.4C13.71 6.68 14.09 8.92 12 11.5ZM12.48 11.85C12.66 9.19 15.38 7.91 17.21 9.91C17.59 11.98 15.58 13.04 12.48 11.85ZM12.29 12.4C14.88 11.76 16.94 13.95 15.6 16.31C13.74 17.31 12.12 15.72 12.29 12.4ZM11.71 12.4C13.12 14.67 11.67 17.3 9.02 16.75C7.49 15.3 8.5 13.26 11.71 12.4ZM11.52 11.85C9.81 13.89 6.86 13.33 6.56 10.63C7.47 8.73 9.72 9.06 11.52 11.85Z", fill: "#FFFFFF" },
  ],
} satisfies Record<string, Layer[]>;
