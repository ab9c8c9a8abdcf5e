import { useQuery } from "@tanstack/react-query";

import { listLumivaleOfferThematics } from "@/api/offers/listLumivaleOfferThematics";

import { keepsPrevious, useGuestKey, withHonestSuccess } from "./hookOptions";

export function useLumivaleThematics(language?: string) {
  return withHonestSuccess(
    useQuery({
      queryKey: ["lumivaleThematic", ...useGuestKey(language)],
      queryFn: listLumivaleOfferThematics,
      ...keepsPrevious,
    }),
  );
}
