import { StyleSheet, View } from "react-native";

import { DSIcon } from "@/design-system/icons/DSIcon";

import { Picture, type PictureProps } from "./Picture";
import { useTries } from "./useTries";

interface HotelPhotoProps extends Omit<PictureProps, "path"> {
  path?: string;
}

/** The icon of a hotel stands in for a photo that isn't there or can't be had. */
export function HotelPhoto({ path, onError, ...picture }: HotelPhotoProps) {
  const { hasFailed, reportFailure } = useTries(path);
  if (!path || hasFailed) {
    return (
      <View style={[styles.noPhoto, picture.style, styles.grey]}>
        <DSIcon name="hotel" size={40} color="pureCloud" />
      </View>
    );
  }
  return (
    <Picture
      {...picture}
      path={path}
      onError={(event) => {
        reportFailure();
        onError?.(event);
      }}
    />
  );
}

const styles = StyleSheet.create({
  noPhoto: { alignItems: "center", justifyContent: "center" },
  grey: { backgroundColor: "#CCCCCC" },
});
