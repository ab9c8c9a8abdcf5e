/** Hands the photos of a hotel's page to the gallery that opens above it. */
import { create } from "zustand";

import type { PhotoDTO } from "@/api/schemas/values";

interface GalleryState {
  photos: PhotoDTO[];
  setGalleryData: (photos: PhotoDTO[]) => void;
}

export const useGalleryStore = create<GalleryState>((set) => ({
  photos: [],
  setGalleryData: (photos) => set({ photos }),
}));
