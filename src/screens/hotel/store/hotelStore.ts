/** What the parts of one open hotel page share. Two pages that lie above each other know nothing of each other. */
import { createStore } from "zustand";

import type { HotelAddonCategoryDTO } from "@/api/schemas/addons";
import type { ParentOfferType } from "@/api/schemas/enums";
import type { HotelDTO } from "@/api/schemas/hotel";
import type { ListHotelRatePlansOutput } from "@/api/schemas/hotelPage";
import type { RatePlanDTO } from "@/api/schemas/offers";
import type { PaymentType } from "@/api/schemas/policies";
import type { TaxesAndFeesInformationDTO } from "@/api/schemas/taxes";

import type { Section } from "../tabs/sections";

/** For the page's date. */
export interface HotelTaxesAndFees {
  /** What the shown prices leave out. */
  exclusiveTaxesAndFees: TaxesAndFeesInformationDTO[];
  /** What they include. */
  inclusiveTaxesAndFees: TaxesAndFeesInformationDTO[];
}

/** What the hotel offers on a date. */
export interface HotelOffers {
  /** "yyyy-MM-dd"; for a moment not yet the page's own. */
  checkinDate: string;
  offerAvailabilities: ListHotelRatePlansOutput["offerAvailabilities"];
  offerLumivaleAvailabilities: ListHotelRatePlansOutput["offersLumivale"];
  nextLumivaleAvailabilities: ListHotelRatePlansOutput["nextLumivaleAvailabilities"];
}

/** The offer whose details, or whose choice of another date, are open. */
export interface PendingOffer {
  ratePlan?: RatePlanDTO;
  parentOfferType?: ParentOfferType;
  paymentProvider?: PaymentType;
}

/** The policy that the guest has chosen for an offer; price, payment and cancellation are what it says. */
export interface OfferPaymentChoice {
  /** The rate plan's id. */
  offerId: string;
  policyUuid: string;
}

/** An offer on its way to the checkout. */
export interface Reservation {
  /** The rate plan's id. */
  offerId: string;
  /** The checkout is opening with it. */
  isLeading: boolean;
}

interface HotelData {
  /** The guest has touched the page or chosen something on it. */
  isInUse: boolean;
  hotel?: HotelDTO;
  /** What the hotel's clock shows, "yyyy-MM-ddTHH:mm"; absent where the device doesn't know its time zone. */
  clock?: string;
  /** Open dates from today on, "yyyy-MM-dd"; absent until they are known. */
  defaultAvailabilities?: string[];
  addons?: HotelAddonCategoryDTO[];
  taxesAndFees?: HotelTaxesAndFees;
  /** The last load failed. */
  haveTaxesFailed: boolean;
  /** Absent until the first offers have loaded. */
  offers?: HotelOffers;
  pendingOffer?: PendingOffer;
  areDetailsOpen: boolean;
  /** Over the page or over the details. */
  isCalendarOpen: boolean;
  /** The id of the one rate plan for which a day is chosen; absent where the hotel's open ones will do. */
  calendarOffer?: string;
  /** Offers that the guest left as they were have no entry. */
  offersPaymentProvider: OfferPaymentChoice[];
  reservation?: Reservation;
  /** The tab of the part of the page that the guest looks at. */
  activeSection: Section;
}

interface HotelActions {
  setInUse: () => void;
  setData: (hotel: HotelDTO) => void;
  setClock: (clock: string | undefined) => void;
  setDefaultAvailabilities: (dates: string[]) => void;
  setAddons: (addons: HotelAddonCategoryDTO[]) => void;
  setTaxesAndFees: (taxesAndFees: HotelTaxesAndFees) => void;
  setTaxesFailed: (haveTaxesFailed: boolean) => void;
  setOffers: (offers: HotelOffers) => void;
  /** Adds to the pending offer; without a value there is none any more. */
  updatePendingOffer: (fields?: PendingOffer) => void;
  showDetails: (areOpen: boolean) => void;
  showCalendar: (isOpen: boolean) => void;
  /** For the pending offer, an experience that isn't sold on the page's date. */
  showExperienceCalendar: () => void;
  setPaymentProviderForOffers: (choices: OfferPaymentChoice[]) => void;
  updatePaymentProviderForOffer: (choice: OfferPaymentChoice) => void;
  setReservation: (reservation: Reservation | undefined) => void;
  setActiveSection: (section: Section) => void;
}

export type HotelState = HotelData & HotelActions;

export const createHotelStore = () =>
  createStore<HotelState>((set) => ({
    isInUse: false,
    haveTaxesFailed: false,
    areDetailsOpen: false,
    isCalendarOpen: false,
    offersPaymentProvider: [],
    activeSection: "PRESENTATION",
    // Asked at every touch, it tells nobody of what isn't new.
    setInUse: () => set((state) => (state.isInUse ? state : { isInUse: true })),
    setData: (hotel) => set({ hotel }),
    setClock: (clock) => set({ clock }),
    setDefaultAvailabilities: (defaultAvailabilities) => set({ defaultAvailabilities }),
    setAddons: (addons) => set({ addons }),
    setTaxesAndFees: (taxesAndFees) => set({ taxesAndFees }),
    setTaxesFailed: (haveTaxesFailed) => set({ haveTaxesFailed }),
    setOffers: (offers) => set({ offers }),
    updatePendingOffer: (fields) =>
      set(({ pendingOffer }) => ({ pendingOffer: fields && { ...pendingOffer, ...fields } })),
    showDetails: (areDetailsOpen) => set({ areDetailsOpen }),
    // Until it has slid away, it shows the days that it was opened for.
    showCalendar: (isCalendarOpen) =>
      set(isCalendarOpen ? { isCalendarOpen, calendarOffer: undefined } : { isCalendarOpen }),
    showExperienceCalendar: () =>
      set(({ pendingOffer }) => ({ isCalendarOpen: true, calendarOffer: pendingOffer?.ratePlan?.id })),
    setPaymentProviderForOffers: (offersPaymentProvider) => set({ offersPaymentProvider }),
    updatePaymentProviderForOffer: (choice) =>
      set(({ offersPaymentProvider }) => ({
        // A screen reader chooses without a touch.
        isInUse: true,
        offersPaymentProvider: [
          ...offersPaymentProvider.filter(({ offerId }) => offerId !== choice.offerId),
          choice,
        ],
      })),
    setReservation: (reservation) => set({ reservation }),
    setActiveSection: (activeSection) => set({ activeSection }),
  }));

export type HotelStore = ReturnType<typeof createHotelStore>;
