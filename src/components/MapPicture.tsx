import { StyleSheet } from "react-native";
import Svg, { Path, Rect } from "react-native-svg";

/** A piece of a town, the same for every hotel: the real map opens over the page. In the colours of the app's map. */
export function MapPicture() {
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox="0 0 350 150"
      preserveAspectRatio="xMidYMid slice"
      style={[StyleSheet.absoluteFill]}
      aria-hidden
    >
      <Rect width={350} height={150} fill="#E3DFF0" />
      <Path d={PARK} fill="#D5E6DA" />
      <Path d={RIVER} stroke="#D3E4ED" strokeWidth={26} fill="none" />
      <Path d={LANES} stroke="#F6F5F9" strokeWidth={3} fill="none" />
      <Path d={AVENUES} stroke="#FFFFFF" strokeWidth={8} strokeLinecap="round" fill="none" />
    </Svg>
  );
}

const PARK = "M214 12L292 -4L306 44L232 62Z";
const RIVER = "M-10 118C60 92 96 132 160 122S262 84 360 104";
const AVENUES =
  "M-10 52L118 34L210 66L360 40M96 -10L124 66L104 160M196 -10L214 66L206 160M306 -10L318 46L296 160M-10 92L108 78";
const LANES =
  "M20 -10L34 160M58 -10L74 160M-10 22L108 6M-10 72L120 54M150 -10L164 160M122 48L212 20M124 82L212 92M232 66L240 160M262 58L270 160M318 78L360 70M336 -10L350 90M108 100L206 108M212 88L306 70";
