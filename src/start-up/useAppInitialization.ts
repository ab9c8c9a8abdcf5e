import { useEffect } from "react";

import { useAppStore } from "@/stores/useAppStore";

import { startUp } from "./startUp";

let isStarted = false;

/** Runs the start-up once for the process and tells where it stands. */
export function useAppInitialization() {
  useEffect(() => {
    if (isStarted) return;
    isStarted = true;
    void startUp();
  }, []);

  return useAppStore();
}
