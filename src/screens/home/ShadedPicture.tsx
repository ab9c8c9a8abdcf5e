import { Image } from "expo-image";
import { LinearGradient } from "expo-linear-gradient";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { onReconnect } from "@/platform/network-status/onReconnect";

interface ShadedPictureProps {
  address: string;
  alt: string;
  /** How far up the picture is darkened, for the white text over it. */
  shadeHeight: number;
}

/** Fills its parent, whose colour shows while there is no picture. One that can't be had is tried again with a connection. */
export function ShadedPicture({ address, alt, shadeHeight }: ShadedPictureProps) {
  const [attempt, setAttempt] = useState(0);
  const [failedAttempt, setFailedAttempt] = useState<number>();
  useEffect(() => {
    if (failedAttempt === undefined) return;
    return onReconnect(() => setAttempt(failedAttempt + 1));
  }, [failedAttempt]);
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Image
        key={attempt}
        source={address}
        alt={alt}
        cachePolicy="memory-disk"
        transition={200}
        onError={() => setFailedAttempt(attempt)}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient colors={SHADE} style={[styles.shade, { height: shadeHeight }]} />
    </View>
  );
}

const SHADE = ["transparent", "rgba(0, 0, 0, 0.65)"] as const;

const styles = StyleSheet.create({ shade: { position: "absolute", left: 0, right: 0, bottom: 0 } });
