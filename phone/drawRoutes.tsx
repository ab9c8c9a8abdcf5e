import { render } from "@testing-library/react-native";
import { ExpoRoot } from "expo-router";
import type { ReactNode } from "react";

/** Draws a few screens as the router does in the app. Named as the files of `app/`: "./_layout.tsx", "./index.tsx". */
export function drawRoutes(files: Record<string, () => ReactNode>) {
  const routes = Object.assign((file: string) => ({ default: files[file] }), {
    keys: () => Object.keys(files),
    resolve: (file: string) => file,
    id: "0",
  });
  return render(<ExpoRoot context={routes} location="/" />);
}
