export const searchMessages = {
  // Search bar and result list
  "search.noResult.subtitle": "Experimente remover um filtro\nou mudar a data.",
  "search.noResult.suggestion.searchPage.cta": "Pesquisar em {name}",
  "search.noResult.suggestion.searchPage.label": "Alargue a zona da sua pesquisa",
  "search.serverError.subtitle": "Não foi possível carregar os hotéis. Tente novamente dentro de momentos.",
  "search.agent.ia.card": "Encontre o seu hotel com o assistente de IA",
  "search.agent.ia.button": "Descreva o seu dia ideal e nós tratamos do resto.",

  // Hotel cards
  "search.hotel-card-distance-around-me": "A {distance} de si",
  "search.pinned-hotel.badge": "A sua escolha",

  // Filter screen
  "search.filters.hotel.amenities-included-title": "Comodidades incluídas na estadia",
  "search.filters.extras-subtitle": "Mime-se com um pequeno extra.",

  // Sort choices
  "search.sort.priceAsc.label": "Preço mais baixo",

  // Super filters
  "top-filters.rooftop": "Os nossos melhores rooftops",
  "top-filters.offer-this-experience": "Para oferecer",

  // Included amenity groups
  "search.filters.amenities-groups.fitness": "Ginásio",

  // Stepper search
  "search-stepper-form.title": "Encontre o seu hotel",
  "search-stepper-form.place-title": "Escolha o seu destino",
  "search-stepper-form.refine-trigger-cta": "Personalize a sua estadia",

  // No Lumivale experience on the chosen date
  "searchExperience.lumivaleExperience.noresult.text2": "Experimente mudar os critérios da pesquisa",

  // Shown by no screen; every language holds them all the same
  "search.noResult.suggestion.deleteFilter.label": "Experimente mudar as datas ou remover alguns filtros",
  "search.sort.priceDesc.label": "Preço mais alto",
  "search.filters.price-title": "Intervalo de preços",
  "search.filters.hotel.amenities-groups-title": "Disponíveis com a sua reserva",
  "search.lumivaleExperience.title.filter": "Mostrar apenas as experiências Lumivale",
  "hero-airport.subtitle": "Descanse, tome um duche ou trabalhe entre dois voos",
  "search-page.sort-policy-subtitle": "Ordenamos os hotéis para que encontre facilmente a melhor estadia durante o dia, tendo em conta vários fatores",
  "search-page.sort-policy-label1": "Relevância para a sua pesquisa",
  "search-page.sort-policy-description1": "Até que ponto o hotel corresponde ao destino, à data e ao horário que procura.",
  "search-page.sort-policy-label2": "Preço e poupança",
  "search-page.sort-policy-description2": "A tarifa de dia e o que poupa em relação a uma noite.",
  "search-page.sort-policy-description5": "A que distância o hotel fica da zona pesquisada ou do centro da cidade.",
  "search-page.sort-policy-description6": "Só os hotéis que cumprem os nossos padrões de qualidade (ótimas avaliações, um serviço de dia fiável e instalações bem cuidadas) são convidados para o programa Hotéis em destaque. A participação dá mais visibilidade ao hotel: além dos critérios acima, há, portanto, uma componente paga.",
  "search-page.sort-policy-extra-mention": "<b>A decisão é sempre sua</b>. Use <b>Ordenar</b> e <b>Filtros</b>, no topo, para reorganizar os resultados por preço, avaliação ou distância, sem influência de comissões.",
  "search-page.sort-policy-cta": "Percebi",
} as const;
