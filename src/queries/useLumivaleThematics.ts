import { useQuery } from "@tanstack/react-query";

import { listLumivaleOfferThematics } from "@/api/offers/listLumivaleOfferThematics";

import { keepsPrevious, KEY_LANGUAGE, withHonestSuccess } from "./hookOptions";

export function useLumivaleThematics(language: string = KEY_LANGUAGE) {
  return withHonestSuccess(
    useQuery({
      queryKey: ["lumivaleThematic", language],
      queryFn: listLumivaleOfferThematics,
      ...keepsPrevious,
    }),
  );
}
