import { useEffect, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  interpolate,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
  type SharedValue,
} from "react-native-reanimated";
import Svg, { Circle, G, LinearGradient, Path, Rect, Stop } from "react-native-svg";

import { useReduceMotion } from "@/design-system/display/useReduceMotion";
import { SvgDefs } from "@/design-system/icons/SvgDefs";
import { colors } from "@/design-system/theme/tokens";

import { Sun } from "./Sun";

/** The drawing's own units: what lies above and beside the hotel shows on large headers alone. */
const SCENE = { x: -105, y: -64, width: 600, height: 360 };
const HORIZON = 262;
const SUN = 84;
const CLOCK = { x: 200, y: 122 };
const DAY_MS = 18_000;
/** Shortly after sunrise, and where the day stands still on a device that asks for less motion. */
const MORNING = 0.06;
const STILL = 0.24;

interface HotelDayProps {
  width: number;
  height: number;
}

/** A day at a hotel: the sun goes over it, the clock turns, and in the evening the windows light up. */
export function HotelDay({ width, height }: HotelDayProps) {
  const isStill = useReduceMotion();
  const day = useSharedValue(isStill ? STILL : MORNING);
  useEffect(() => {
    const once = withTiming(MORNING + 1, { duration: DAY_MS, easing: Easing.linear });
    day.set(isStill ? STILL : withRepeat(once, -1, false, undefined, ReduceMotion.Never));
    return () => cancelAnimation(day);
  }, [day, isStill]);

  // All of the hotel, and no empty edges.
  const scale = Math.max(width / SCENE.width, Math.min(width / 390, height / 208));
  const stage = {
    width: SCENE.width * scale,
    height: SCENE.height * scale,
    left: (width - SCENE.width * scale) / 2,
  };
  const top = SCENE.y + SCENE.height - height / scale;

  return (
    <View aria-hidden style={[styles.frame, { width, height }]}>
      <View style={[styles.stage, stage]}>
        <Layer>
          <Sky id="morning" from={colors.sunshineYellowLight} to={colors.palePinkGiftCard} />
        </Layer>
        <Layer day={day} hours={[0.12, 0.26, 0.5, 0.66]}>
          <Sky id="noon" from="#A9DCEB" to="#EAF7FA" />
        </Layer>
        <Layer day={day} hours={[0.6, 0.78, 0.94, 1.04]}>
          <Sky id="evening" from="#B4AEE0" to="#FFC2B0" />
          <Path d={STARS} stroke={colors.pureCloud} strokeWidth="3" strokeLinecap="round" />
        </Layer>
        <MovingSun day={day} scale={scale} top={top} />
        <Clouds day={day} scale={scale} />
        <Layer>
          <Hotel />
        </Layer>
        <Layer day={day} hours={[0.62, 0.68, 0.98, 1.02]}>
          <Windows places={EARLY} fill={colors.sunshineYellow} />
        </Layer>
        <Layer day={day} hours={[0.7, 0.76, 0.92, 0.98]}>
          <Windows places={LATE} fill={colors.sunshineYellow} />
          <Path d={WING_WINDOWS} stroke={colors.sunshineYellow} strokeWidth="11" />
        </Layer>
        <Hand day={day} scale={scale} turns={2} length={7} />
        <Hand day={day} scale={scale} turns={24} length={10} />
      </View>
    </View>
  );
}

interface LayerProps {
  children: ReactNode;
  day?: SharedValue<number>;
  /** When it comes, is there, begins to go, is gone; it is there all day without them. */
  hours?: [number, number, number, number];
}

function Layer({ children, day, hours }: LayerProps) {
  const fade = useAnimatedStyle(() => {
    if (!day || !hours) return { opacity: 1 };
    const at = (time: number) => interpolate(time, hours, [0, 1, 1, 0], "clamp");
    // An evening goes on after midnight.
    return { opacity: Math.max(at(day.get()), at(day.get() + 1)) };
  });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, fade]}>
      <Svg
        width="100%"
        height="100%"
        viewBox={`${SCENE.x} ${SCENE.y} ${SCENE.width} ${SCENE.height}`}
        aria-hidden
      >
        {children}
      </Svg>
    </Animated.View>
  );
}

interface MovingProps {
  day: SharedValue<number>;
  scale: number;
}

function MovingSun({ day, scale, top }: MovingProps & { top: number }) {
  const path = useAnimatedStyle(() => {
    // Up for three quarters of the day.
    const way = (day.get() % 1) / 0.75;
    const height = Math.sin(Math.PI * Math.min(way, 1.3)) * (HORIZON - top - 52);
    return {
      transform: [
        { translateX: (30 + way * 330 - SUN / 2 - SCENE.x) * scale },
        { translateY: (HORIZON - height - SUN / 2 - SCENE.y) * scale },
      ],
    };
  });
  return (
    <Animated.View style={[styles.moving, path]}>
      <Sun size={SUN * scale} />
    </Animated.View>
  );
}

