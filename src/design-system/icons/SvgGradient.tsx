import { LinearGradient, Stop } from "react-native-svg";

interface SvgGradientProps {
  id: string;
  from: string;
  to: string;
  /** Towards the lower right corner instead of straight down. */
  isSlanted?: boolean;
}

/** The drawings' usual colouring, one colour passing into another; stands in `SvgDefs`. */
export const SvgGradient = ({ id, from, to, isSlanted = false }: SvgGradientProps) => (
  <LinearGradient id={id} x1="0" y1="0" x2={isSlanted ? "1" : "0"} y2="1">
    <Stop offset="0" stopColor={from} />
    <Stop offset="1" stopColor={to} />
  </LinearGradient>
);
