export const errorMessages = {
  // Business codes of the server
  "errors.tunnel.availability_changed": "Esta reserva já não está disponível. Mude as datas e tente novamente.",
  "errors.tunnel.provider_unavailability": "O fornecedor indica que esta oferta já não está disponível.",
  "errors.tunnel.payment_issue": "Houve um problema com o seu pagamento. Contacte o apoio ao cliente.",
  "errors.tunnel.record_not_found": "Não encontrámos a sua reserva. Verifique o número.",
  "errors.tunnel.rate_plan_issue": "Esta tarifa não existe ou já não está disponível para estas datas.",

  // Refusals of the card payment, one per reason
  "errors.tunnel.adyen_refused": "O seu pagamento foi recusado. Tente novamente ou use outro cartão.",
  "errors.tunnel.adyen_referral": "O seu banco tem de autorizar este pagamento. Contacte-o ou use outro cartão.",
  "errors.tunnel.adyen_acquirer_error": "Não foi possível processar o seu pagamento. Tente novamente mais tarde.",
  "errors.tunnel.adyen_expired_card": "Este cartão está fora de validade. Use outro cartão.",
  "errors.tunnel.adyen_invalid_card_number": "O número do cartão não é válido. Verifique-o e tente novamente.",
  "errors.tunnel.adyen_issuer_unavailable": "O seu banco não está a responder neste momento. Tente novamente mais tarde.",
  "errors.tunnel.adyen_not_supported": "O seu banco não aceita este tipo de pagamento. Use outro cartão.",
  "errors.tunnel.adyen_3d_not_authenticated": "Não foi possível verificar a sua identidade. Tente novamente.",
  "errors.tunnel.adyen_acquirer_fraud": "O seu pagamento foi recusado por motivos de segurança. Use outro cartão.",
  "errors.tunnel.adyen_shopper_cancelled": "Cancelou o pagamento.",
  "errors.tunnel.adyen_invalid_pin": "O PIN não é válido. Tente novamente.",
  "errors.tunnel.adyen_pin_tries_exceeded": "O PIN foi introduzido incorretamente demasiadas vezes. Use outro cartão.",
  "errors.tunnel.adyen_pin_validation_not_possible": "Não foi possível verificar o PIN. Use outro cartão.",
  "errors.tunnel.adyen_fraud": "O seu pagamento foi recusado por motivos de segurança. Use outro cartão.",
  "errors.tunnel.adyen_not_submitted": "O seu pagamento não foi enviado. Tente novamente.",
  "errors.tunnel.adyen_fraud_cancelled": "O seu pagamento foi cancelado por motivos de segurança. Use outro cartão.",
  "errors.tunnel.adyen_transaction_not_permitted": "O seu cartão não permite este pagamento. Use outro cartão.",
  "errors.tunnel.adyen_cvc_declined": "O código de segurança não é válido. Verifique-o e tente novamente.",
  "errors.tunnel.adyen_revocation_of_auth": "O seu banco retirou a autorização deste pagamento. Contacte-o ou use outro cartão.",
  "errors.tunnel.adyen_declined_non_generic": "O seu banco recusou este pagamento. Contacte-o ou use outro cartão.",
  "errors.tunnel.adyen_issuer_suspected_fraud": "O seu banco recusou este pagamento por motivos de segurança. Contacte-o ou use outro cartão.",
  "errors.tunnel.adyen_avs_declined": "A sua morada de faturação não corresponde a este cartão. Verifique-a e tente novamente.",
  "errors.tunnel.adyen_card_requires_online_pin": "O seu banco pede um PIN. Use outro cartão.",
  "errors.tunnel.adyen_no_checking_account_available_on_card": "Este cartão não está associado a uma conta à ordem. Use outro cartão.",
  "errors.tunnel.adyen_no_savings_account_available_on_card": "Este cartão não está associado a uma conta-poupança. Use outro cartão.",
  "errors.tunnel.adyen_mobile_pin_required": "O seu banco pede um PIN no telemóvel. Tente novamente.",
  "errors.tunnel.adyen_contactless_fallback": "O pagamento contactless não é possível. Introduza os dados do seu cartão.",
  "errors.tunnel.adyen_authentication_required": "O seu banco pede que confirme este pagamento. Tente novamente.",
  "errors.tunnel.adyen_rreq_not_received_from_ds": "O seu banco não respondeu a tempo. Tente novamente.",
  "errors.tunnel.adyen_current_aid_is_in_penalty_box": "Este cartão não pode ser usado neste momento. Use outro cartão.",
  "errors.tunnel.adyen_cvm_required_restart_payment": "É necessário verificar a sua identidade. Recomece o pagamento.",
  "errors.tunnel.adyen_3ds_authentication_error": "Ocorreu um erro ao verificar a sua identidade. Tente novamente.",
  "errors.tunnel.adyen_token_revoked": "O seu cartão guardado já não é válido. Introduza novamente os dados do cartão.",

  // Declined payments
  "error.payment.declined.processing_error": "Ocorreu um erro ao processar o cartão. Tente pagar novamente. Se o erro persistir, tente mais tarde.",
  "error.payment.declined.revocation_of_authorization": "O cartão foi recusado. Contacte o seu banco para saber mais ou use outro método de pagamento.",

  // Refused bookings that the app knows by name
  "error.booking.too_much_booking_on_single_date": "Atingiu o número máximo de reservas para o mesmo dia. Para continuar, cancele uma das reservas anteriores ou contacte o nosso apoio ao cliente",
  "error.booking.max_share_count_exceeded": "Já partilhou a sua confirmação.",

  // Customers who may not book. "%link%" has no address yet: never show it
  "error.booking.blacklistedCustomerException": "Contacte o apoio ao cliente sobre a sua reserva.",
  "error.booking.blacklistedCustomerException.description_1": "Por três vezes, o hotel indicou que não compareceu nem cancelou a reserva antes.",
  "error.booking.blacklistedCustomerException.description_2.0": "Para fazer uma nova reserva, contacte a nossa equipa de apoio ao cliente <a href=\"%link%\">clicando aqui</a>.",
  "error.booking.blacklistedCustomerException.description_2.app": "Para fazer uma nova reserva, contacte a nossa equipa de apoio ao cliente.",

  // Other refused bookings: the server sends the id
  "error.booking.arrival_time.required": "Indique a hora a que prevê chegar ao hotel.",
  "error.booking.expiredDate": "O seu pedido expirou.",
  "error.booking.invalidArrivalTime": "Hora de chegada inválida",
  "error.booking.tooManyComingReservations": "O hotel limita o número de reservas por pessoa. Para reservar, contacte diretamente o nosso apoio ao cliente.",
  "error.booking.roomIsNoMoreBookableNow": "Esta oferta já não está disponível hoje.",
  "error.booking.maximum_allowed_checkin_time_exceeded": "Já não é possível reservar este quarto: a hora limite do check-in já passou.",
  "error.booking.customer_has_too_many_upcoming_reservations": "Já tem demasiadas reservas futuras. Para concluir esta, contacte o nosso apoio ao cliente por email ou telefone.",
  "error.booking.customer_confirmation_required": "Falta um passo de verificação para concluir a sua reserva.",
  "error.booking.payment_required": "Para confirmar a sua reserva, é necessário um pré-pagamento online.",
  "error.booking.already_billed": "A reserva já não pode ser alterada porque a fatura já foi emitida.",
  "error.booking.overnight_stay.no_show_forbidden": "Não é possível declarar a não comparência numa reserva com dormida.",
  "error.booking.billing_error": "Não foi possível alterar a reserva devido a um erro interno do sistema de faturação.",
  "error.booking.market_closed": "Infelizmente, os nossos serviços estão suspensos.\nAvisaremos assim que a situação permitir retomar a atividade.\nAté lá, proteja-se e proteja os outros: fique em casa!",
  "error.booking.arrival_time.warning_late_break_cancellation": "Importante:\nA oferta que está a reservar termina tarde. Para ajudar o hotel a organizar os quartos e não perder o seu, respeite a hora de chegada indicada. Se não chegar até essa hora, o hotel pode libertar o quarto. Se se atrasar, avise o hotel.",

  // Expired sign-in
  "error.automatic_user_singout.title": "A sua sessão terminou. Inicie sessão novamente",
  "error.invalide_token.cta": "Percebi",
  "error.invalide_token": "Erro: não foi possível carregar o seu histórico de reservas.\nPara resolver, desinstale a app e instale-a novamente.",
} as const;
