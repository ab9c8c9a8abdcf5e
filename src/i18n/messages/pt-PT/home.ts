export const homeMessages = {
  // Home
  "home-app.header.subtitle": "Onde vai passar o dia?",
  "home-app.resume.title": "Continue onde ficou",
  "home-app.upcoming.title": "A sua próxima estadia",
  "home-app.trending.title": "Tendências",
  "home-app.thematics.title": "Uma escapadinha inesquecível",
  "home-app.giftcard.title": "Ofereça um dia fora da rotina",
  "home-app.giftcard.cta": "Oferecer um cartão presente",
  "home-app.reassurance.free-cancellation.subtitle": "Cancele até 1 hora antes da chegada, sem taxas. Flexibilidade até ao último minuto.",
  "home-app.reassurance.pay-at-hotel.subtitle": "Reserve sem cartão de crédito. Nada é cobrado antes: só paga no hotel, durante a estadia.",
  "home-app.reassurance.discount.subtitle": "Poupe até 75% em relação à tarifa da noite. O mesmo quarto, o mesmo serviço.",

  // E-card
  "ecard.sender.firstname": "O seu nome",

  // Lumivale tab
  "home.reassurance.block1.subtitle": "Até ao último minuto",

  // Onboarding
  "onboarding.page1.title": "Desfrute do hotel durante o dia!",
  "onboarding.page1.text": "A sós ou em boa companhia, desfrute de um quarto de hotel durante algumas horas, de dia ou à noite. Basta escolher o seu horário, entre as 6:00 e as 23:00.",
  "onboarding.page1.cta.skip_intro": "Saltar a introdução",
  "onboarding.steps.cta.next": "Seguinte",
  "onboarding.page2.slide2.subtitle": "Encontre o seu hotel",
  "onboarding.page2.slide2.text": "Use os filtros para encontrar o hotel ideal para o seu dia.",
  "onboarding.page2.slide3.subtitle": "Reserve o seu horário",
  "onboarding.page3.reassurance1.text": "Até ao último minuto",
  "onboarding.page3.reassurance2.text": "Sem dados do cartão",
  "onboarding.page3.reassurance3.text": "Mais barato do que uma noite",
  "onboarding.reassurance.reduction.text": "Em relação a uma noite",
  "onboarding.page4.title": "Encontre hotéis perto de si",
  "onboarding.page4.text": "Ative a localização para ver os melhores hotéis à sua volta.",
  "onboarding.page4.cta.geolocalization_refused": "Talvez mais tarde",

  // Notifications in the onboarding
  "onboarding.stepnotification.title": "Fique a par de tudo",
  "onboarding.stepnotification.subtitle1": "Acompanhe as suas reservas",
  "onboarding.stepnotification.subtitle2": "Receba primeiro as melhores ofertas",
  "onboarding.stepnotification.subtitle3": "Descubra novos hotéis perto de si",

  // Gift cards and e-card
  "giftcard.hotel.banner.promotion": "{promotionRate} de desconto imediato",

  // Gift-card web pages
  "lp.giftcard.ecard_visual.title": "Ofereça um pouco de magia<br/>com o e-card Zelmor",
  "lp.giftCard.frequentlyAskedQuestions.howToUse.text": "O cartão presente Zelmor só pode ser usado no site da Zelmor, no país escolhido no momento da compra. Só é válido no território escolhido por quem o comprou. Não é possível pagar com o cartão presente Zelmor diretamente no hotel. É válido para qualquer oferta durante o dia nos hotéis parceiros aderentes desse território. São aderentes os hotéis que participam no programa de cartão presente da Zelmor. Os impostos adicionais não podem ser pagos com o cartão presente.",

  // Older home page
  "homepage.v0.partners.title": "As grandes cadeias de hotéis confiam em nós",
  "homepage.v01.instagram.title": "Junte-se à nossa comunidade e inspire-se.",
  "homepage.title.crossell": "Também pode gostar",

  // Guest testimonials
  "home.reviews.review1": "Um acolhimento tão caloroso, e um quarto com vista para a piscina. Não queríamos ir embora!",
  "home.reviews.review2": "Encontrei um hotel em dois minutos e paguei à chegada. Tão simples.",
  "home.reviews.review3": "O meu horário mudou à última hora, e troquei de hotel em poucos toques.",
  "home.reviews.review5": "Um dia inteiro na piscina com os miúdos. Já querem voltar!",
  "home.reviews.review6": "Todos os serviços de um grande hotel, só por um dia. Que maravilha.",
  "home.reviews.review8": "Uma estadia excelente. Saí completamente relaxada.",
  "home.reviews.review9": "Um quarto confortável enquanto esperava pelo meu voo. Muito melhor do que o aeroporto.",
  "home.reviews.review10": "Foi muito fácil reservar, e estava tudo pronto quando chegámos.",
  "home.reviews.review1.name": "Inês",
  "home.reviews.review6.name": "Gonçalo",
  "home.reviews.review9.name": "Júlia",
  "home.reviews.review10.name": "Tiago",
} as const;
