import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { DSIcon } from "@/design-system/icons/DSIcon";

import { Picture, type PictureProps } from "./Picture";

interface HotelPhotoProps extends Omit<PictureProps, "path"> {
  path?: string;
}

/** The icon of a hotel stands in for a photo that isn't there or can't be had. */
export function HotelPhoto({ path, onError, ...picture }: HotelPhotoProps) {
  const [failedPath, setFailedPath] = useState<string>();
  if (!path || path === failedPath) {
    return (
      <View style={[styles.noPhoto, picture.style]}>
        <DSIcon name="hotel" size={40} color="pureCloud" />
      </View>
    );
  }
  return (
    <Picture
      {...picture}
      path={path}
      onError={(event) => {
        setFailedPath(path);
        onError?.(event);
      }}
    />
  );
}

const styles = StyleSheet.create({
  noPhoto: { alignItems: "center", justifyContent: "center", backgroundColor: "#CCCCCC" },
});
