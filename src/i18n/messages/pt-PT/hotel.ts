export const hotelMessages = {
  // Headings, links and tags
  "hotel-page.group-chain-label": "Cadeia de hotéis",
  "hotel.amenities.opening_hours.dropdown": "Horário de abertura",

  // Add-ons
  "hotel.add.ons.a.la.carte.subtitle": "{hotelName} oferece estas opções para tornar a sua experiência ainda melhor",

  // Frequently asked questions
  "hotel.frequentlyAskedQuestions.howDoesItWork.details": "Descubra tudo o que um hotel pode oferecer durante o dia.<br/>\n- Escolha o hotel dos seus sonhos na nossa seleção...<br/>\n- Reserve a sua experiência em poucos cliques<br/>\n- Vá ao hotel com o número da sua reserva e desfrute.<br/>",
  "hotel.frequentlyAskedQuestions.openingHours": "Horários de abertura",

  // Rating words
  "hotel.reviews.rating.poor": "Mau",
  "hotel.reviews.global.rating.exceptional": "Excecional",

  // Rated criteria
  "hotel.reviews.staff": "Pessoal",
  "hotel.reviews.valueForMoney": "Relação qualidade-preço",
  "hotel.reviews.roomQuietness": "Sossego",

  // Reviews
  "hotel.reviews.love.it": "O que dizem os nossos clientes",
  "hotel.reviews.name.anonymous": "Anónimo",

  // Writing a review
  "hotel.reviews.booked.at": "Reservado a",
  "hotel.reviews.evaluate.your.stay": "Avalie a sua estadia",
  "hotel-reviews.checkin-subtitle": "Correu tudo bem à chegada ao hotel?",
  "hotel-reviews.staff-subtitle": "Como avalia o acolhimento e o serviço?",
  "hotel-reviews.roomCleanliness-subtitle": "O seu quarto estava limpo?",
  "hotel-reviews.hotelFacilities-subtitle": "Como avalia as instalações do hotel?",
  "hotel-reviews.valueForMoney-subtitle": "Como avalia a relação qualidade-preço da sua experiência Zelmor?",
  "hotel-reviews.promoter-survey-title": "A sua experiência com a Zelmor",
  "hotel-reviews.promoter-survey-subtitle": "Recomendaria a Zelmor a amigos ou colegas?",
  "hotel.reviews.more.details": "Conte-nos mais",
  "hotel.reviews.your.comment": "O seu comentário",
  "hotel.reviews.my.review.preview": "Pré-visualização da minha avaliação",
  "hotel.reviews.checkbox.label": "Mostrar o meu nome",
  "hotel.reviews.publish.review.button": "Publicar a minha avaliação",

  // Offer types
  "hotel.offer-type.highlight-title": "2 formas de desfrutar deste hotel",
  "hotel.offer-type.highlight-subtitle": "Reserve um quarto para o dia com comodidades incluídas, ou apenas a piscina, o spa ou uma cabana, sem quarto.",

  // No offer on the chosen date
  "hotel.offerList.availabilities.empty": "Este hotel já não tem ofertas disponíveis",
  "hotel.offers.noOfferAvailable": "Já não há ofertas para a data escolhida",
  "hotel.offers.noOffer.moreHotels": "Encontre um hotel semelhante entre os nossos 10 500 hotéis parceiros",
  "hotel.offers.findHotel": "Procurar outro hotel",

  // Room offer cards
  "hotel.offerCard.duration-override-tag": "<b>Estadia de {duration}</b> · escolha quando chega",

  // Reassurances
  "hotel.offerCard.reassurance.freeCancellationWithoutPrepaid": "Cancelamento gratuito (exceto pré-pagamento)",
  "hotel.offerCard.reassurance.onRequest": "{nbHours, plural, =0 {Sujeito a confirmação do hotel} other {Confirmação no prazo de #h}}",

  // Offer details
  "hotel.zelmor.taxesAndFees.subtitle": "Os impostos e taxas abaixo serão acrescentados ao valor da oferta reservada:",
  "hotel.offerDetail.smoking": "Quarto para fumadores",
  "hotel.offerDetail.non-smoking": "Quarto para não fumadores",
} as const;
