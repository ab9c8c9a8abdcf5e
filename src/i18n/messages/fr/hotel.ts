export const hotelMessages = {
  // Section tabs
  "hotel.menu.presentation": "Aperçu",
  "hotel.menu.offers": "Offres",
  "hotel.menu.description": "Description",
  "hotel.menu.faq": "FAQ",
  "hotel.menu.location": "Emplacement",
  "hotel.menu.reviews": "Avis clients",

  // Headings, links and tags
  "hotel.description.hotel.title": "À propos de l'hôtel",
  "hotel-page.group-chain-label": "Chaîne hôtelière",
  "hotel.location.title": "Emplacement",
  "hotel.cta.view_map": "Voir la carte",
  "hotel.location.itinerary.title": "Comment s'y rendre",
  "hotel-new.hotel.badge": "Nouvel hôtel",
  "hotel.offers.available.title": "Offres disponibles",
  "hotel.amenities.opening_hours.dropdown": "Horaires d'ouverture",
  "hotel.description.title": "Description",
  "hotel.equipment.title": "Équipements",
  "hotel-page.page-view": "{count} vues au cours de la dernière heure !",

  // Add-ons
  "hotel.add.ons.a.la.carte": "Extras à la carte",
  "hotel.add.ons.a.la.carte.subtitle": "{hotelName} vous propose ces options pour rendre votre séjour encore plus agréable",
  "hotel.add.ons.from.price": "Dès {price} ",

  // Frequently asked questions
  "hotel.frequentlyAskedQuestions.title": "Questions fréquentes",
  "hotel.frequentlyAskedQuestions.howDoesItWork.title": "Comment ça marche ?",
  "hotel.frequentlyAskedQuestions.howDoesItWork.details": "Découvrez toutes les expériences de l'hôtel en journée.<br/>\n- Choisissez l'hôtel de vos rêves dans notre sélection...<br/>\n- Réservez votre expérience en quelques clics<br/>\n- Présentez-vous à l'hôtel avec votre numéro de réservation et profitez.",
  "hotel.frequentlyAskedQuestions.checkinInformation": "Informations sur le check-in",
  "hotel.frequentlyAskedQuestions.taxesAndFees": "Taxes et frais",
  "hotel.frequentlyAskedQuestions.paymentInformation": "Informations de paiement",
  "hotel.frequentlyAskedQuestions.amenitiesClosing": "Équipements fermés",
  "hotel.frequentlyAskedQuestions.childPolicies": "Lits bébé et lits d'appoint",
  "hotel.frequentlyAskedQuestions.openingHours": "Horaires d'ouverture",
  "hotel.frequentlyAskedQuestions.otherSpecificConditions": "Autres conditions particulières",

  // Rating words
  "hotel.reviews.rating.excellent": "Excellent",
  "hotel.reviews.rating.veryGood": "Très bien",
  "hotel.reviews.rating.good": "Bien",
  "hotel.reviews.rating.average": "Moyen",
  "hotel.reviews.rating.poor": "Mauvais",
  "hotel.reviews.rating.terrible": "Très mauvais",
  "hotel.reviews.global.rating.mediocre": "Médiocre",
  "hotel.reviews.global.rating.exceptional": "Exceptionnel",

  // Rated criteria
  "hotel.reviews.checkin": "Check-in",
  "hotel.reviews.roomCleanliness": "Propreté",
  "hotel.reviews.staff": "Personnel",
  "hotel.reviews.hotelFacilities": "Équipements",
  "hotel.reviews.valueForMoney": "Rapport qualité-prix",
  "hotel.reviews.location": "Emplacement",
  "hotel.reviews.roomQuality": "Qualité de la chambre",
  "hotel.reviews.roomQuietness": "Calme",
  "hotel.reviews.global.rating": "Note globale",

  // Reviews
  "hotel.reviews.title": "Avis clients",
  "hotel.reviews.see.more": "Voir tous les avis",
  "hotel.reviews.love.it": "Ce qu'en disent nos clients",
  "hotel.reviews.name.anonymous": "Anonyme",
  "hotel.reviews_with_comment.total.count": "{count} avis sur cet hôtel",

  // Writing a review
  "hotel.reviews.booked.at": "Réservé le",
  "hotel.reviews.evaluate.your.stay": "Notez votre séjour",
  "hotel-reviews.checkin-subtitle": "Votre arrivée à l'hôtel s'est-elle bien passée ?",
  "hotel-reviews.staff-subtitle": "Comment notez-vous l'accueil et le service ?",
  "hotel-reviews.roomCleanliness-subtitle": "Votre chambre était-elle propre ?",
  "hotel-reviews.hotelFacilities-subtitle": "Comment notez-vous les équipements de l'hôtel ?",
  "hotel-reviews.valueForMoney-subtitle": "Comment notez-vous le rapport qualité-prix de votre expérience Zelmor ?",
  "hotel-reviews.promoter-survey-title": "Votre expérience avec Zelmor",
  "hotel-reviews.promoter-survey-subtitle": "Recommanderiez-vous Zelmor à un proche ou à un collègue ?",
  "hotel.reviews.more.details": "Dites-nous en plus",
  "hotel.reviews.your.comment": "Votre commentaire",
  "hotel.reviews.my.review.preview": "Aperçu de mon avis",
  "hotel.reviews.checkbox.label": "Afficher mon prénom",
  "hotel.reviews.publish.review.button": "Publier mon avis",
  "hotel-reviews.trustpilot-link": "Donner mon avis sur Trustpilot",

  // Offer types
  "hotel.offer-type.all": "Toutes",
  "hotel.offer-type.day-room": "Day Room",
  "hotel.offer-type.day-pass": "Day Pass",
  "hotel.offer-type.offers-count": "{count, plural, =0 {Aucune offre} one {# offre} other {# offres}}",
  "hotel.offer-type.daypass-assets": "{count, plural, =1 {{first}} =2 {{first} et {second}} other {{first}, {second} et plus}}",
  "hotel.offer-type.highlight-title": "2 façons de profiter de cet hôtel",
  "hotel.offer-type.highlight-subtitle": "Réservez une chambre en journée, équipements inclus, ou seulement la piscine, le spa ou la cabana, sans chambre.",

  // No offer on the chosen date
  "hotel.offerList.availabilities.empty": "Désolé, l'hôtel n'a plus d'offres disponibles",
  "hotel.offers.noOfferAvailable": "Plus aucune offre disponible à la date choisie",
  "hotel.offers.noOffer.nextOffer": "Réservez cet hôtel dès le <styled>{date}</styled>, à partir de <styled>{price}</styled>",
  "hotel.offers.noOffer.moreHotels": "Trouvez un hôtel similaire parmi nos 10 500 hôtels partenaires",
  "hotel.offers.findHotel": "Trouver un autre hôtel",

  // Lumivale offers
  "hotel.lumivaleExperience.functionalOffer.title": "Réservation classique",
  "hotel.card-lumivale.tag": "Offre tout compris",
  "hotel.lumivaleExperience.lumivaleProgram": "Au programme de l'expérience Lumivale",
  "hotel.lumivaleExperience.includedInOffer": "Inclus dans l'expérience Lumivale",

  // Room offer cards
  "hotel.offerCard.detail.cta": "Voir les détails",
  "hotel.offerCard.duration-override-tag": "<b>Séjour de {duration}</b> · vous choisissez votre heure d'arrivée",
  "offer.included.guests": "{adults, plural, one {# adulte} other {# adultes}}{children, plural, =0 {} one {, # enfant} other {, # enfants}}",
  "hotel.paymentChoice.title": "Choisissez votre mode de paiement",

  // Cancellation policies
  "hotel.paymentMethodChoice.PayAtTheHotel": "Payer à l'hôtel",
  "hotel.offerCard.cancellation.flexible": "Annulation flexible",
  "hotel.offerCard.cancellation.nanr": "Offre non annulable",

  // Reassurances
  "hotel.offerCard.reassurance.freeCancellation": "Annulation gratuite",
  "hotel.offerCard.reassurance.freeCancellationWithoutPrepaid": "Annulation gratuite \n(hors prépaiement)",
  "rate-plan-card.label-free-cancellation-without-prepayment": "Annulation gratuite,\nhors prépaiement",
  "rate-plan-card.label-pay-at-the-hotel": "Paiement à l'hôtel",
  "rate-plan-card.label-free-cancellation-before-checkin": "Annulation gratuite jusqu'à {duration}h avant le check-in",
  "hotelPage.offer.reinsurance.semi_flex": "Annulation gratuite jusqu'à {duration}h avant le check-in",
  "hotel.offerCard.reassurance.cancellable": "Annulation gratuite jusqu'au {date}",
  "hotel.zelmor.reassurance.payOnline": "Paiement en ligne",
  "hotel.offerCard.reassurance.nonRefundable": "Non remboursable",
  "hotel.offerCard.reassurance.onRequest": "{nbHours, plural, =0 {Sous réserve de confirmation par l'hôtel} other {Confirmation sous #h}}",
  "rate-plan-card.label-free-cancellation-before-checkin-without-prepayment": "Annulation gratuite jusqu'à {duration}h avant le check-in,\nhors prépaiement",
  "rate-plan-card.label-free-cancellation-before-checkin-mobile": "Annulable jusqu'à {duration}h avant le check-in",
  "hotel.offerCard.reassurances.noPrepayment": "Pas de paiement en ligne",

  // Price lines
  "rate-plan-card.label-pay-at-the-hotel-with-price": "À payer à l'hôtel : {price}",
  "rate-plan-card.label-additional-fee-paid-online": "Frais prépayés : {price}",
  "rate-plan-card.label-fee-non-refundable": "Frais non remboursables : {price}",
  "rate-plan-card.label-prepaid": "Prépayé : {price}",

  // Offer details
  "hotel.details-reassurances": "Informations de paiement",
  "hotel.offerDetail.equipment.title": "Dans la chambre",
  "hotel.offerDetail.smoking": "Chambre fumeurs",
  "hotel.offerDetail.non-smoking": "Chambre non-fumeurs",
  "hotel.offerDetails.taxesAndFees.title": "Taxes et frais",
  "hotel.zelmor.taxesAndFees.subtitle": "Les taxes et frais ci-dessous s'ajoutent au prix de votre offre :",
  "hotel.offerDetails-title": "Détails de l'offre",
  "hotel.offerDetails-offers": "{count, plural, one {Voir l'offre} other {Voir les offres} }",
  "hotel.offerDetails-arrival": "Arrivée",
  "hotel.offerDetails-departure": "Départ",
  "hotel.offerDetails-from": "À partir de",
  "offer.details": "Détails de l'offre",
  "hotel.paymentChoice.pageName": "Modes de paiement",
  "hotel.offers.options.title": "Options",

  // Day passes
  "hotel-daypass.rate-plan-max-capacity": "{capacity, plural, =0 {/ adulte.} one {/ {capacity} adulte max.{childCapacity, plural, =0 {} one { et {childCapacity} enfant} other { et {childCapacity} enfants}}} other {/ {capacity} adultes max.{childCapacity, plural, =0 {} one { et {childCapacity} enfant} other { et {childCapacity} enfants}}} }",
  "hotel.offerDetails-date": "Date",
  "daypass-hotel.rateplan-detail-guest-label": "Personnes",
  "daypass-hotel.rateplan-detail-special-access-addon-price-label": "À partir de {price}",
  "daypass-hotel.rateplan-detail-description-label": "Description",
  "daypass-hotel.rateplan-detail-access-included-label": "Accès inclus :",
  "hotel-daypass.rate-plan.stay-inspiration": "Idées pour votre journée",
  "hotel-dayaccess.rate-plan-max-capacity": "{capacity, plural, =0 {/ adulte.} one {/ {capacity} adulte max.{childCapacity, plural, =0 {} one { et {childCapacity} enfant} other { et {childCapacity} enfants}}} other {/ {capacity} adultes max.{childCapacity, plural, =0 {} one { et {childCapacity} enfant} other { et {childCapacity} enfants}}} }",
  "hotel-dayaccess.rate-plan.stay-inspiration": "Idées pour votre journée",

  // Offer on the booking pages
  "hotel.offerDetails.open.cta": "Voir les détails",
  "hotel.offerDetails.close.cta": "Masquer les détails",
  "hotel.offerDetail.offer_include": "Inclus",
  "hotel.offerCard.reassurances.prepayment.fees.label": "Prépaiement :",
  "hotel.paymentMethodChoice.PayOnline": "Payer maintenant",
} as const;
