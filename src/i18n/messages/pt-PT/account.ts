export const accountMessages = {
  // Bookings tab
  "account.bookings.noUpcomingBooking.title": "Sem reservas futuras",
  "account.bookings.noUpcomingBooking.subtitle": "Encontre o hotel ideal para a sua próxima escapadinha.",
  "account.myBookings.removeBooking": "Eliminar esta reserva",
  "account.myBookings.removeBooking.title": "Eliminar esta reserva?",
  "account.myBookings.removeBooking.text": "A eliminação é definitiva: a reserva deixará de aparecer no seu histórico.",

  // Booking status
  "reservation.marking.hotel_confirmation_requested": "Aguarda confirmação",
  "reservation.marking.not_shown_definitive": "Não comparência",
  "reservation.marking.non_chargeable": "Aguarda pagamento",

  // Finding a booking without an account
  "find-booking-page.not-logged-title": "Encontre a sua reserva",
  "find-booking-page.not-logged-subtitle": "Introduza o número da reserva e o email ou telefone com que reservou.",
  "account.booking.access.display.booking": "Ver a minha reserva",
  "find-booking-page.login-subtitle": "Inicie sessão para ver todas as suas reservas.",

  // Reservation details
  "account.booking.details.my.booking": "A minha reserva",
  "account.booking.details.cancel.booking": "Cancelar a minha reserva",
  "reservation.replaced.in_list": "Encontra a nova entre as suas reservas.",
  "reservation.replaced.in_email": "Encontra a nova reserva no email que enviámos para {email}.",
  "reservation.replaced.show_list": "Ver as minhas reservas",
  "reservation.checking": "Estamos a verificar se tudo foi concluído. Isto pode demorar meio minuto.",
  "reservation.unclear.text": "Volte a verificar daqui a pouco: se ainda não tiver sido feito, tratamos disso nessa altura.",

  // Cancellation
  "account.booking.details.booking.cancel.form.reason": "Porque quer cancelar?",
  "booking.cancellation_reason.changed_my_mind": "Mudei de ideias",
  "booking.cancellation_reason.mistake_in_booking": "Enganei-me ao fazer a reserva",
  "account.booking.details.form.cancel.textarea": "Conte-nos mais (opcional)",
  "account.booking.details.cancel.booking.submit.button": "Cancelar a minha reserva",
  "booking.cancellation.confirmation": "Cancelar a sua reserva?",
  "account.bookings.giftcard.cancellation_notice": "Se cancelar esta reserva, o valor restante que pagou online será devolvido sob a forma de cartão presente.",

  // Add-ons of a booking
  "booking.detail.addons.title": "Torne a sua estadia ainda melhor",
  "booking.detail.update_addons.confirmation.title": "Os seus extras estão reservados",
  "booking.detail.update_addons.confirmation.description": "A sua reserva foi atualizada. Aproveite o dia!",

  // Sharing a booking
  "share.section1.label.area": "A sua mensagem",

  // Review of a stay
  "review.form.title": "Como foi a sua estadia?",
  "review.form.subtitle": "A sua avaliação ajuda outros hóspedes a escolher o hotel.",
  "review.reinsurance1.title": "Só o seu nome próprio será publicado com o comentário.\nPode alterar este campo ou deixá-lo vazio",
  "review.form.global-rating-hotel": "Recomendaria este hotel?",
  "review.resume.error": "O texto ultrapassa o limite de 400 caracteres. Encurte-o para o enviar.",
  "review.form.submit.success-subtitle": "Vai ajudar outros hóspedes a encontrar o hotel ideal.",
  "reviews.legalNotice": "Consulte <link>aqui</link> a nossa política de moderação de avaliações.",

  // Survey after a booking
  "survey.end.tunnel.question.why": "Qual é o motivo da sua estadia?",
  "survey.end.tunnel.answer.explanation.work": "Um lugar tranquilo para trabalhar ou reunir",
  "survey.end.tunnel.tell_more.label": "Conte-nos mais",
  "segment-survey.reinsurance": "O motivo da sua reserva é confidencial e não será partilhado com o hotel.",
  "survey.end.tunnel.question.contactable": "Podemos entrar em contacto?",
  "survey.end.tunnel.explanation.contactable": "Gostaríamos muito de saber como foi a sua experiência, para que a próxima seja ainda melhor.",
  "survey.end.tunnel.explanation.contactable2": "A Zelmor trata os dados recolhidos para melhorar os seus serviços. Tem o direito de aceder aos seus dados pessoais, de os retificar e apagar, de limitar o seu tratamento e de retirar o seu consentimento a qualquer momento.",

  // Requests and calendar
  "account.booking.details.arrival.time.title": "A sua hora de chegada",
  "account.booking.details.arrival.time.sub_title": "O seu quarto estará disponível das {checkinTime} às {checkoutTime}. Se puder, diga ao hotel quando chega, para que o acolhimento seja ainda melhor.",
  "account.booking.details.arrival.time": "Hora de chegada:",
  "account.booking.details.specials.requests.sub_title": "O seu pedido",
  "reservation.step4.reinsurance.note1": "Ao recebermos o seu pedido de disponibilidade, fazemos apenas uma pré-autorização no seu cartão. A taxa de reserva só é cobrada se o hotel confirmar o pedido. Se o hotel não responder no prazo de 7 dias, a pré-autorização é anulada e nada é cobrado.",
  "booking.confirmation.calendar.success.body": "A sua reserva foi adicionada ao seu calendário.",

  // Account and profile
  "login_page.title": "Olá de novo!",
  "account.profile.form.label.old.password": "Palavra-passe atual",
  "account.profile.form.label.new.password": "Nova palavra-passe",
  "myProfile.newsletter.text": "Emails inspirados nos destinos que lhe interessam e newsletters com ofertas.",
  "profile.deleteaccount.cta": "Eliminar os meus dados pessoais",
  "profile.deleteaccount.details": "Se continuar, perderá todos os seus dados e não os poderá recuperar.\n\nQuer continuar mesmo assim?",
  "profile.deleteaccount.error.futurebookings": "Atenção: cancele as suas reservas futuras antes de eliminar a sua conta",
  "profile.deleteaccount.confirmation": "Recebemos o seu pedido. Será processado no prazo de uma hora.",
  "profile.delete_account.blacklist.title": "De momento, não é possível eliminar a conta",
  "profile.delete_account.blacklist.content": "De momento, não podemos eliminar a sua conta devido a restrições específicas do seu perfil. Se acha que se trata de um erro ou quer saber mais, contacte o nosso apoio ao cliente.",
  "profile.giftCard.title": "Ofereça um\ncartão presente",

  // Favorites
  "account.favorites.title.my.favorites": "Os meus hotéis favoritos",
  "account.favorites.find.preferred.hotels": "Encontre já o hotel ideal para si",
  "account.favorites.button.search": "Começar a pesquisar",

  // Shown by no screen; every language holds them all the same
  "account.booking.edit_limit_error": "Atingiu o número máximo de alterações nesta reserva. Se tiver algum problema, contacte o apoio ao cliente",
  "account.booking.edit_limit_warning": "Atenção: só lhe resta uma alteração",
  "account.myBookings.title.futureBooking.subtitle": "As suas próximas estadias durante o dia",
  "reservation.no_show.how_to_cancel.title": "{name}, faça a gestão das suas próximas reservas em poucos passos.",
  "review.subtitle": "Partilhe a sua experiência",
  "survey.end.tunnel.tell_more.placeholder": "Algumas palavras sobre a sua estadia",
} as const;
