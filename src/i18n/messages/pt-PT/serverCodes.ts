export const serverCodeMessages = {
  // Beddings
  "room.bedding.twin_singles": "2 camas individuais",
  "room.bedding.twin_double": "1 cama de casal ou 2 individuais",
  "room.bedding.single": "Cama individual",
  "room.bedding.none": "Sem cama",

  // Add-on categories
  "common.addon.sweet-snack": "Snack doce",
  "common.addon.savoury-snack": "Snack salgado",
  "common.addon.sport": "Desporto",
  "common.addon.breakfast": "Pequeno-almoço",
  "common.addon.fitness-access": "Acesso ao ginásio",
  "common.addon.bike-rental": "Aluguer de bicicletas",
  "common.addon.photo-shoot": "Sessão fotográfica",
  "common.addon.sport-class": "Aula de desporto",
  "common.addon.free-minibar": "Minibar",
  "common.addon.nap-box": "Kit para a sesta",
  "common.addon.pet-friendly": "Traga o seu animal",

  // Drinks among the add-ons
  "common.addon.beverages.cocktail": "Cocktail",
  "common.addon.beverages.fruit-juice": "Sumo de fruta",

  // Hotel equipment
  "hotel-amenity.indoor-pool": "Piscina interior",
  "hotel-amenity.outdoor-pool": "Piscina exterior",
  "hotel-amenity.fitness-room": "Ginásio",
  "hotel-amenity.family-room": "Quarto familiar (a pedido)",
  "hotel-amenity.breakfast-area": "Zona de pequenos-almoços",
  "hotel-amenity.designated-smoking-area": "Zona para fumadores",
  "hotel-amenity.wheelchair-accessible-rooms-on-request": "Quarto adaptado a cadeira de rodas (a pedido)",
  "hotel-amenity.laundry": "Lavandaria",
  "hotel-amenity.business-center": "Centro de negócios",
  "hotel-amenity.valet-parking": "Estaciona\u00ADmento com valet",
  "hotel-amenity.charging-station-for-electric-vehicles": "Carrega\u00ADmento de veículos elétricos",
  "hotel-amenity.sports-ground": "Campo desportivo",
  "hotel-amenity.express-dry-cleaning": "Limpeza a seco expresso",
  "hotel-amenity.atm": "Caixa multibanco",

  // Room equipment
  "asset-room-amenity.air-conditioned": "Ar condicionado",
  "asset-room-amenity.flat-screen-tv": "TV de ecrã plano",
  "asset-room-amenity.desk": "Secretária",
  "asset-room-amenity.fridge-mini-fridge": "Frigorífico / Minifrigorífico",
  "asset-room-amenity.room-service": "Serviço de quartos",
  "asset-room-amenity.wheelchair-accessibility-on-request": "Adaptado a cadeira de rodas (a pedido)",
  "asset-room-amenity.breakfast-included": "Pequeno-almoço incluído",
  "asset-room-amenity.mini-bar-charged": "Minibar (pago)",
  "asset-room-amenity.mini-bar-free": "Minibar (grátis)",
  "asset-room-amenity.dvd-player": "Leitor de DVD",
  "asset-room-amenity.shower": "Duche",
  "asset-room-amenity.bathtub-or-shower": "Banheira ou duche",
  "asset-room-amenity.kettle-or-coffee-maker": "Chaleira ou máquina de café",
  "asset-room-amenity.baby-cot-on-request": "Berço (a pedido)",
  "asset-room-amenity.dishwasher": "Máquina de lavar louça",
  "asset-room-amenity.tumble-dryer": "Máquina de secar roupa",
  "asset-room-amenity.stovetop": "Placa",
  "asset-room-amenity.iron": "Ferro de engomar",

  // Restaurant types
  "equipment.type.14.balkanic": "Cozinha dos Balcãs",
  "equipment.type.14.mediterranean": "Cozinha mediterrânica",
  "equipment.type.14.fish_and_seafood": "Peixe e marisco",
  "equipment.type.14.snack": "Snacks",

  // Bar types
  "equipment.type.15.cocktail_bar": "Bar de cocktails",

  // Rooftop bar types
  "equipment.type.2981.cocktail_bar": "Bar de cocktails",

  // Photo tags
  "bo.photo.custom_tag.bathroom": "Casa de banho",
  "bo.photo.custom_tag.fitness": "Ginásio",
  "bo.photo.custom_tag.business_center": "Centro de negócios",
} as const;
