import { Image } from "expo-image";
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet, View } from "react-native";

import { useTries } from "@/design-system/media/useTries";

interface ShadedPictureProps {
  address: string;
  alt: string;
  /** How far up the picture is darkened, for the white text over it. */
  shadeHeight: number;
}

/** Fills its parent, whose colour shows while there is no picture. */
export function ShadedPicture({ address, alt, shadeHeight }: ShadedPictureProps) {
  const { tries, reportFailure } = useTries(address);
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Image
        key={tries}
        source={address}
        alt={alt}
        cachePolicy="memory-disk"
        transition={200}
        onError={reportFailure}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient colors={SHADE} style={[styles.shade, { height: shadeHeight }]} />
    </View>
  );
}

const SHADE = ["transparent", "rgba(0, 0, 0, 0.65)"] as const;

const styles = StyleSheet.create({ shade: { position: "absolute", left: 0, right: 0, bottom: 0 } });
