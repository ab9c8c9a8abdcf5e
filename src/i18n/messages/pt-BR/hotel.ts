export const hotelMessages = {
  // Section tabs
  "hotel.menu.presentation": "Resumo",
  "hotel.menu.offers": "Ofertas",
  "hotel.menu.description": "Descrição",
  "hotel.menu.faq": "FAQ",
  "hotel.menu.location": "Localização",
  "hotel.menu.reviews": "Avaliações",

  // Headings, links and tags
  "hotel.description.hotel.title": "Sobre o hotel",
  "hotel-page.group-chain-label": "Rede de hotéis",
  "hotel.location.title": "Localização",
  "hotel.cta.view_map": "Ver o mapa",
  "hotel.location.itinerary.title": "Como chegar",
  "hotel-new.hotel.badge": "Hotel novo",
  "hotel.offers.available.title": "Ofertas disponíveis",
  "hotel.amenities.opening_hours.dropdown": "Horário de funcionamento",
  "hotel.description.title": "Descrição",
  "hotel.equipment.title": "Comodidades",
  "hotel-page.page-view": "{count} visualizações na última hora!",

  // Add-ons
  "hotel.add.ons.a.la.carte": "Extras à la carte",
  "hotel.add.ons.a.la.carte.subtitle": "{hotelName} oferece estas opções para deixar sua experiência ainda melhor",
  "hotel.add.ons.from.price": "Desde {price}",

  // Frequently asked questions
  "hotel.frequentlyAskedQuestions.title": "Perguntas frequentes",
  "hotel.frequentlyAskedQuestions.howDoesItWork.title": "Como funciona?",
  "hotel.frequentlyAskedQuestions.howDoesItWork.details": "Descubra tudo o que um hotel pode oferecer durante o dia.<br/>\n- Escolha o hotel dos seus sonhos na nossa seleção...<br/>\n- Reserve sua experiência em poucos cliques<br/>\n- Vá ao hotel com o número da sua reserva e aproveite.<br/>",
  "hotel.frequentlyAskedQuestions.checkinInformation": "Informações sobre o check-in",
  "hotel.frequentlyAskedQuestions.taxesAndFees": "Impostos e taxas",
  "hotel.frequentlyAskedQuestions.paymentInformation": "Informações sobre o pagamento",
  "hotel.frequentlyAskedQuestions.amenitiesClosing": "Comodidades fechadas",
  "hotel.frequentlyAskedQuestions.childPolicies": "Estadia com crianças",
  "hotel.frequentlyAskedQuestions.openingHours": "Horários de funcionamento",
  "hotel.frequentlyAskedQuestions.otherSpecificConditions": "Outras condições específicas",

  // Rating words
  "hotel.reviews.rating.excellent": "Excelente",
  "hotel.reviews.rating.veryGood": "Muito bom",
  "hotel.reviews.rating.good": "Bom",
  "hotel.reviews.rating.average": "Razoável",
  "hotel.reviews.rating.poor": "Ruim",
  "hotel.reviews.rating.terrible": "Péssimo",
  "hotel.reviews.global.rating.mediocre": "Medíocre",
  "hotel.reviews.global.rating.exceptional": "Excepcional",

  // Rated criteria
  "hotel.reviews.checkin": "Check-in",
  "hotel.reviews.roomCleanliness": "Limpeza",
  "hotel.reviews.staff": "Equipe",
  "hotel.reviews.hotelFacilities": "Instalações",
  "hotel.reviews.valueForMoney": "Custo-benefício",
  "hotel.reviews.location": "Localização",
  "hotel.reviews.roomQuality": "Qualidade do quarto",
  "hotel.reviews.roomQuietness": "Silêncio",
  "hotel.reviews.global.rating": "Avaliação geral",

  // Reviews
  "hotel.reviews.title": "Avaliações dos clientes",
  "hotel.reviews.see.more": "Ver todas as avaliações",
  "hotel.reviews.love.it": "O que dizem nossos clientes",
  "hotel.reviews.name.anonymous": "Anônimo",
  "hotel.reviews_with_comment.total.count": "{count, plural, one {# avaliação} other {# avaliações}} deste hotel",

  // Writing a review
  "hotel.reviews.booked.at": "Reservado em",
  "hotel.reviews.evaluate.your.stay": "Avalie sua estadia",
  "hotel-reviews.checkin-subtitle": "Deu tudo certo na sua chegada ao hotel?",
  "hotel-reviews.staff-subtitle": "Como você avalia a recepção e o atendimento?",
  "hotel-reviews.roomCleanliness-subtitle": "Seu quarto estava limpo?",
  "hotel-reviews.hotelFacilities-subtitle": "Como você avalia as instalações do hotel?",
  "hotel-reviews.valueForMoney-subtitle": "Como você avalia o custo-benefício da sua experiência Zelmor?",
  "hotel-reviews.promoter-survey-title": "Sua experiência com a Zelmor",
  "hotel-reviews.promoter-survey-subtitle": "Você recomendaria a Zelmor a amigos ou colegas?",
  "hotel.reviews.more.details": "Conte mais",
  "hotel.reviews.your.comment": "Seu comentário",
  "hotel.reviews.my.review.preview": "Prévia da minha avaliação",
  "hotel.reviews.checkbox.label": "Mostrar meu nome",
  "hotel.reviews.publish.review.button": "Publicar minha avaliação",
  "hotel-reviews.trustpilot-link": "Escrever uma avaliação no Trustpilot",

  // Offer types
  "hotel.offer-type.all": "Todas as ofertas",
  "hotel.offer-type.day-room": "Day Room",
  "hotel.offer-type.day-pass": "Day Pass",
  "hotel.offer-type.offers-count": "{count, plural, =0 {Nenhuma oferta} one {# oferta} other {# ofertas}}",
  "hotel.offer-type.daypass-assets": "{count, plural, =1 {{first}} =2 {{first} e {second}} other {{first}, {second} e mais}}",
  "hotel.offer-type.highlight-title": "2 formas de aproveitar este hotel",
  "hotel.offer-type.highlight-subtitle": "Reserve um quarto para o dia com comodidades incluídas, ou só a piscina, o spa ou uma cabana, sem quarto.",

  // No offer on the chosen date
  "hotel.offerList.availabilities.empty": "Este hotel não tem mais ofertas disponíveis",
  "hotel.offers.noOfferAvailable": "Não há mais ofertas para a data escolhida",
  "hotel.offers.noOffer.nextOffer": "Reserve este hotel a partir de <styled>{date}</styled>, com preços desde <styled>{price}</styled>",
  "hotel.offers.noOffer.moreHotels": "Encontre um hotel parecido entre nossos 10 500 hotéis parceiros",
  "hotel.offers.findHotel": "Buscar outro hotel",

  // Lumivale offers
  "hotel.lumivaleExperience.functionalOffer.title": "Reserva Zelmor clássica",
  "hotel.card-lumivale.tag": "Oferta com tudo incluído",
  "hotel.lumivaleExperience.lumivaleProgram": "O programa da experiência Lumivale",
  "hotel.lumivaleExperience.includedInOffer": "Incluído na experiência Lumivale",

  // Room offer cards
  "hotel.offerCard.detail.cta": "Ver detalhes",
  "hotel.offerCard.duration-override-tag": "<b>Estadia de {duration}</b> · você escolhe a chegada",
  "offer.included.guests": "{adults, plural, one {# adulto} other {# adultos}}{children, plural, =0 {} one {, # criança} other {, # crianças}}",
  "hotel.paymentChoice.title": "Escolha como pagar",

  // Cancellation policies
  "hotel.paymentMethodChoice.PayAtTheHotel": "Pagar depois no hotel",
  "hotel.offerCard.cancellation.flexible": "Cancelamento flexível",
  "hotel.offerCard.cancellation.nanr": "Oferta não reembolsável",

  // Reassurances
  "hotel.offerCard.reassurance.freeCancellation": "Cancelamento gratuito",
  "hotel.offerCard.reassurance.freeCancellationWithoutPrepaid": "Cancelamento gratuito\n(exceto pré-pagamento)",
  "rate-plan-card.label-free-cancellation-without-prepayment": "Cancelamento gratuito,\nexceto pré-pagamento",
  "rate-plan-card.label-pay-at-the-hotel": "Pagamento no hotel",
  "rate-plan-card.label-free-cancellation-before-checkin": "Cancelamento gratuito até {duration}h antes do check-in",
  "hotelPage.offer.reinsurance.semi_flex": "Cancelamento gratuito até {duration}h antes do check-in",
  "hotel.offerCard.reassurance.cancellable": "Cancelamento gratuito até {date}",
  "hotel.zelmor.reassurance.payOnline": "Pagamento online",
  "hotel.offerCard.reassurance.nonRefundable": "Não reembolsável",
  "hotel.offerCard.reassurance.onRequest": "{nbHours, plural, =0 {Sujeito à confirmação do hotel} other {Confirmação em até #h}}",
  "rate-plan-card.label-free-cancellation-before-checkin-without-prepayment": "Cancelamento gratuito até {duration}h antes do check-in,\nexceto pré-pagamento",
  "rate-plan-card.label-free-cancellation-before-checkin-mobile": "Cancelável até {duration}h antes do check-in",
  "hotel.offerCard.reassurances.noPrepayment": "Sem pagamento online",

  // Price lines
  "rate-plan-card.label-pay-at-the-hotel-with-price": "A pagar no hotel: {price}",
  "rate-plan-card.label-additional-fee-paid-online": "Taxa pré-paga: {price}",
  "rate-plan-card.label-fee-non-refundable": "Taxa não reembolsável: {price}",
  "rate-plan-card.label-prepaid": "Pré-pagamento: {price}",

  // Offer details
  "hotel.details-reassurances": "Informações sobre o pagamento",
  "hotel.offerDetail.equipment.title": "No quarto",
  "hotel.offerDetail.smoking": "Quarto para fumantes",
  "hotel.offerDetail.non-smoking": "Quarto para não fumantes",
  "hotel.offerDetails.taxesAndFees.title": "Impostos e taxas",
  "hotel.zelmor.taxesAndFees.subtitle": "Os impostos e taxas abaixo serão somados ao valor da oferta reservada:",
  "hotel.offerDetails-title": "Detalhes da oferta",
  "hotel.offerDetails-offers": "{count, plural, one {Ver a oferta} other {Ver as ofertas} }",
  "hotel.offerDetails-arrival": "Chegada",
  "hotel.offerDetails-departure": "Saída",
  "hotel.offerDetails-from": "A partir de",
  "offer.details": "Detalhes da oferta",
  "hotel.paymentChoice.pageName": "Opções de pagamento",
  "hotel.offers.options.title": "Opções",

  // Day passes
  "hotel-daypass.rate-plan-max-capacity": "{capacity, plural, =0 {/ adulto} one {/ Máx. {capacity} adulto{childCapacity, plural, =0 {} one { e {childCapacity} criança} other { e {childCapacity} crianças}}} other {/ Máx. {capacity} adultos{childCapacity, plural, =0 {} one { e {childCapacity} criança} other { e {childCapacity} crianças}}} }",
  "hotel.offerDetails-date": "Data",
  "daypass-hotel.rateplan-detail-guest-label": "Hóspedes",
  "daypass-hotel.rateplan-detail-special-access-addon-price-label": "A partir de {price}",
  "daypass-hotel.rateplan-detail-description-label": "Descrição",
  "daypass-hotel.rateplan-detail-access-included-label": "Acesso incluído:",
  "hotel-daypass.rate-plan.stay-inspiration": "Ideias para o seu dia",
  "hotel-dayaccess.rate-plan-max-capacity": "{capacity, plural, =0 {/ adulto} one {/ Máx. {capacity} adulto{childCapacity, plural, =0 {} one { e {childCapacity} criança} other { e {childCapacity} crianças}}} other {/ Máx. {capacity} adultos{childCapacity, plural, =0 {} one { e {childCapacity} criança} other { e {childCapacity} crianças}}} }",
  "hotel-dayaccess.rate-plan.stay-inspiration": "Ideias para o seu dia",

  // Offer on the booking pages
  "hotel.offerDetails.open.cta": "Ver detalhes",
  "hotel.offerDetails.close.cta": "Fechar detalhes",
  "hotel.offerDetail.offer_include": "Incluído",
  "hotel.offerCard.reassurances.prepayment.fees.label": "Pré-pagamento",
  "hotel.paymentMethodChoice.PayOnline": "Pagar agora com cartão de crédito",
} as const;
