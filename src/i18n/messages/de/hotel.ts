export const hotelMessages = {
  // Section tabs
  "hotel.menu.presentation": "Überblick",
  "hotel.menu.offers": "Angebote",
  "hotel.menu.description": "Beschreibung",
  "hotel.menu.faq": "FAQ",
  "hotel.menu.location": "Lage",
  "hotel.menu.reviews": "Bewertungen",

  // Headings, links and tags
  "hotel.description.hotel.title": "Über das Hotel",
  "hotel-page.group-chain-label": "Hotelkette",
  "hotel.location.title": "Lage",
  "hotel.cta.view_map": "Karte ansehen",
  "hotel.location.itinerary.title": "Anfahrt",
  "hotel-new.hotel.badge": "Neues Hotel",
  "hotel.offers.available.title": "Verfügbare Angebote",
  "hotel.amenities.opening_hours.dropdown": "Öffnungszeiten",
  "hotel.description.title": "Beschreibung",
  "hotel.equipment.title": "Ausstattung",
  "hotel-page.page-view": "{count}-mal in der letzten Stunde angesehen!",

  // Add-ons
  "hotel.add.ons.a.la.carte": "Extras à la carte",
  "hotel.add.ons.a.la.carte.subtitle": "{hotelName} macht Ihren Aufenthalt mit diesen Extras noch schöner",
  "hotel.add.ons.from.price": "Ab {price}",

  // Frequently asked questions
  "hotel.frequentlyAskedQuestions.title": "Häufig gestellte Fragen",
  "hotel.frequentlyAskedQuestions.howDoesItWork.title": "So funktioniert es",
  "hotel.frequentlyAskedQuestions.howDoesItWork.details": "Entdecken Sie, was Hotels tagsüber alles zu bieten haben.<br/>\n- Finden Sie bei uns Ihr Traumhotel...<br/>\n- Buchen Sie Ihr Erlebnis mit wenigen Klicks<br/>\n- Gehen Sie mit Ihrer Buchungsnummer ins Hotel und genießen Sie den Tag.<br/>",
  "hotel.frequentlyAskedQuestions.checkinInformation": "Informationen zum Check-in",
  "hotel.frequentlyAskedQuestions.taxesAndFees": "Steuern und Gebühren",
  "hotel.frequentlyAskedQuestions.paymentInformation": "Informationen zur Zahlung",
  "hotel.frequentlyAskedQuestions.amenitiesClosing": "Geschlossene Einrichtungen",
  "hotel.frequentlyAskedQuestions.childPolicies": "Aufenthalt mit Kindern",
  "hotel.frequentlyAskedQuestions.openingHours": "Öffnungszeiten",
  "hotel.frequentlyAskedQuestions.otherSpecificConditions": "Weitere besondere Bedingungen",

  // Rating words
  "hotel.reviews.rating.excellent": "Hervorragend",
  "hotel.reviews.rating.veryGood": "Sehr gut",
  "hotel.reviews.rating.good": "Gut",
  "hotel.reviews.rating.average": "Durchschnittlich",
  "hotel.reviews.rating.poor": "Schlecht",
  "hotel.reviews.rating.terrible": "Sehr schlecht",
  "hotel.reviews.global.rating.mediocre": "Akzeptabel",
  "hotel.reviews.global.rating.exceptional": "Außergewöhnlich",

  // Rated criteria
  "hotel.reviews.checkin": "Check-in",
  "hotel.reviews.roomCleanliness": "Sauberkeit",
  "hotel.reviews.staff": "Personal",
  "hotel.reviews.hotelFacilities": "Ausstattung",
  "hotel.reviews.valueForMoney": "Preis-Leistungs-Verhältnis",
  "hotel.reviews.location": "Lage",
  "hotel.reviews.roomQuality": "Zimmerqualität",
  "hotel.reviews.roomQuietness": "Ruhe",
  "hotel.reviews.global.rating": "Gesamtbewertung",

  // Reviews
  "hotel.reviews.title": "Gästebewertungen",
  "hotel.reviews.see.more": "Alle Bewertungen ansehen",
  "hotel.reviews.love.it": "Das sagen unsere Gäste",
  "hotel.reviews.name.anonymous": "Anonym",
  "hotel.reviews_with_comment.total.count": "{count, plural, one {# Bewertung} other {# Bewertungen}} zu diesem Hotel",

  // Writing a review
  "hotel.reviews.booked.at": "Gebucht am",
  "hotel.reviews.evaluate.your.stay": "Bewerten Sie Ihren Aufenthalt",
  "hotel-reviews.checkin-subtitle": "Wie gut hat Ihre Ankunft im Hotel geklappt?",
  "hotel-reviews.staff-subtitle": "Wie bewerten Sie den Empfang und den Service?",
  "hotel-reviews.roomCleanliness-subtitle": "Wie sauber war Ihr Zimmer?",
  "hotel-reviews.hotelFacilities-subtitle": "Wie bewerten Sie die Ausstattung des Hotels?",
  "hotel-reviews.valueForMoney-subtitle": "Wie bewerten Sie das Preis-Leistungs-Verhältnis Ihres Zelmor-Erlebnisses?",
  "hotel-reviews.promoter-survey-title": "Ihre Erfahrung mit Zelmor",
  "hotel-reviews.promoter-survey-subtitle": "Würden Sie Zelmor im Freundes- oder Kollegenkreis weiterempfehlen?",
  "hotel.reviews.more.details": "Erzählen Sie uns mehr",
  "hotel.reviews.your.comment": "Ihr Kommentar",
  "hotel.reviews.my.review.preview": "Vorschau meiner Bewertung",
  "hotel.reviews.checkbox.label": "Meinen Vornamen anzeigen",
  "hotel.reviews.publish.review.button": "Bewertung veröffentlichen",
  "hotel-reviews.trustpilot-link": "Auf Trustpilot bewerten",

  // Offer types
  "hotel.offer-type.all": "Alle",
  "hotel.offer-type.day-room": "Day Room",
  "hotel.offer-type.day-pass": "Day Pass",
  "hotel.offer-type.offers-count": "{count, plural, =0 {Keine Angebote} one {# Angebot} other {# Angebote}}",
  "hotel.offer-type.daypass-assets": "{count, plural, =1 {{first}} =2 {{first} und {second}} other {{first}, {second} und mehr}}",
  "hotel.offer-type.highlight-title": "2 Arten, dieses Hotel zu genießen",
  "hotel.offer-type.highlight-subtitle": "Buchen Sie ein Zimmer für den Tag, Ausstattung inklusive, oder nur Pool, Spa oder Cabana, ganz ohne Zimmer.",

  // No offer on the chosen date
  "hotel.offerList.availabilities.empty": "Dieses Hotel hat leider keine freien Angebote mehr",
  "hotel.offers.noOfferAvailable": "Für dieses Datum gibt es keine Angebote mehr",
  "hotel.offers.noOffer.nextOffer": "Buchen Sie dieses Hotel ab dem <styled>{date}</styled>, schon ab <styled>{price}</styled>",
  "hotel.offers.noOffer.moreHotels": "Finden Sie ein ähnliches Hotel unter unseren 10 500 Partnerhotels",
  "hotel.offers.findHotel": "Anderes Hotel finden",

  // Lumivale offers
  "hotel.lumivaleExperience.functionalOffer.title": "Klassische Zelmor-Buchungen",
  "hotel.card-lumivale.tag": "All-inclusive-Angebot",
  "hotel.lumivaleExperience.lumivaleProgram": "Das Programm Ihres Lumivale-Erlebnisses",
  "hotel.lumivaleExperience.includedInOffer": "Im Lumivale-Erlebnis enthalten",

  // Room offer cards
  "hotel.offerCard.detail.cta": "Details ansehen",
  "hotel.offerCard.duration-override-tag": "<b>Aufenthalt von {duration}</b> · Ankunftszeit frei wählbar",
  "offer.included.guests": "{adults, plural, one {# Erwachsener} other {# Erwachsene}}{children, plural, =0 {} one {, # Kind} other {, # Kinder}}",
  "hotel.paymentChoice.title": "Wählen Sie Ihre Zahlungsart",

  // Cancellation policies
  "hotel.paymentMethodChoice.PayAtTheHotel": "Später im Hotel bezahlen",
  "hotel.offerCard.cancellation.flexible": "Flexible Stornierung",
  "hotel.offerCard.cancellation.nanr": "Nicht erstattbares Angebot",

  // Reassurances
  "hotel.offerCard.reassurance.freeCancellation": "Kostenlose Stornierung",
  "hotel.offerCard.reassurance.freeCancellationWithoutPrepaid": "Kostenlose Stornierung \n(exkl. Vorauszahlung)",
  "rate-plan-card.label-free-cancellation-without-prepayment": "Kostenlose Stornierung,\nexkl. Vorauszahlung",
  "rate-plan-card.label-pay-at-the-hotel": "Zahlung im Hotel",
  "rate-plan-card.label-free-cancellation-before-checkin": "Kostenlose Stornierung bis {duration} Std. vor dem Check-in",
  "hotelPage.offer.reinsurance.semi_flex": "Kostenlose Stornierung bis {duration} Std. vor dem Check-in",
  "hotel.offerCard.reassurance.cancellable": "Kostenlose Stornierung bis zum {date}",
  "hotel.zelmor.reassurance.payOnline": "Onlinezahlung",
  "hotel.offerCard.reassurance.nonRefundable": "Nicht erstattbar",
  "hotel.offerCard.reassurance.onRequest": "{nbHours, plural, =0 {Vorbehaltlich Bestätigung durch das Hotel} other {Bestätigung innerhalb von # Std.}}",
  "rate-plan-card.label-free-cancellation-before-checkin-without-prepayment": "Kostenlose Stornierung bis {duration} Std. vor dem Check-in,\nexkl. Vorauszahlung",
  "rate-plan-card.label-free-cancellation-before-checkin-mobile": "Stornierbar bis {duration} Std. vor dem Check-in",
  "hotel.offerCard.reassurances.noPrepayment": "Keine Onlinezahlung",

  // Price lines
  "rate-plan-card.label-pay-at-the-hotel-with-price": "Im Hotel zu zahlen: {price}",
  "rate-plan-card.label-additional-fee-paid-online": "Vorab online zu zahlen: {price}",
  "rate-plan-card.label-fee-non-refundable": "Nicht erstattbare Gebühr: {price}",
  "rate-plan-card.label-prepaid": "Vorab: {price}",

  // Offer details
  "hotel.details-reassurances": "Informationen zur Zahlung",
  "hotel.offerDetail.equipment.title": "Im Zimmer",
  "hotel.offerDetail.smoking": "Raucherzimmer",
  "hotel.offerDetail.non-smoking": "Nichtraucherzimmer",
  "hotel.offerDetails.taxesAndFees.title": "Steuern und Gebühren",
  "hotel.zelmor.taxesAndFees.subtitle": "Diese Steuern und Gebühren kommen zum Preis Ihres Angebots hinzu:",
  "hotel.offerDetails-title": "Details zum Angebot",
  "hotel.offerDetails-offers": "{count, plural, one {Angebot ansehen} other {Angebote ansehen} }",
  "hotel.offerDetails-arrival": "Ankunft",
  "hotel.offerDetails-departure": "Abreise",
  "hotel.offerDetails-from": "Ab",
  "offer.details": "Details zum Angebot",
  "hotel.paymentChoice.pageName": "Zahlungsarten",
  "hotel.offers.options.title": "Optionen",

  // Day passes
  "hotel-daypass.rate-plan-max-capacity": "{capacity, plural, =0 {/ Erwachsener} one {/ max. {capacity} Erwachsener{childCapacity, plural, =0 {} one { und {childCapacity} Kind} other { und {childCapacity} Kinder}}} other {/ max. {capacity} Erwachsene{childCapacity, plural, =0 {} one { und {childCapacity} Kind} other { und {childCapacity} Kinder}}} }",
  "hotel.offerDetails-date": "Datum",
  "daypass-hotel.rateplan-detail-guest-label": "Gäste",
  "daypass-hotel.rateplan-detail-special-access-addon-price-label": "Ab {price}",
  "daypass-hotel.rateplan-detail-description-label": "Beschreibung",
  "daypass-hotel.rateplan-detail-access-included-label": "Zugang inklusive:",
  "hotel-daypass.rate-plan.stay-inspiration": "Ideen für Ihren Tag",
  "hotel-dayaccess.rate-plan-max-capacity": "{capacity, plural, =0 {/ Erwachsener} one {/ max. {capacity} Erwachsener{childCapacity, plural, =0 {} one { und {childCapacity} Kind} other { und {childCapacity} Kinder}}} other {/ max. {capacity} Erwachsene{childCapacity, plural, =0 {} one { und {childCapacity} Kind} other { und {childCapacity} Kinder}}} }",
  "hotel-dayaccess.rate-plan.stay-inspiration": "Ideen für Ihren Tag",

  // Offer on the booking pages
  "hotel.offerDetails.open.cta": "Details ansehen",
  "hotel.offerDetails.close.cta": "Details ausblenden",
  "hotel.offerDetail.offer_include": "Inklusive",
  "hotel.offerCard.reassurances.prepayment.fees.label": "Vorauszahlung",
  "hotel.paymentMethodChoice.PayOnline": "Jetzt mit Kreditkarte bezahlen",
} as const;
