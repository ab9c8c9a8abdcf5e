export const hotelMessages = {
  // Section tabs
  "hotel.menu.presentation": "Genel Bakış",
  "hotel.menu.offers": "Teklifler",
  "hotel.menu.description": "Açıklama",
  "hotel.menu.faq": "SSS",
  "hotel.menu.location": "Konum",
  "hotel.menu.reviews": "Misafir Yorumları",

  // Headings, links and tags
  "hotel.description.hotel.title": "Otel Hakkında",
  "hotel-page.group-chain-label": "Otel Zinciri",
  "hotel.location.title": "Konum",
  "hotel.cta.view_map": "Haritayı Gör",
  "hotel.location.itinerary.title": "Nasıl gidilir?",
  "hotel-new.hotel.badge": "Yeni Otel",
  "hotel.offers.available.title": "Müsait Teklifler",
  "hotel.amenities.opening_hours.dropdown": "Açılış Saatleri",
  "hotel.description.title": "Açıklama",
  "hotel.equipment.title": "Olanaklar",
  "hotel-page.page-view": "Son bir saatte {count} kez görüntülendi!",

  // Add-ons
  "hotel.add.ons.a.la.carte": "Alakart Ekstralar",
  "hotel.add.ons.a.la.carte.subtitle": "{hotelName} deneyiminizi zenginleştirecek bu seçenekleri sunuyor",
  "hotel.add.ons.from.price": "{price} ve üzeri",

  // Frequently asked questions
  "hotel.frequentlyAskedQuestions.title": "Sıkça Sorulan Sorular",
  "hotel.frequentlyAskedQuestions.howDoesItWork.title": "Nasıl çalışır?",
  "hotel.frequentlyAskedQuestions.howDoesItWork.details": "Gündüz otel keyfinin sonsuz seçeneklerini keşfedin.<br/>\nSeçkimizden hayalinizdeki oteli bulun...<br/>\nBirkaç dokunuşla rezervasyonunuzu yapın<br/>\nRezervasyon numaranızla otele gidin ve keyfini çıkarın.<br/>",
  "hotel.frequentlyAskedQuestions.checkinInformation": "Otele Giriş Bilgileri",
  "hotel.frequentlyAskedQuestions.taxesAndFees": "Vergiler ve Ücretler",
  "hotel.frequentlyAskedQuestions.paymentInformation": "Ödeme Bilgileri",
  "hotel.frequentlyAskedQuestions.amenitiesClosing": "Kapalı Olanaklar",
  "hotel.frequentlyAskedQuestions.childPolicies": "Çocuklarla İlgili Koşullar",
  "hotel.frequentlyAskedQuestions.openingHours": "Açılış Saatleri",
  "hotel.frequentlyAskedQuestions.otherSpecificConditions": "Diğer Özel Koşullar",

  // Rating words
  "hotel.reviews.rating.excellent": "Mükemmel",
  "hotel.reviews.rating.veryGood": "Çok İyi",
  "hotel.reviews.rating.good": "İyi",
  "hotel.reviews.rating.average": "Orta",
  "hotel.reviews.rating.poor": "Zayıf",
  "hotel.reviews.rating.terrible": "Çok Kötü",
  "hotel.reviews.global.rating.mediocre": "Vasat",
  "hotel.reviews.global.rating.exceptional": "Olağanüstü",

  // Rated criteria
  "hotel.reviews.checkin": "Otele Giriş",
  "hotel.reviews.roomCleanliness": "Temizlik",
  "hotel.reviews.staff": "Personel",
  "hotel.reviews.hotelFacilities": "Olanaklar",
  "hotel.reviews.valueForMoney": "Fiyat ve Kalite",
  "hotel.reviews.location": "Konum",
  "hotel.reviews.roomQuality": "Oda Kalitesi",
  "hotel.reviews.roomQuietness": "Sessizlik",
  "hotel.reviews.global.rating": "Genel Puan",

  // Reviews
  "hotel.reviews.title": "Misafir Yorumları",
  "hotel.reviews.see.more": "Tüm Yorumları Gör",
  "hotel.reviews.love.it": "Misafirlerimiz ne diyor?",
  "hotel.reviews.name.anonymous": "İsimsiz",
  "hotel.reviews_with_comment.total.count": "Bu otel için {count} yorum",

  // Writing a review
  "hotel.reviews.booked.at": "Rezervasyon tarihi:",
  "hotel.reviews.evaluate.your.stay": "Konaklamanızı Değerlendirin",
  "hotel-reviews.checkin-subtitle": "Otele girişiniz ne kadar kolaydı?",
  "hotel-reviews.staff-subtitle": "Karşılamayı ve hizmeti nasıl buldunuz?",
  "hotel-reviews.roomCleanliness-subtitle": "Odanız ne kadar temizdi?",
  "hotel-reviews.hotelFacilities-subtitle": "Otelin olanaklarını nasıl buldunuz?",
  "hotel-reviews.valueForMoney-subtitle": "Zelmor deneyiminizde fiyat ve kalite dengesini nasıl buldunuz?",
  "hotel-reviews.promoter-survey-title": "Zelmor Deneyiminiz",
  "hotel-reviews.promoter-survey-subtitle": "Zelmor uygulamasını bir arkadaşınıza veya iş arkadaşınıza önerir misiniz?",
  "hotel.reviews.more.details": "Biraz daha anlatın",
  "hotel.reviews.your.comment": "Yorumunuz",
  "hotel.reviews.my.review.preview": "Yorumumun Önizlemesi",
  "hotel.reviews.checkbox.label": "Adımı göster",
  "hotel.reviews.publish.review.button": "Yorumumu Yayınla",
  "hotel-reviews.trustpilot-link": "Trustpilot Üzerinde Yorum Yaz",

  // Offer types
  "hotel.offer-type.all": "Tüm Teklifler",
  "hotel.offer-type.day-room": "Gündüz Odası",
  "hotel.offer-type.day-pass": "Günlük Giriş",
  "hotel.offer-type.offers-count": "{count, plural, =0 {Teklif yok} other {# teklif}}",
  "hotel.offer-type.daypass-assets": "{count, plural, =1 {{first}} =2 {{first} ve {second}} other {{first}, {second} ve daha fazlası}}",
  "hotel.offer-type.highlight-title": "Bu Otelin Keyfini Çıkarmanın 2 Yolu",
  "hotel.offer-type.highlight-subtitle": "Olanakların dahil olduğu bir gündüz odası ayırtın ya da oda almadan yalnızca havuzu, spayı veya locayı kullanın.",

  // No offer on the chosen date
  "hotel.offerList.availabilities.empty": "Üzgünüz, otelde müsait teklif kalmadı",
  "hotel.offers.noOfferAvailable": "Seçtiğiniz tarihte teklif kalmadı",
  "hotel.offers.noOffer.nextOffer": "Bu otel <styled>{date}</styled> tarihinden itibaren müsait, fiyatlar <styled>{price}</styled> ve üzeri",
  "hotel.offers.noOffer.moreHotels": "10.500 iş ortağı otelimiz arasından benzer bir otel bulun",
  "hotel.offers.findHotel": "Başka Otel Bul",

  // Lumivale offers
  "hotel.lumivaleExperience.functionalOffer.title": "Standart Rezervasyon",
  "hotel.card-lumivale.tag": "Her Şey Dahil",
  "hotel.lumivaleExperience.lumivaleProgram": "Lumivale Deneyiminin Programı",
  "hotel.lumivaleExperience.includedInOffer": "Lumivale Deneyimine Dahil",

  // Room offer cards
  "hotel.offerCard.detail.cta": "Ayrıntıları Gör",
  "hotel.offerCard.duration-override-tag": "<b>{duration} konaklama</b> · varış saatini siz seçin",
  "offer.included.guests": "{adults, plural, other {# yetişkin}}{children, plural, =0 {} other {, # çocuk}}",
  "hotel.paymentChoice.title": "Ödeme Seçeneğinizi Belirleyin",

  // Cancellation policies
  "hotel.paymentMethodChoice.PayAtTheHotel": "Otelde Öde",
  "hotel.offerCard.cancellation.flexible": "Esnek İptal",
  "hotel.offerCard.cancellation.nanr": "İadesiz Teklif",

  // Reassurances
  "hotel.offerCard.reassurance.freeCancellation": "Ücretsiz İptal",
  "hotel.offerCard.reassurance.freeCancellationWithoutPrepaid": "Ücretsiz İptal\n(ön ödeme hariç)",
  "rate-plan-card.label-free-cancellation-without-prepayment": "Ücretsiz İptal,\nön ödeme hariç",
  "rate-plan-card.label-pay-at-the-hotel": "Otelde Ödeme",
  "rate-plan-card.label-free-cancellation-before-checkin": "Girişten {duration} saat öncesine kadar ücretsiz iptal",
  "hotelPage.offer.reinsurance.semi_flex": "Girişten {duration} saat öncesine kadar ücretsiz iptal",
  "hotel.offerCard.reassurance.cancellable": "Ücretsiz iptal için son tarih: {date}",
  "hotel.zelmor.reassurance.payOnline": "Online Öde",
  "hotel.offerCard.reassurance.nonRefundable": "İade Edilmez",
  "hotel.offerCard.reassurance.onRequest": "{nbHours, plural, =0 {Otelin onayına bağlı} other {# saat içinde onay}}",
  "rate-plan-card.label-free-cancellation-before-checkin-without-prepayment": "Girişten {duration} saat öncesine kadar ücretsiz iptal,\nön ödeme hariç",
  "rate-plan-card.label-free-cancellation-before-checkin-mobile": "Girişten {duration} saat öncesine kadar iptal edilebilir",
  "hotel.offerCard.reassurances.noPrepayment": "Online ödeme yok",

  // Price lines
  "rate-plan-card.label-pay-at-the-hotel-with-price": "Otelde ödenecek: {price}",
  "rate-plan-card.label-additional-fee-paid-online": "Online ödenecek ücret: {price}",
  "rate-plan-card.label-fee-non-refundable": "İade edilmeyen ücret: {price}",
  "rate-plan-card.label-prepaid": "Ön ödeme: {price}",

  // Offer details
  "hotel.details-reassurances": "Ödeme Bilgileri",
  "hotel.offerDetail.equipment.title": "Odada",
  "hotel.offerDetail.smoking": "Sigara içilebilen oda",
  "hotel.offerDetail.non-smoking": "Sigara içilmeyen oda",
  "hotel.offerDetails.taxesAndFees.title": "Vergiler ve Ücretler",
  "hotel.zelmor.taxesAndFees.subtitle": "Aşağıdaki vergi ve ücretler, seçtiğiniz teklifin fiyatına eklenir:",
  "hotel.offerDetails-title": "Teklif Ayrıntıları",
  "hotel.offerDetails-offers": "{count, plural, one {Teklifi Gör} other {Teklifleri Gör}}",
  "hotel.offerDetails-arrival": "Varış",
  "hotel.offerDetails-departure": "Ayrılış",
  "hotel.offerDetails-from": "Başlangıç",
  "offer.details": "Teklif Ayrıntıları",
  "hotel.paymentChoice.pageName": "Ödeme Seçenekleri",
  "hotel.offers.options.title": "Seçenekler",

  // Day passes
  "hotel-daypass.rate-plan-max-capacity": "{capacity, plural, =0 {/ yetişkin} other {/ En fazla {capacity} yetişkin{childCapacity, plural, =0 {} other { ve {childCapacity} çocuk}}}}",
  "hotel.offerDetails-date": "Tarih",
  "daypass-hotel.rateplan-detail-guest-label": "Misafirler",
  "daypass-hotel.rateplan-detail-special-access-addon-price-label": "{price} ve üzeri",
  "daypass-hotel.rateplan-detail-description-label": "Açıklama",
  "daypass-hotel.rateplan-detail-access-included-label": "Giriş saatleri:",
  "hotel-daypass.rate-plan.stay-inspiration": "Gününüz İçin Fikirler",
  "hotel-dayaccess.rate-plan-max-capacity": "{capacity, plural, =0 {/ yetişkin} other {/ En fazla {capacity} yetişkin{childCapacity, plural, =0 {} other { ve {childCapacity} çocuk}}}}",
  "hotel-dayaccess.rate-plan.stay-inspiration": "Gününüz İçin Fikirler",

  // Offer on the booking pages
  "hotel.offerDetails.open.cta": "Ayrıntıları Gör",
  "hotel.offerDetails.close.cta": "Ayrıntıları Kapat",
  "hotel.offerDetail.offer_include": "Dahil",
  "hotel.offerCard.reassurances.prepayment.fees.label": "Ön ödeme",
  "hotel.paymentMethodChoice.PayOnline": "Kredi Kartıyla Şimdi Öde",
} as const;