/** They drift to and fro. */
function Clouds({ day, scale }: MovingProps) {
  const drift = useAnimatedStyle(() => ({
    transform: [{ translateX: Math.sin(day.get() * 2 * Math.PI) * 22 * scale }],
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, drift]}>
      <Layer>
        <G fill={colors.pureCloud} opacity={0.85}>
          <Path d="M24 104a10 10 0 0 1 2-20 15 15 0 0 1 28-5 13 13 0 0 1 18 13 7 7 0 0 1 0 12z" />
          <Path d="M292 76a8 8 0 0 1 2-16 12 12 0 0 1 23-4 10 10 0 0 1 15 10 6 6 0 0 1 0 10z" />
        </G>
      </Layer>
    </Animated.View>
  );
}

function Hand({ day, scale, turns, length }: MovingProps & { turns: number; length: number }) {
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${day.get() * turns * 360}deg` }] }));
  const size = length * 2 * scale;
  const place = {
    width: size,
    height: size,
    left: (CLOCK.x - SCENE.x) * scale - size / 2,
    top: (CLOCK.y - SCENE.y) * scale - size / 2,
  };
  return (
    <Animated.View style={[styles.moving, place, turn]}>
      <View style={[styles.hand, { width: 3 * scale, height: size / 2, borderRadius: 2 * scale }]} />
    </Animated.View>
  );
}

function Sky({ id, from, to }: { id: string; from: string; to: string }) {
  return (
    <>
      <SvgDefs>
        <LinearGradient id={`onboarding-${id}`} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0.2" stopColor={from} />
          <Stop offset="0.9" stopColor={to} />
        </LinearGradient>
      </SvgDefs>
      <Rect {...SCENE} fill={`url(#onboarding-${id})`} />
    </>
  );
}

const STARS =
  "M60 60h.1M112 26h.1M168 70h.1M232 34h.1M300 66h.1M344 22h.1M20 112h.1M376 108h.1M-40 84h.1M440 70h.1";

const WING_WINDOWS = "M270 192h12M290 192h12M270 212h12M290 212h12";

type Place = readonly [x: number, y: number];
const WINDOWS = [152, 178, 204].flatMap((y) => [151, 178, 205, 232].map((x): Place => [x, y]));
const LATE = WINDOWS.filter((_place, index) => index % 3 === 1);
const EARLY = WINDOWS.filter((place) => !LATE.includes(place) && place !== WINDOWS[3]);

function Windows({ places, fill }: { places: readonly Place[]; fill: string }) {
  return (
    <G fill={fill}>
      {places.map(([x, y]) => (
        <Rect key={`${x} ${y}`} x={x} y={y} width="16" height="17" rx="3" />
      ))}
    </G>
  );
}

function Hotel() {
  return (
    <>
      {/* Hills, and the page that begins in front of them */}
      <Path d="M-105 236q90-34 190-8t200-6 210 6v80h-600z" fill={colors.aquaFria} />

      <Rect x="256" y="176" width="58" height="92" rx="6" fill={colors.palePink} />
      <Path d={WING_WINDOWS} stroke={colors.pureCloud} strokeWidth="11" />
      <Rect x="138" y="124" width="124" height="144" rx="8" fill={colors.purpleDawn} />
      <Windows places={WINDOWS} fill={colors.purpleWhite} />
      <Circle
        cx={CLOCK.x}
        cy={CLOCK.y}
        r="16"
        fill={colors.pureCloud}
        stroke={colors.hotTangerine}
        strokeWidth="5"
      />
      <Path d="M186 268v-22a14 14 0 0 1 28 0v22z" fill={colors.shadowBlack} />
      <Path d="M174 236l5-11h42l5 11z" fill={colors.sunshineYellow} />

      {/* A tree, and a parasol by the pool */}
      <Rect x="98" y="226" width="5" height="40" fill={colors.shadowBlack} />
      <Circle cx="100" cy="214" r="22" fill={colors.smartBlue} />
      <Circle cx="86" cy="226" r="14" fill={colors.green} />
      <Path d="M347 266v-44" stroke={colors.shadowBlack} strokeWidth="4" />
      <Path d="M319 228a28 24 0 0 1 56 0z" fill={colors.hotTangerine} />
      <Path d="M338 228a9 24 0 0 1 18 0z" fill={colors.sunshineYellow} />

      <Path d="M-105 270q300-16 600 0v26h-600z" fill={colors.pureCloud} />
    </>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  // A little lower: its own edge would show as a fine line.
  stage: { position: "absolute", bottom: -1 },
  moving: { position: "absolute" },
  hand: { alignSelf: "center", backgroundColor: colors.shadowBlack },
});
