export const hotelMessages = {
  // Section tabs
  "hotel.menu.presentation": "Overzicht",
  "hotel.menu.offers": "Aanbiedingen",
  "hotel.menu.description": "Beschrijving",
  "hotel.menu.faq": "FAQ",
  "hotel.menu.location": "Ligging",
  "hotel.menu.reviews": "Beoordelingen",

  // Headings, links and tags
  "hotel.description.hotel.title": "Over het hotel",
  "hotel-page.group-chain-label": "Hotelketen",
  "hotel.location.title": "Ligging",
  "hotel.cta.view_map": "Kaart bekijken",
  "hotel.location.itinerary.title": "Zo komt u er",
  "hotel-new.hotel.badge": "Nieuw hotel",
  "hotel.offers.available.title": "Beschikbare aanbiedingen",
  "hotel.amenities.opening_hours.dropdown": "Openingstijden",
  "hotel.description.title": "Beschrijving",
  "hotel.equipment.title": "Faciliteiten",
  "hotel-page.page-view": "{count} keer bekeken in het afgelopen uur!",

  // Add-ons
  "hotel.add.ons.a.la.carte": "Extra's à la carte",
  "hotel.add.ons.a.la.carte.subtitle": "{hotelName} maakt uw verblijf nog mooier met deze extra's",
  "hotel.add.ons.from.price": "Vanaf {price}",

  // Frequently asked questions
  "hotel.frequentlyAskedQuestions.title": "Veelgestelde vragen",
  "hotel.frequentlyAskedQuestions.howDoesItWork.title": "Hoe werkt het?",
  "hotel.frequentlyAskedQuestions.howDoesItWork.details": "Ontdek wat hotels overdag allemaal te bieden hebben.<br/>\n- Kies het hotel van uw dromen uit onze selectie...<br/>\n- Reserveer uw ervaring met een paar klikken<br/>\n- Ga met uw reserveringsnummer naar het hotel en geniet.<br/>",
  "hotel.frequentlyAskedQuestions.checkinInformation": "Informatie over het inchecken",
  "hotel.frequentlyAskedQuestions.taxesAndFees": "Belastingen en kosten",
  "hotel.frequentlyAskedQuestions.paymentInformation": "Informatie over de betaling",
  "hotel.frequentlyAskedQuestions.amenitiesClosing": "Gesloten faciliteiten",
  "hotel.frequentlyAskedQuestions.childPolicies": "Verblijf met kinderen",
  "hotel.frequentlyAskedQuestions.openingHours": "Openingstijden",
  "hotel.frequentlyAskedQuestions.otherSpecificConditions": "Andere bijzondere voorwaarden",

  // Rating words
  "hotel.reviews.rating.excellent": "Uitstekend",
  "hotel.reviews.rating.veryGood": "Heel goed",
  "hotel.reviews.rating.good": "Goed",
  "hotel.reviews.rating.average": "Gemiddeld",
  "hotel.reviews.rating.poor": "Slecht",
  "hotel.reviews.rating.terrible": "Heel slecht",
  "hotel.reviews.global.rating.mediocre": "Matig",
  "hotel.reviews.global.rating.exceptional": "Uitzonderlijk",

  // Rated criteria
  "hotel.reviews.checkin": "Inchecken",
  "hotel.reviews.roomCleanliness": "Netheid",
  "hotel.reviews.staff": "Personeel",
  "hotel.reviews.hotelFacilities": "Faciliteiten",
  "hotel.reviews.valueForMoney": "Prijs-kwaliteitverhouding",
  "hotel.reviews.location": "Ligging",
  "hotel.reviews.roomQuality": "Kwaliteit van de kamer",
  "hotel.reviews.roomQuietness": "Rust",
  "hotel.reviews.global.rating": "Totaalbeoordeling",

  // Reviews
  "hotel.reviews.title": "Beoordelingen van gasten",
  "hotel.reviews.see.more": "Alle beoordelingen bekijken",
  "hotel.reviews.love.it": "Dit zeggen onze gasten",
  "hotel.reviews.name.anonymous": "Anoniem",
  "hotel.reviews_with_comment.total.count": "{count, plural, one {# beoordeling} other {# beoordelingen}} van dit hotel",

  // Writing a review
  "hotel.reviews.booked.at": "Gereserveerd op",
  "hotel.reviews.evaluate.your.stay": "Beoordeel uw verblijf",
  "hotel-reviews.checkin-subtitle": "Hoe verliep uw aankomst in het hotel?",
  "hotel-reviews.staff-subtitle": "Wat vond u van de ontvangst en de service?",
  "hotel-reviews.roomCleanliness-subtitle": "Hoe schoon was uw kamer?",
  "hotel-reviews.hotelFacilities-subtitle": "Wat vond u van de faciliteiten van het hotel?",
  "hotel-reviews.valueForMoney-subtitle": "Wat vond u van de prijs-kwaliteitverhouding van uw Zelmor-ervaring?",
  "hotel-reviews.promoter-survey-title": "Uw ervaring met Zelmor",
  "hotel-reviews.promoter-survey-subtitle": "Zou u Zelmor aanraden aan vrienden of collega's?",
  "hotel.reviews.more.details": "Vertel ons meer",
  "hotel.reviews.your.comment": "Uw opmerking",
  "hotel.reviews.my.review.preview": "Voorbeeld van mijn beoordeling",
  "hotel.reviews.checkbox.label": "Mijn voornaam tonen",
  "hotel.reviews.publish.review.button": "Beoordeling plaatsen",
  "hotel-reviews.trustpilot-link": "Beoordeel ons op Trustpilot",

  // Offer types
  "hotel.offer-type.all": "Alle",
  "hotel.offer-type.day-room": "Dagkamer",
  "hotel.offer-type.day-pass": "Dagpas",
  "hotel.offer-type.offers-count": "{count, plural, =0 {Geen aanbiedingen} one {# aanbieding} other {# aanbiedingen}}",
  "hotel.offer-type.daypass-assets": "{count, plural, =1 {{first}} =2 {{first} en {second}} other {{first}, {second} en meer}}",
  "hotel.offer-type.highlight-title": "Geniet op 2 manieren van dit hotel",
  "hotel.offer-type.highlight-subtitle": "Reserveer een kamer voor overdag, faciliteiten inbegrepen, of alleen het zwembad, de spa of een cabana, zonder kamer.",

  // No offer on the chosen date
  "hotel.offerList.availabilities.empty": "Dit hotel heeft helaas geen aanbiedingen meer",
  "hotel.offers.noOfferAvailable": "Geen aanbiedingen meer op deze datum",
  "hotel.offers.noOffer.nextOffer": "Reserveer dit hotel vanaf <styled>{date}</styled>, al vanaf <styled>{price}</styled>",
  "hotel.offers.noOffer.moreHotels": "Vind een vergelijkbaar hotel onder onze 10 500 partnerhotels",
  "hotel.offers.findHotel": "Ander hotel zoeken",

  // Lumivale offers
  "hotel.lumivaleExperience.functionalOffer.title": "Gewone Zelmor-boekingen",
  "hotel.card-lumivale.tag": "All-inclusive aanbieding",
  "hotel.lumivaleExperience.lumivaleProgram": "Het programma van uw Lumivale-ervaring",
  "hotel.lumivaleExperience.includedInOffer": "Inbegrepen bij de Lumivale-ervaring",

  // Room offer cards
  "hotel.offerCard.detail.cta": "Details bekijken",
  "hotel.offerCard.duration-override-tag": "<b>Verblijf van {duration}</b> · u kiest uw aankomsttijd",
  "offer.included.guests": "{adults, plural, one {# volwassene} other {# volwassenen}}{children, plural, =0 {} one {, # kind} other {, # kinderen}}",
  "hotel.paymentChoice.title": "Kies hoe u betaalt",

  // Cancellation policies
  "hotel.paymentMethodChoice.PayAtTheHotel": "Later in het hotel betalen",
  "hotel.offerCard.cancellation.flexible": "Flexibele annulering",
  "hotel.offerCard.cancellation.nanr": "Niet-restitueerbare aanbieding",

  // Reassurances
  "hotel.offerCard.reassurance.freeCancellation": "Gratis annulering",
  "hotel.offerCard.reassurance.freeCancellationWithoutPrepaid": "Gratis annulering\n(excl. vooruitbetaling)",
  "rate-plan-card.label-free-cancellation-without-prepayment": "Gratis annulering,\nexcl. vooruitbetaling",
  "rate-plan-card.label-pay-at-the-hotel": "Betaling in het hotel",
  "rate-plan-card.label-free-cancellation-before-checkin": "Gratis annulering tot {duration} uur voor het inchecken",
  "hotelPage.offer.reinsurance.semi_flex": "Gratis annulering tot {duration} uur voor het inchecken",
  "hotel.offerCard.reassurance.cancellable": "Gratis annulering tot {date}",
  "hotel.zelmor.reassurance.payOnline": "Online betalen",
  "hotel.offerCard.reassurance.nonRefundable": "Geen restitutie",
  "hotel.offerCard.reassurance.onRequest": "{nbHours, plural, =0 {Onder voorbehoud van bevestiging door het hotel} other {Bevestiging binnen # uur}}",
  "rate-plan-card.label-free-cancellation-before-checkin-without-prepayment": "Gratis annulering tot {duration} uur voor het inchecken,\nexcl. vooruitbetaling",
  "rate-plan-card.label-free-cancellation-before-checkin-mobile": "Te annuleren tot {duration} uur voor het inchecken",
  "hotel.offerCard.reassurances.noPrepayment": "Geen onlinebetaling",

  // Price lines
  "rate-plan-card.label-pay-at-the-hotel-with-price": "Te betalen in het hotel {price}",
  "rate-plan-card.label-additional-fee-paid-online": "Vooraf online te betalen: {price}",
  "rate-plan-card.label-fee-non-refundable": "Niet-restitueerbare kosten: {price}",
  "rate-plan-card.label-prepaid": "Vooraf: {price}",

  // Offer details
  "hotel.details-reassurances": "Informatie over de betaling",
  "hotel.offerDetail.equipment.title": "In de kamer",
  "hotel.offerDetail.smoking": "Rookkamer",
  "hotel.offerDetail.non-smoking": "Rookvrije kamer",
  "hotel.offerDetails.taxesAndFees.title": "Belastingen en kosten",
  "hotel.zelmor.taxesAndFees.subtitle": "Deze belastingen en kosten komen boven op de prijs van uw aanbieding:",
  "hotel.offerDetails-title": "Details van de aanbieding",
  "hotel.offerDetails-offers": "{count, plural, one {Aanbieding bekijken} other {Aanbiedingen bekijken} }",
  "hotel.offerDetails-arrival": "Aankomst",
  "hotel.offerDetails-departure": "Vertrek",
  "hotel.offerDetails-from": "Vanaf",
  "offer.details": "Details van de aanbieding",
  "hotel.paymentChoice.pageName": "Betaalopties",
  "hotel.offers.options.title": "Opties",

  // Day passes
  "hotel-daypass.rate-plan-max-capacity": "{capacity, plural, =0 {/ volwassene} one {/ max. {capacity} volwassene{childCapacity, plural, =0 {} one { en {childCapacity} kind} other { en {childCapacity} kinderen}}} other {/ max. {capacity} volwassenen{childCapacity, plural, =0 {} one { en {childCapacity} kind} other { en {childCapacity} kinderen}}} }",
  "hotel.offerDetails-date": "Datum",
  "daypass-hotel.rateplan-detail-guest-label": "Gasten",
  "daypass-hotel.rateplan-detail-special-access-addon-price-label": "Vanaf {price}",
  "daypass-hotel.rateplan-detail-description-label": "Beschrijving",
  "daypass-hotel.rateplan-detail-access-included-label": "Toegang inbegrepen:",
  "hotel-daypass.rate-plan.stay-inspiration": "Ideeën voor uw dag",
  "hotel-dayaccess.rate-plan-max-capacity": "{capacity, plural, =0 {/ volwassene} one {/ max. {capacity} volwassene{childCapacity, plural, =0 {} one { en {childCapacity} kind} other { en {childCapacity} kinderen}}} other {/ max. {capacity} volwassenen{childCapacity, plural, =0 {} one { en {childCapacity} kind} other { en {childCapacity} kinderen}}} }",
  "hotel-dayaccess.rate-plan.stay-inspiration": "Ideeën voor uw dag",

  // Offer on the booking pages
  "hotel.offerDetails.open.cta": "Details bekijken",
  "hotel.offerDetails.close.cta": "Details verbergen",
  "hotel.offerDetail.offer_include": "Inbegrepen",
  "hotel.offerCard.reassurances.prepayment.fees.label": "Vooruitbetaling",
  "hotel.paymentMethodChoice.PayOnline": "Nu betalen met creditcard",
} as const;
