import { createContext, use, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { safely } from "../safely";
import type { BrowserMap } from "./browser/browserMap";
import type { MapHandle, MapPinProps, MapViewProps } from "./types";
import { useLoadReport } from "./useLoadReport";

const BrowserMapContext = createContext<BrowserMap | undefined>(undefined);

export function MapView({ ref, testID, markers, userPosition, children, ...props }: MapViewProps) {
  const containerRef = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<BrowserMap>();
  const reportLoaded = useLoadReport(props.onLoad);

  const propsRef = useRef(props);
  useLayoutEffect(() => {
    propsRef.current = props;
  });

  useEffect(() => {
    let isOpen = true;
    let opened: BrowserMap | undefined;
    void safely("browser map", async () => {
      const { openBrowserMap } = await import("./browser/browserMap");
      if (!isOpen) return;
      opened = await openBrowserMap(containerRef.current!, propsRef);
      if (isOpen) setMap(opened);
      else opened.close();
    });
    return () => {
      isOpen = false;
      opened?.close();
    };
  }, []);

  // A move asked for before there is a map is where it starts.
  const firstMoveRef = useRef<(map: BrowserMap) => void>(undefined);
  useImperativeHandle(ref, (): MapHandle => {
    const noMap = () => Promise.reject(new Error("There is no map yet"));
    const move = (run: (map: BrowserMap) => void) => {
      if (map) run(map);
      else firstMoveRef.current = run;
    };
    return {
      getVisibleBounds: () => map?.getVisibleBounds() ?? noMap(),
      getZoom: () => map?.getZoom() ?? noMap(),
      moveTo: (...target) => move((target_) => target_.moveTo(...target)),
      fitBounds: (...target) => move((target_) => target_.fitBounds(...target)),
    };
  }, [map]);

  useEffect(() => map?.setMarkers(markers), [map, markers]);
  useEffect(() => map?.setUserPosition(userPosition), [map, userPosition]);
  useEffect(() => {
    if (!map) return;
    firstMoveRef.current?.(map);
    reportLoaded();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once, when the map is there
  }, [map]);

  return (
    <View testID={testID} style={styles.map}>
      <div ref={containerRef} style={{ position: "absolute", inset: 0 }} />
      <BrowserMapContext value={map}>{map && children}</BrowserMapContext>
    </View>
  );
}

export function MapPin({ coordinate: [longitude, latitude], children }: MapPinProps) {
  const map = use(BrowserMapContext);
  const elementRef = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => map?.pin(elementRef.current!, [longitude, latitude]), [map, longitude, latitude]);
  return (
    <div ref={elementRef} style={{ position: "absolute", top: 0, left: 0, pointerEvents: "none" }}>
      {children}
    </div>
  );
}

/** The colour of the offline map's ground, until the map is there. */
const styles = StyleSheet.create({ map: { flex: 1, backgroundColor: "#F6F5F9" } });
