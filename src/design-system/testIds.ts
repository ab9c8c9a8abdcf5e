/**
 * The identifiers by which automated tests find elements, by screen. Test suites outside this project hold the
 * same strings, so a string never changes, however its key reads.
 */
export const testIds = {
  debug: {
    abTest: {
      switchItem: "DEBUG_AB_TEST_SWITCH",
    },
  },
  onBoarding: {
    step1: {
      title: "ONBOARDING_STEP1_TITLE",
      text: "ONBOARDING_STEP1_TEXT",
      continue: "ONBOARDING_STEP1_CONTINUE",
    },
    step2: {
      title: "ONBOARDING_STEP2_TITLE",
      continue: "ONBOARDING_STEP2_CONTINUE",
      substep1: {
        subtitle: "ONBOARDING_STEP2_SUBSTEP1_SUBTITLE",
        image: "ONBOARDING_STEP2_SUBSTEP1_IMAGE",
      },
      substep2: {
        image: "ONBOARDING_STEP2_SUBSTEP2_IMAGE",
        subtitle: "ONBOARDING_STEP2_SUBSTEP2_SUBTITLE",
        text: "ONBOARDING_STEP2_SUBSTEP2_TEXT",
      },
      substep3: {
        image: "ONBOARDING_STEP2_SUBSTEP3_IMAGE",
        subtitle: "ONBOARDING_STEP2_SUBSTEP3_SUBTITLE",
      },
    },
    step3: {
      title: "ONBOARDING_STEP3_TITLE",
      continue: "ONBOARDING_STEP3_CONTINUE",
    },
    step4: {
      image: "ONBOARDING_STEP4_IMAGE",
      title: "ONBOARDING_STEP4_TITLE",
      text: "ONBOARDING_STEP4_TEXT",
      continue: "ONBOARDING_STEP4_CONTINUE",
    },
  },
  selectBox: {
    option: "SELECT_BOX_OPTION",
  },
  searchMap: {
    searchBar: {
      link: {
        date: "MAP_SEARCH_BAR_LINK_DATE",
        place: "MAP_SEARCH_BAR_LINK_PLACE",
      },
      value: {
        date: "SEARCH_MAP_SEARCH_BAR_DATE_VALUE",
        place: "SEARCH_MAP_SEARCH_BAR_PLACE_VALUE",
      },
    },
    searchView: {
      input: "MAP_SEARCH_INPUT",
      submitBtn: "MAP_SEARCH_SUBMIT_BTN",
      placeResult: "MAP_SEARCH_PLACE_RESULT",
    },
    topFilters: {
      arrival: "MAP_SEARCH_TOP_FILTER_ARRIVAL",
      departure: "MAP_SEARCH_TOP_FILTER_DEPARTURE",
      duration: "MAP_SEARCH_TOP_FILTER_DURATION",
      option: "MAP_SEARCH_TOP_FILTER_OPTION",
      optionList: "MAP_SEARCH_TOP_FILTER_OPTION_LIST",
      saveButton: "MAP_SEARCH_TOP_FILTER_SAVE_BUTTON",
    },
    mapView: {
      poi: "MAP_SEARCH_MAP_VIEW_POI",
      mapBox: "MAP_SEARCH_MAP_VIEW_MAP_BOX",
      cardList: {
        item: {
          smallZelmorCard: "MAP_SEARCH_MAP_VIEW_CARDS_LIST_ITEM_SMALL_CARD",
        },
      },
      cardSelected: {
        smallZelmorCard: "MAP_SEARCH_MAP_VIEW_CARDS_SELECTED_ITEM_SMALL_CARD",
      },
      smallSearchCard: "MAP_SEARCH_MAP_VIEW_CARDS_SELECTED_SMALL_SEARCH_CARD",
    },
    searchDate: {
      tomorrowBtn: "MAP_SEARCH_DATE_TOMORROW_BTN",
      calendar: {
        day: "MAP_SEARCH_DATE_CALENDAR_DAY",
      },
    },
    searchList: {
      header: "MAP_SEARCH_LIST_HEADER",
      itemCard: "MAP_SEARCH_LIST_ITEM_CARD",
      itemName: "MAP_SEARCH_LIST_ITEM_NAME",
    },
    serverError: {
      container: "MAP_SEARCH_SERVER_ERROR",
      retryButton: "MAP_SEARCH_SERVER_ERROR_RETRY_BUTTON",
    },
    modeFilterButtons: {
      displayMode: {
        button: "MAP_SEARCH_MODE_FILTER_DISPLAY_BUTTON",
        text: "MAP_SEARCH_MODE_FILTER_DISPLAY_TEXT",
      },
      mapMode: {
        button: "MAP_SEARCH_MODE_FILTER_MAP_BUTTON",
      },
      filters: {
        button: "SEARCH_MAP_FILTER_MORE_BUTTON",
      },
    },
    filter: {
      sort: {
        selectBox: {
          touchable: "SEARCH_MAP_FILTER_SORT_SELECT_BOX_TOUCHABLE",
        },
      },
      count: "SEARCH_MAP_FILTER_COUNT",
      applyButton: "SEARCH_MAP_FILTER_APPLY_BUTTON",
      addons: {
        count: "SEARCH_MAP_FILTER_ADDONS_COUNT",
      },
      price: {
        min: "SEARCH_MAP_FILTER_PRICE_MIN",
        max: "SEARCH_MAP_FILTER_PRICE_MAX",
      },
      amenitiesGroups: {
        count: "SEARCH_MAP_FILTER_AMENITIES_GROUPS_COUNT",
      },
    },
  },
  hotelView: {
    scrollView: "HOTEL_VIEW_SCROLL_VIEW",
    carousel: "HOTEL_VIEW_CAROUSEL",
    stickyHeader: "HOTEL_VIEW_STICKY_HEADER",
    stickyHeaderBackground: "HOTEL_VIEW_STICKY_HEADER_BACKGROUND",
    heroImage: "HOTEL_VIEW_HERO_IMAGE",
    goBackButton: "HOTEL_VIEW_GO_BACK_BUTTON",
    favoriteButton: "HOTEL_VIEW_FAVORITE_BUTTON",
    nextDayButton: "HOTEL_VIEW_NEXT_DAY_BUTTON",
    hotelImageGallery: {
      backButton: "HOTEL_VIEW_HOTEL_IMAGE_GALLERY_BACK_BUTTON",
      imageItem: "HOTEL_VIEW_HOTEL_IMAGE_GALLERY_IMAGE",
      hotelImageScrollableGallery: {
        backButton: "HOTEL_VIEW_HOTEL_IMAGE_GALLERY_HOTEL_IMAGE_SCROLLABLE_GALLERY_BACK_BUTTON",
      },
    },
    offers: {
      zelmorOffers: {
        timeSlotOffers: {
          roomOffer: {
            card: "HOTEL_VIEW_OFFERS_ZELMOR_OFFERS_TIME_SLOT_OFFERS_ROOM_OFFERS_CARD",
            bookedButton: "HOTEL_VIEW_OFFERS_ZELMOR_OFFERS_TIME_SLOT_OFFERS_ROOM_OFFERS_BOOKED_BTN",
          },
        },
      },
      daypassOffers: {
        section: "HOTEL_VIEW_OFFERS_DAYPASS_OFFERS_SECTION",
        header: "HOTEL_VIEW_OFFERS_DAYPASS_OFFERS_HEADER",
        card: "HOTEL_VIEW_OFFERS_DAYPASS_OFFERS_CARD",
        reserveButton: "HOTEL_VIEW_OFFERS_DAYPASS_OFFERS_RESERVE_BUTTON",
        details: {
          date: "HOTEL_VIEW_OFFERS_DAYPASS_DETAILS_DATE",
          quantity: "HOTEL_VIEW_OFFERS_DAYPASS_DETAILS_QUANTITY",
          addonQuantity: "HOTEL_VIEW_OFFERS_DAYPASS_DETAILS_ADDON_QUANTITY",
          reserveButton: "HOTEL_VIEW_OFFERS_DAYPASS_DETAILS_RESERVE_BUTTON",
        },
      },
      dayroomOffersHeader: "HOTEL_VIEW_OFFERS_DAYROOM_OFFERS_HEADER",
      offerType: {
        segmentedControl: "HOTEL_VIEW_OFFERS_OFFER_TYPE_SEGMENTED_CONTROL",
        filterBlock: "HOTEL_VIEW_OFFERS_OFFER_TYPE_FILTER_BLOCK",
        filterPills: "HOTEL_VIEW_OFFERS_OFFER_TYPE_FILTER_PILLS",
        option: "HOTEL_VIEW_OFFERS_OFFER_TYPE_OPTION",
      },
    },
    equipment: {
      container: "HOTELVIEW_EQUIPMENT_CONTAINER",
      modal: {
        backBtn: "HOTELVIEW_EQUIPMENT_MODAL_BACKBTN",
      },
      moreInformationBtn: "HOTELVIEW_EQUIPMENT_MOREINFORMATIONBTN",
    },
  },
  paymentTunnel: {
    container: "PAYMENT_TUNNEL_CONTAINER",
    continueAsGuestBtn: "PAYMENT_TUNNEL_CONTINUE_AS_GUEST_BTN",
    stepTitle: "PAYMENT_TUNNEL_STEP_TITLE",
    signUpBaseForm: {
      firstnameInput: "PAYMENT_TUNNEL_SIGNUP_BASE_FORM_FIRSTNAME",
      lastnameInput: "PAYMENT_TUNNEL_SIGNUP_BASE_FORM_LASTNAME",
      emailInput: "PAYMENT_TUNNEL_SIGNUP_BASE_FORM_EMAIL",
      phoneInput: "PAYMENT_TUNNEL_SIGNUP_BASE_FORM_PHONE",
      phoneCountryPicker: "PAYMENT_TUNNEL_SIGNUP_BASE_FORM_PHONE_COUNTRY_PICKER",
      phoneCountrySearchInput: "PAYMENT_TUNNEL_SIGNUP_BASE_FORM_PHONE_COUNTRY_SEARCH_INPUT",
      passwordInput: "PAYMENT_TUNNEL_SIGNUP_BASE_FORM_PASSWORD",
      signUpBtn: "PAYMENT_TUNNEL_SIGNUP_BASE_FORM_CONFIRM_BTN",
    },
    personnalisation: {
      timeArrivalDropdown: "PAYMENT_TUNNEL_PERSONNALISATION_TIME_ARRIVAL_DROPDOWN",
      termsAndDataPrivacy: "PAYMENT_TUNNEL_PERSONNALISATION_TERMS_AND_DATA_PRIVACY",
    },
    continueButton: "PAYMENT_TUNNEL_CONTINUE_BUTTON",
    paymentByCardBTN: "PAYMENT_TUNNEL_PAYMENT_BYCARD",
  },
  confirmation: {
    goBackToHotelPage: "CONFIRMATION_BOOKING_GO_BACK_TO_HOTEL_PAGE",
  },
  bookingDetails: { page: "BOOKING_DETAILS_PAGE" },
  bookingCard: {
    cancelButton: "BOOKING_CARD_CANCEL_BUTTON",
  },
  cancelForm: {
    reason: "CANCEL_FORM_REASON",
    submitBtn: "CANCEL_FORM_SUBMIT_BTN",
    confirmBtn: "CANCEL_FORM_CONFIRM_BTN",
  },
  dropdown: {
    item: "DROPDOWN_ITEM",
  },
  favorite: {
    favoriteList: "FAVORITE_LISTE",
  },
  bottomTab: {
    tabLabel: "BOTTOM_TAB_LABEL",
  },
  profile: {
    loginEntryBtn: "PROFILE_LOGIN_ENTRY_BTN",
    registerEntryBtn: "PROFILE_REGISTER_ENTRY_BTN",
    logoutLink: "PROFILE_LOGOUT_LINK",
    register: {
      passwordInput: "PROFILE_REGISTER_PASSWORD",
      submitBtn: "PROFILE_REGISTER_SUBMIT_BTN",
      subscribeCheckbox: "PROFILE_REGISTER_SUBSCRIBE_CHECKBOX",
    },
    login: {
      emailInput: "PROFILE_LOGIN_EMAIL",
      passwordInput: "PROFILE_LOGIN_PASSWORD",
      submitBtn: "PROFILE_LOGIN_SUBMIT_BTN",
    },
  },
} as const;

/**
 * The one place where a screen asks for accessibility settings that only matter to such tests. None reaches an
 * element in the app: screen readers see the platform's own settings.
 */
export function e2eA11yOverride(_settings: AccessibilitySettings): AccessibilitySettings {
  return {};
}

interface AccessibilitySettings {
  accessible?: boolean;
  importantForAccessibility?: "yes" | "no-hide-descendants";
  accessibilityElementsHidden?: boolean;
}
