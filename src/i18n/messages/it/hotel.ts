export const hotelMessages = {
  // Section tabs
  "hotel.menu.presentation": "Panoramica",
  "hotel.menu.offers": "Offerte",
  "hotel.menu.description": "Descrizione",
  "hotel.menu.faq": "FAQ",
  "hotel.menu.location": "Posizione",
  "hotel.menu.reviews": "Recensioni",

  // Headings, links and tags
  "hotel.description.hotel.title": "Informazioni sull'hotel",
  "hotel-page.group-chain-label": "Catena alberghiera",
  "hotel.location.title": "Posizione",
  "hotel.cta.view_map": "Vedi la mappa",
  "hotel.location.itinerary.title": "Come arrivare",
  "hotel-new.hotel.badge": "Nuovo hotel",
  "hotel.offers.available.title": "Offerte disponibili",
  "hotel.amenities.opening_hours.dropdown": "Orari di apertura",
  "hotel.description.title": "Descrizione",
  "hotel.equipment.title": "Servizi",
  "hotel-page.page-view": "{count} visualizzazioni nell'ultima ora!",

  // Add-ons
  "hotel.add.ons.a.la.carte": "Extra à la carte",
  "hotel.add.ons.a.la.carte.subtitle": "{hotelName} ti propone queste opzioni per rendere il soggiorno ancora più bello",
  "hotel.add.ons.from.price": "Da {price}",

  // Frequently asked questions
  "hotel.frequentlyAskedQuestions.title": "Domande frequenti",
  "hotel.frequentlyAskedQuestions.howDoesItWork.title": "Come funziona?",
  "hotel.frequentlyAskedQuestions.howDoesItWork.details": "Scopri tutto quello che un hotel può offrirti durante il giorno.<br/>\n- Scegli l'hotel dei tuoi sogni dalla nostra selezione...<br/>\n- Prenota la tua esperienza in pochi clic, anche senza pagare in anticipo<br/>\n- Vai in hotel con il tuo numero di prenotazione e goditi la giornata.<br/>",
  "hotel.frequentlyAskedQuestions.checkinInformation": "Informazioni sul check-in",
  "hotel.frequentlyAskedQuestions.taxesAndFees": "Tasse e spese",
  "hotel.frequentlyAskedQuestions.paymentInformation": "Informazioni sul pagamento",
  "hotel.frequentlyAskedQuestions.amenitiesClosing": "Servizi chiusi",
  "hotel.frequentlyAskedQuestions.childPolicies": "Soggiorno con bambini",
  "hotel.frequentlyAskedQuestions.openingHours": "Orari di apertura",
  "hotel.frequentlyAskedQuestions.otherSpecificConditions": "Altre condizioni specifiche",

  // Rating words
  "hotel.reviews.rating.excellent": "Eccellente",
  "hotel.reviews.rating.veryGood": "Ottimo",
  "hotel.reviews.rating.good": "Buono",
  "hotel.reviews.rating.average": "Discreto",
  "hotel.reviews.rating.poor": "Scarso",
  "hotel.reviews.rating.terrible": "Pessimo",
  "hotel.reviews.global.rating.mediocre": "Mediocre",
  "hotel.reviews.global.rating.exceptional": "Eccezionale",

  // Rated criteria
  "hotel.reviews.checkin": "Check-in",
  "hotel.reviews.roomCleanliness": "Pulizia",
  "hotel.reviews.staff": "Personale",
  "hotel.reviews.hotelFacilities": "Servizi",
  "hotel.reviews.valueForMoney": "Rapporto qualità-prezzo",
  "hotel.reviews.location": "Posizione",
  "hotel.reviews.roomQuality": "Qualità della camera",
  "hotel.reviews.roomQuietness": "Silenziosità",
  "hotel.reviews.global.rating": "Voto complessivo",

  // Reviews
  "hotel.reviews.title": "Recensioni dei clienti",
  "hotel.reviews.see.more": "Vedi tutte le recensioni",
  "hotel.reviews.love.it": "Cosa dicono i nostri clienti",
  "hotel.reviews.name.anonymous": "Anonimo",
  "hotel.reviews_with_comment.total.count": "Recensioni di questo hotel: {count}",

  // Writing a review
  "hotel.reviews.booked.at": "Data della prenotazione:",
  "hotel.reviews.evaluate.your.stay": "Valuta il tuo soggiorno",
  "hotel-reviews.checkin-subtitle": "Com'è andato il tuo arrivo in hotel?",
  "hotel-reviews.staff-subtitle": "Come valuti l'accoglienza e il servizio?",
  "hotel-reviews.roomCleanliness-subtitle": "La tua camera era pulita?",
  "hotel-reviews.hotelFacilities-subtitle": "Come valuti i servizi dell'hotel?",
  "hotel-reviews.valueForMoney-subtitle": "Come valuti il rapporto qualità-prezzo della tua esperienza Zelmor?",
  "hotel-reviews.promoter-survey-title": "La tua esperienza con Zelmor",
  "hotel-reviews.promoter-survey-subtitle": "Consiglieresti Zelmor ad amici o colleghi?",
  "hotel.reviews.more.details": "Raccontaci di più",
  "hotel.reviews.your.comment": "Il tuo commento",
  "hotel.reviews.my.review.preview": "Anteprima della mia recensione",
  "hotel.reviews.checkbox.label": "Mostra il mio nome",
  "hotel.reviews.publish.review.button": "Pubblica la recensione",
  "hotel-reviews.trustpilot-link": "Scrivi una recensione su Trustpilot",

  // Offer types
  "hotel.offer-type.all": "Tutte le offerte",
  "hotel.offer-type.day-room": "Day Room",
  "hotel.offer-type.day-pass": "Day Pass",
  "hotel.offer-type.offers-count": "{count, plural, =0 {Nessuna offerta} one {# offerta} other {# offerte}}",
  "hotel.offer-type.daypass-assets": "{count, plural, =1 {{first}} =2 {{first} e {second}} other {{first}, {second} e altro}}",
  "hotel.offer-type.highlight-title": "2 modi per goderti questo hotel",
  "hotel.offer-type.highlight-subtitle": "Prenota una camera per la giornata con i servizi inclusi, oppure solo la piscina, la spa o un gazebo, senza camera.",

  // No offer on the chosen date
  "hotel.offerList.availabilities.empty": "Ci dispiace, l'hotel non ha più offerte disponibili",
  "hotel.offers.noOfferAvailable": "Non ci sono più offerte per la data scelta",
  "hotel.offers.noOffer.nextOffer": "Prima data disponibile: <styled>{date}</styled>, da <styled>{price}</styled>",
  "hotel.offers.noOffer.moreHotels": "Trova un hotel simile tra i nostri 10 500 hotel partner",
  "hotel.offers.findHotel": "Trova un altro hotel",

  // Lumivale offers
  "hotel.lumivaleExperience.functionalOffer.title": "Prenotazione standard Zelmor",
  "hotel.card-lumivale.tag": "Offerta tutto incluso",
  "hotel.lumivaleExperience.lumivaleProgram": "Il programma dell'esperienza Lumivale",
  "hotel.lumivaleExperience.includedInOffer": "Incluso nell'esperienza Lumivale",

  // Room offer cards
  "hotel.offerCard.detail.cta": "Vedi dettagli",
  "hotel.offerCard.duration-override-tag": "<b>Soggiorno di {duration}</b> · l'orario di arrivo lo scegli tu",
  "offer.included.guests": "{adults, plural, one {# adulto} other {# adulti}}{children, plural, =0 {} one {, # bambino} other {, # bambini}}",
  "hotel.paymentChoice.title": "Scegli come pagare",

  // Cancellation policies
  "hotel.paymentMethodChoice.PayAtTheHotel": "Paga dopo, in hotel",
  "hotel.offerCard.cancellation.flexible": "Cancellazione flessibile",
  "hotel.offerCard.cancellation.nanr": "Offerta non rimborsabile",

  // Reassurances
  "hotel.offerCard.reassurance.freeCancellation": "Cancellazione gratuita",
  "hotel.offerCard.reassurance.freeCancellationWithoutPrepaid": "Cancellazione gratuita\n(pagamento anticipato escluso)",
  "rate-plan-card.label-free-cancellation-without-prepayment": "Cancellazione gratuita,\npagamento anticipato escluso",
  "rate-plan-card.label-pay-at-the-hotel": "Pagamento in hotel",
  "rate-plan-card.label-free-cancellation-before-checkin": "Cancellazione gratuita fino a {duration} h prima del check-in",
  "hotelPage.offer.reinsurance.semi_flex": "Cancellazione gratuita fino a {duration} h prima del check-in",
  "hotel.offerCard.reassurance.cancellable": "Cancellazione gratuita entro: {date}",
  "hotel.zelmor.reassurance.payOnline": "Pagamento online",
  "hotel.offerCard.reassurance.nonRefundable": "Non rimborsabile",
  "hotel.offerCard.reassurance.onRequest": "{nbHours, plural, =0 {Soggetto a conferma dell'hotel} other {Conferma entro # h}}",
  "rate-plan-card.label-free-cancellation-before-checkin-without-prepayment": "Cancellazione gratuita fino a {duration} h prima del check-in,\npagamento anticipato escluso",
  "rate-plan-card.label-free-cancellation-before-checkin-mobile": "Cancellabile fino a {duration} h prima del check-in",
  "hotel.offerCard.reassurances.noPrepayment": "Nessun pagamento online",

  // Price lines
  "rate-plan-card.label-pay-at-the-hotel-with-price": "Da pagare in hotel: {price}",
  "rate-plan-card.label-additional-fee-paid-online": "Da pagare online in anticipo: {price}",
  "rate-plan-card.label-fee-non-refundable": "Spese non rimborsabili: {price}",
  "rate-plan-card.label-prepaid": "Anticipo: {price}",

  // Offer details
  "hotel.details-reassurances": "Informazioni sul pagamento",
  "hotel.offerDetail.equipment.title": "In camera",
  "hotel.offerDetail.smoking": "Camera per fumatori",
  "hotel.offerDetail.non-smoking": "Camera per non fumatori",
  "hotel.offerDetails.taxesAndFees.title": "Tasse e spese",
  "hotel.zelmor.taxesAndFees.subtitle": "All'offerta prenotata si aggiungono le tasse e le spese seguenti:",
  "hotel.offerDetails-title": "Dettagli dell'offerta",
  "hotel.offerDetails-offers": "{count, plural, one {Vedi l'offerta} other {Vedi le offerte} }",
  "hotel.offerDetails-arrival": "Arrivo",
  "hotel.offerDetails-departure": "Partenza",
  "hotel.offerDetails-from": "Da",
  "offer.details": "Dettagli dell'offerta",
  "hotel.paymentChoice.pageName": "Opzioni di pagamento",
  "hotel.offers.options.title": "Opzioni",

  // Day passes
  "hotel-daypass.rate-plan-max-capacity": "{capacity, plural, =0 {/ adulto} one {/ Max {capacity} adulto{childCapacity, plural, =0 {} one { e {childCapacity} bambino} other { e {childCapacity} bambini}}} other {/ Max {capacity} adulti{childCapacity, plural, =0 {} one { e {childCapacity} bambino} other { e {childCapacity} bambini}}} }",
  "hotel.offerDetails-date": "Data",
  "daypass-hotel.rateplan-detail-guest-label": "Ospiti",
  "daypass-hotel.rateplan-detail-special-access-addon-price-label": "Da {price}",
  "daypass-hotel.rateplan-detail-description-label": "Descrizione",
  "daypass-hotel.rateplan-detail-access-included-label": "Accesso incluso:",
  "hotel-daypass.rate-plan.stay-inspiration": "Idee per la tua giornata",
  "hotel-dayaccess.rate-plan-max-capacity": "{capacity, plural, =0 {/ adulto} one {/ Max {capacity} adulto{childCapacity, plural, =0 {} one { e {childCapacity} bambino} other { e {childCapacity} bambini}}} other {/ Max {capacity} adulti{childCapacity, plural, =0 {} one { e {childCapacity} bambino} other { e {childCapacity} bambini}}} }",
  "hotel-dayaccess.rate-plan.stay-inspiration": "Idee per la tua giornata",

  // Offer on the booking pages
  "hotel.offerDetails.open.cta": "Vedi dettagli",
  "hotel.offerDetails.close.cta": "Chiudi dettagli",
  "hotel.offerDetail.offer_include": "Incluso",
  "hotel.offerCard.reassurances.prepayment.fees.label": "Pagamento anticipato",
  "hotel.paymentMethodChoice.PayOnline": "Paga subito con carta di credito",
} as const;
