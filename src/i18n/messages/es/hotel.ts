export const hotelMessages = {
  // Section tabs
  "hotel.menu.presentation": "Resumen",
  "hotel.menu.offers": "Ofertas",
  "hotel.menu.description": "Descripción",
  "hotel.menu.faq": "Preguntas",
  "hotel.menu.location": "Ubicación",
  "hotel.menu.reviews": "Opiniones",

  // Headings, links and tags
  "hotel.description.hotel.title": "Sobre el hotel",
  "hotel-page.group-chain-label": "Cadena hotelera",
  "hotel.location.title": "Ubicación",
  "hotel.cta.view_map": "Ver el mapa",
  "hotel.location.itinerary.title": "Cómo llegar",
  "hotel-new.hotel.badge": "Hotel nuevo",
  "hotel.offers.available.title": "Ofertas disponibles",
  "hotel.amenities.opening_hours.dropdown": "Horario de apertura",
  "hotel.description.title": "Descripción",
  "hotel.equipment.title": "Servicios",
  "hotel-page.page-view": "¡{count} visitas en la última hora!",

  // Add-ons
  "hotel.add.ons.a.la.carte": "Extras a la carta",
  "hotel.add.ons.a.la.carte.subtitle": "{hotelName} te ofrece estas opciones para mejorar tu experiencia",
  "hotel.add.ons.from.price": "Desde {price}",

  // Frequently asked questions
  "hotel.frequentlyAskedQuestions.title": "Preguntas frecuentes",
  "hotel.frequentlyAskedQuestions.howDoesItWork.title": "¿Cómo funciona?",
  "hotel.frequentlyAskedQuestions.howDoesItWork.details": "Descubre todo lo que un hotel puede ofrecerte durante el día.<br/>\n- Elige el hotel de tus sueños en nuestra selección...<br/>\n- Reserva tu experiencia en pocos clics<br/>\n- Ve al hotel con tu número de reserva y disfruta.<br/>",
  "hotel.frequentlyAskedQuestions.checkinInformation": "Información sobre el check-in",
  "hotel.frequentlyAskedQuestions.taxesAndFees": "Impuestos y tasas",
  "hotel.frequentlyAskedQuestions.paymentInformation": "Información sobre el pago",
  "hotel.frequentlyAskedQuestions.amenitiesClosing": "Servicios cerrados",
  "hotel.frequentlyAskedQuestions.childPolicies": "Estancia con niños",
  "hotel.frequentlyAskedQuestions.openingHours": "Horario de apertura",
  "hotel.frequentlyAskedQuestions.otherSpecificConditions": "Otras condiciones específicas",

  // Rating words
  "hotel.reviews.rating.excellent": "Excelente",
  "hotel.reviews.rating.veryGood": "Muy bueno",
  "hotel.reviews.rating.good": "Bueno",
  "hotel.reviews.rating.average": "Normal",
  "hotel.reviews.rating.poor": "Malo",
  "hotel.reviews.rating.terrible": "Pésimo",
  "hotel.reviews.global.rating.mediocre": "Mediocre",
  "hotel.reviews.global.rating.exceptional": "Excepcional",

  // Rated criteria
  "hotel.reviews.checkin": "Check-in",
  "hotel.reviews.roomCleanliness": "Limpieza",
  "hotel.reviews.staff": "Personal",
  "hotel.reviews.hotelFacilities": "Instalaciones",
  "hotel.reviews.valueForMoney": "Relación calidad-precio",
  "hotel.reviews.location": "Ubicación",
  "hotel.reviews.roomQuality": "Calidad de la habitación",
  "hotel.reviews.roomQuietness": "Tranquilidad",
  "hotel.reviews.global.rating": "Valoración general",

  // Reviews
  "hotel.reviews.title": "Opiniones de clientes",
  "hotel.reviews.see.more": "Ver todas las opiniones",
  "hotel.reviews.love.it": "Lo que dicen nuestros clientes",
  "hotel.reviews.name.anonymous": "Anónimo",
  "hotel.reviews_with_comment.total.count": "{count, plural, one {# opinión} other {# opiniones}} de este hotel",

  // Writing a review
  "hotel.reviews.booked.at": "Reservado el",
  "hotel.reviews.evaluate.your.stay": "Valora tu estancia",
  "hotel-reviews.checkin-subtitle": "¿Qué tal tu llegada al hotel?",
  "hotel-reviews.staff-subtitle": "¿Cómo valoras la acogida y el servicio?",
  "hotel-reviews.roomCleanliness-subtitle": "¿Estaba limpia tu habitación?",
  "hotel-reviews.hotelFacilities-subtitle": "¿Cómo valoras las instalaciones del hotel?",
  "hotel-reviews.valueForMoney-subtitle": "¿Cómo valoras la relación calidad-precio de tu experiencia Zelmor?",
  "hotel-reviews.promoter-survey-title": "Tu experiencia con Zelmor",
  "hotel-reviews.promoter-survey-subtitle": "¿Recomendarías Zelmor a amigos o compañeros de trabajo?",
  "hotel.reviews.more.details": "Cuéntanos más",
  "hotel.reviews.your.comment": "Tu comentario",
  "hotel.reviews.my.review.preview": "Vista previa de mi opinión",
  "hotel.reviews.checkbox.label": "Mostrar mi nombre",
  "hotel.reviews.publish.review.button": "Publicar mi opinión",
  "hotel-reviews.trustpilot-link": "Escribir una opinión en Trustpilot",

  // Offer types
  "hotel.offer-type.all": "Todas las ofertas",
  "hotel.offer-type.day-room": "Day Room",
  "hotel.offer-type.day-pass": "Day Pass",
  "hotel.offer-type.offers-count": "{count, plural, =0 {Sin ofertas} one {# oferta} other {# ofertas}}",
  "hotel.offer-type.daypass-assets": "{count, plural, =1 {{first}} =2 {{first} y {second}} other {{first}, {second} y más}}",
  "hotel.offer-type.highlight-title": "2 formas de disfrutar de este hotel",
  "hotel.offer-type.highlight-subtitle": "Reserva una habitación de día con servicios incluidos, o solo la piscina, el spa o una cabaña, sin habitación.",

  // No offer on the chosen date
  "hotel.offerList.availabilities.empty": "Lo sentimos, al hotel no le quedan ofertas disponibles",
  "hotel.offers.noOfferAvailable": "No quedan ofertas para la fecha elegida",
  "hotel.offers.noOffer.nextOffer": "Reserva este hotel a partir del <styled>{date}</styled>, desde <styled>{price}</styled>",
  "hotel.offers.noOffer.moreHotels": "Encuentra un hotel similar entre nuestros 10 500 hoteles asociados",
  "hotel.offers.findHotel": "Buscar otro hotel",

  // Lumivale offers
  "hotel.lumivaleExperience.functionalOffer.title": "Reserva Zelmor estándar",
  "hotel.card-lumivale.tag": "Oferta con todo incluido",
  "hotel.lumivaleExperience.lumivaleProgram": "El programa de la experiencia Lumivale",
  "hotel.lumivaleExperience.includedInOffer": "Incluido en la experiencia Lumivale",

  // Room offer cards
  "hotel.offerCard.detail.cta": "Ver detalles",
  "hotel.offerCard.duration-override-tag": "<b>Estancia de {duration}</b> · tú eliges la hora de llegada",
  "offer.included.guests": "{adults, plural, one {# adulto} other {# adultos}}{children, plural, =0 {} one {, # niño} other {, # niños}}",
  "hotel.paymentChoice.title": "Elige cómo pagar",

  // Cancellation policies
  "hotel.paymentMethodChoice.PayAtTheHotel": "Pagar después en el hotel",
  "hotel.offerCard.cancellation.flexible": "Cancelación flexible",
  "hotel.offerCard.cancellation.nanr": "Oferta no reembolsable",

  // Reassurances
  "hotel.offerCard.reassurance.freeCancellation": "Cancelación gratuita",
  "hotel.offerCard.reassurance.freeCancellationWithoutPrepaid": "Cancelación gratuita\n(salvo prepago)",
  "rate-plan-card.label-free-cancellation-without-prepayment": "Cancelación gratuita,\nsalvo prepago",
  "rate-plan-card.label-pay-at-the-hotel": "Pago en el hotel",
  "rate-plan-card.label-free-cancellation-before-checkin": "Cancelación gratuita hasta {duration} h antes del check-in",
  "hotelPage.offer.reinsurance.semi_flex": "Cancelación gratuita hasta {duration} h antes del check-in",
  "hotel.offerCard.reassurance.cancellable": "Cancelación gratuita hasta el {date}",
  "hotel.zelmor.reassurance.payOnline": "Pago online",
  "hotel.offerCard.reassurance.nonRefundable": "No reembolsable",
  "hotel.offerCard.reassurance.onRequest": "{nbHours, plural, =0 {Sujeto a la confirmación del hotel} other {Confirmación en un máximo de # h}}",
  "rate-plan-card.label-free-cancellation-before-checkin-without-prepayment": "Cancelación gratuita hasta {duration} h antes del check-in,\nsalvo prepago",
  "rate-plan-card.label-free-cancellation-before-checkin-mobile": "Cancelable hasta {duration} h antes del check-in",
  "hotel.offerCard.reassurances.noPrepayment": "Sin pago online",

  // Price lines
  "rate-plan-card.label-pay-at-the-hotel-with-price": "Pagas en el hotel: {price}",
  "rate-plan-card.label-additional-fee-paid-online": "Gastos que pagas online: {price}",
  "rate-plan-card.label-fee-non-refundable": "Gastos no reembolsables: {price}",
  "rate-plan-card.label-prepaid": "Prepago: {price}",

  // Offer details
  "hotel.details-reassurances": "Información sobre el pago",
  "hotel.offerDetail.equipment.title": "En la habitación",
  "hotel.offerDetail.smoking": "Habitación para fumadores",
  "hotel.offerDetail.non-smoking": "Habitación para no fumadores",
  "hotel.offerDetails.taxesAndFees.title": "Impuestos y tasas",
  "hotel.zelmor.taxesAndFees.subtitle": "A la oferta reservada se añadirán los siguientes impuestos y tasas",
  "hotel.offerDetails-title": "Detalles de la oferta",
  "hotel.offerDetails-offers": "{count, plural, one {Ver la oferta} other {Ver las ofertas} }",
  "hotel.offerDetails-arrival": "Llegada",
  "hotel.offerDetails-departure": "Salida",
  "hotel.offerDetails-from": "Desde",
  "offer.details": "Detalles de la oferta",
  "hotel.paymentChoice.pageName": "Opciones de pago",
  "hotel.offers.options.title": "Opciones",

  // Day passes
  "hotel-daypass.rate-plan-max-capacity": "{capacity, plural, =0 {/ adulto} one {/ Máx. {capacity} adulto{childCapacity, plural, =0 {} one { y {childCapacity} niño} other { y {childCapacity} niños}}} other {/ Máx. {capacity} adultos{childCapacity, plural, =0 {} one { y {childCapacity} niño} other { y {childCapacity} niños}}} }",
  "hotel.offerDetails-date": "Fecha",
  "daypass-hotel.rateplan-detail-guest-label": "Huéspedes",
  "daypass-hotel.rateplan-detail-special-access-addon-price-label": "Desde {price}",
  "daypass-hotel.rateplan-detail-description-label": "Descripción",
  "daypass-hotel.rateplan-detail-access-included-label": "Acceso incluido:",
  "hotel-daypass.rate-plan.stay-inspiration": "Ideas para tu día",
  "hotel-dayaccess.rate-plan-max-capacity": "{capacity, plural, =0 {/ adulto} one {/ Máx. {capacity} adulto{childCapacity, plural, =0 {} one { y {childCapacity} niño} other { y {childCapacity} niños}}} other {/ Máx. {capacity} adultos{childCapacity, plural, =0 {} one { y {childCapacity} niño} other { y {childCapacity} niños}}} }",
  "hotel-dayaccess.rate-plan.stay-inspiration": "Ideas para tu día",

  // Offer on the booking pages
  "hotel.offerDetails.open.cta": "Ver detalles",
  "hotel.offerDetails.close.cta": "Cerrar detalles",
  "hotel.offerDetail.offer_include": "Incluido",
  "hotel.offerCard.reassurances.prepayment.fees.label": "Prepago",
  "hotel.paymentMethodChoice.PayOnline": "Pagar ahora con tarjeta de crédito",
} as const;
