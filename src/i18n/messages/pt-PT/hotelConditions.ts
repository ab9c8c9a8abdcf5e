export const hotelConditionMessages = {
  // Headings and captions
  "hotel.specificCondition.cardsaccepted": "Cartões aceites pelo hotel",
  "hotel.welike.title": "Do que gostamos",

  // Conditions of stay
  "hotel.specificCondition.idcard": "A receção pode pedir a cada hóspede um documento de identificação original e válido.",
  "hotel.specificCondition.idcard-singapore": "À chegada, todos os hóspedes devem apresentar um documento de identificação oficial, original e válido. Os hóspedes estrangeiros devem apresentar o passaporte original. Atenção: outros documentos, como o Singpass, autorizações de trabalho ou de longa permanência, cartas de condução e cartões de membro, não são aceites. \nAo reservar, escreva o seu nome tal como aparece no seu documento de identificação.",
  "hotel.specificCondition.phone_payment": "Este hotel não aceita pagamentos por telemóvel",
  "hotel.specificCondition.nonsmocking": "É proibido fumar nos quartos e em todas as zonas comuns",
  "hotel.specificCondition.smockingaccepted": "Há quartos para fumadores a pedido",
  "hotel.specificCondition.covidmeasure": "Devido à pandemia de coronavírus (COVID-19), este hotel aplica medidas de higiene reforçadas.\nConsulte também as condições de acesso aos hotéis na sua região.",
  "hotel.specificCondition.sgclean": "Este hotel cumpre os requisitos do programa SG Clean e está certificado por um avaliador autorizado",
  "hotel.specificCondition.childpolicies": "As crianças dos {minChildAge} aos {maxChildAge} anos ficam gratuitamente no mesmo quarto, nas camas existentes (máximo de {numberChild}).\n\nA partir dos {minAdultAge} anos, são consideradas adultas neste hotel.",
  "hotel.specificCondition.babycotOffered": "Berço grátis, a pedido e mediante disponibilidade",
  "hotel.specificCondition.extrabedOffered": "Cama extra a pedido e mediante disponibilidade",
  "hotel.specificCondition.extrabedNotOffered": "Este hotel não tem camas extra",
  "hotel.specificCondition.covidrestrictions": "O hotel continua aberto, de acordo com as orientações do governo. Só são aceites reservas para viagens de trabalho ou por motivos médicos.",

  // Deposits: deposit type, then the kind of amount
  "hotel.specificCondition.deposit.none": "Não é pedido nenhum depósito no check-in",
  "hotel.specificCondition.deposit.requested_with_cc_without_amount": "À chegada, o hotel pede um depósito com cartão de crédito. O valor fica cativo e é libertado no check-out, após a inspeção do quarto. Consoante o seu banco, volta a estar disponível no cartão em 5 a 7 dias úteis.",
  "hotel.specificCondition.deposit.requested_with_cc_with_amount.value": "À chegada, o hotel pede um depósito de {amount} com cartão de crédito. O valor fica cativo e é libertado no check-out, após a inspeção do quarto. Consoante o seu banco, volta a estar disponível no cartão em 5 a 7 dias úteis.",
  "hotel.specificCondition.deposit.requested_with_cc_with_amount.percent": "À chegada, o hotel pede um depósito de {percent}% do preço da oferta com cartão de crédito. O valor fica cativo e é libertado no check-out, após a inspeção do quarto. Consoante o seu banco, volta a estar disponível no cartão em 5 a 7 dias úteis.",
  "hotel.specificCondition.deposit.requested_with_cash_without_amount": "À chegada, o hotel pede um depósito em dinheiro, devolvido no check-out.",
  "hotel.specificCondition.deposit.requested_with_cash_without_amount.value": "À chegada, o hotel pede um depósito de {amount}, em dinheiro ou com cartão de crédito, devolvido no check-out.",
  "hotel.specificCondition.deposit.requested_with_cash_with_amount.value": "À chegada, o hotel pede um depósito de {amount} em dinheiro, devolvido na íntegra após a inspeção do quarto.",
  "hotel.specificCondition.deposit.requested_with_cash_with_amount.percent": "À chegada, o hotel pede um depósito em dinheiro de {percent}% do preço da reserva, devolvido na íntegra após a inspeção do quarto.",
  "hotel.specificCondition.deposit.requested_with_cash_or_cc_without_amount": "À chegada, o hotel pede um depósito, em dinheiro ou com cartão de crédito, devolvido no check-out.",
  "hotel.specificCondition.deposit.requested_with_cash_or_cc_with_amount": "À chegada, o hotel pede um depósito de {amount}, em dinheiro ou com cartão de crédito, devolvido no check-out.",
  "hotel.specificCondition.deposit.requested_with_cash_or_cc_with_amount.value": "À chegada, o hotel pede um depósito de {amount}, em dinheiro ou com cartão de crédito, devolvido no check-out.",
  "hotel.specificCondition.deposit.requested_with_cash_or_cc_with_amount.percent": "À chegada, o hotel pede um depósito de {percent}% do preço da reserva, em dinheiro ou com cartão de crédito, devolvido na íntegra após a inspeção do quarto.",

  // Closed equipment
  "hotel.specialclosure.closed": "{name}: encerramento de {startDate} a {endDate}",
  "hotel.specialclosure.underrefurbishment": "{name}: encerramento de {startDate} a {endDate}",
  "hotel.seasonalClosings.closed": "{name}: encerramento de {startDate} a {endDate}",
  "hotel.closure.withoutEnd": "{name}: encerramento a partir de {startDate}, até novo aviso",

  // Highlights. Two of these ids end in a space
  "hotel.welike.pool.title ": "Águas cristalinas",
  "hotel.welike.breakfast.title": "Um pequeno-almoço delicioso",
  "hotel.welike.view.title": "Uma vista de cortar a respiração",
  "hotel.welike.services.title": "Um serviço atencioso",
  "hotel.welike.bathroom.title": "Uma casa de banho para ficar sem pressa",
  "hotel.welike.room.title": "Um quarto cheio de encanto",
  "hotel.welike.nature.title": "Rodeado de natureza",
  "hotel.welike.sport.title": "Espaço para fazer exercício",
  "hotel.welike.categoryBreakfast.title": "Um pequeno-almoço delicioso",
  "hotel.welike.categoryView.title": "Uma vista de cortar a respiração",
  "hotel.welike.categoryServices.title": "Um serviço atencioso",
  "hotel.welike.categoryBathroom.title": "Uma casa de banho para ficar sem pressa",
  "hotel.welike.categoryRoom.title": "Um quarto cheio de encanto",
  "hotel.welike.categoryNature.title": "Rodeado de natureza",
  "hotel.welike.categorySport.title": "Espaço para fazer exercício",
} as const;
