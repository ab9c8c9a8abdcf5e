export const hotelMessages = {
  // Section tabs
  "hotel.menu.presentation": "概覽",
  "hotel.menu.offers": "優惠",
  "hotel.menu.description": "介紹",
  "hotel.menu.faq": "常見問題",
  "hotel.menu.location": "位置",
  "hotel.menu.reviews": "住客評論",

  // Headings, links and tags
  "hotel.description.hotel.title": "酒店介紹",
  "hotel-page.group-chain-label": "酒店集團",
  "hotel.location.title": "位置",
  "hotel.cta.view_map": "查看地圖",
  "hotel.location.itinerary.title": "交通資訊",
  "hotel-new.hotel.badge": "新酒店",
  "hotel.offers.available.title": "可預訂的優惠",
  "hotel.amenities.opening_hours.dropdown": "開放時間",
  "hotel.description.title": "介紹",
  "hotel.equipment.title": "設施",
  "hotel-page.page-view": "過去一小時有 {count} 次瀏覽！",

  // Add-ons
  "hotel.add.ons.a.la.carte": "自選項目",
  "hotel.add.ons.a.la.carte.subtitle": "{hotelName} 提供以下選項，讓您的體驗更完美",
  "hotel.add.ons.from.price": "{price} 起",

  // Frequently asked questions
  "hotel.frequentlyAskedQuestions.title": "常見問題",
  "hotel.frequentlyAskedQuestions.howDoesItWork.title": "如何運作？",
  "hotel.frequentlyAskedQuestions.howDoesItWork.details": "在日間盡情體驗各式酒店。<br/>\n- 從我們的精選中挑選心儀的酒店...<br/>\n- 點幾下即可完成預訂<br/>\n- 帶同預訂編號前往酒店，盡情享受。<br/>",
  "hotel.frequentlyAskedQuestions.checkinInformation": "入住須知",
  "hotel.frequentlyAskedQuestions.taxesAndFees": "稅項及費用",
  "hotel.frequentlyAskedQuestions.paymentInformation": "付款資訊",
  "hotel.frequentlyAskedQuestions.amenitiesClosing": "暫停開放的設施",
  "hotel.frequentlyAskedQuestions.childPolicies": "兒童政策",
  "hotel.frequentlyAskedQuestions.openingHours": "開放時間",
  "hotel.frequentlyAskedQuestions.otherSpecificConditions": "其他特定條件",

  // Rating words
  "hotel.reviews.rating.excellent": "非常好",
  "hotel.reviews.rating.veryGood": "很好",
  "hotel.reviews.rating.good": "好",
  "hotel.reviews.rating.average": "一般",
  "hotel.reviews.rating.poor": "欠佳",
  "hotel.reviews.rating.terrible": "很差",
  "hotel.reviews.global.rating.mediocre": "普通",
  "hotel.reviews.global.rating.exceptional": "卓越",

  // Rated criteria
  "hotel.reviews.checkin": "入住",
  "hotel.reviews.roomCleanliness": "清潔",
  "hotel.reviews.staff": "職員",
  "hotel.reviews.hotelFacilities": "設施",
  "hotel.reviews.valueForMoney": "性價比",
  "hotel.reviews.location": "位置",
  "hotel.reviews.roomQuality": "客房質素",
  "hotel.reviews.roomQuietness": "寧靜程度",
  "hotel.reviews.global.rating": "整體評分",

  // Reviews
  "hotel.reviews.title": "住客評論",
  "hotel.reviews.see.more": "查看所有評論",
  "hotel.reviews.love.it": "住客怎麼說",
  "hotel.reviews.name.anonymous": "匿名",
  "hotel.reviews_with_comment.total.count": "這間酒店有 {count} 則評論",

  // Writing a review
  "hotel.reviews.booked.at": "預訂日期",
  "hotel.reviews.evaluate.your.stay": "為您的住宿評分",
  "hotel-reviews.checkin-subtitle": "到達酒店時，入住過程順暢嗎？",
  "hotel-reviews.staff-subtitle": "您對接待及服務有何評價？",
  "hotel-reviews.roomCleanliness-subtitle": "您的客房清潔嗎？",
  "hotel-reviews.hotelFacilities-subtitle": "您對酒店設施有何評價？",
  "hotel-reviews.valueForMoney-subtitle": "您認為這次 Zelmor 體驗的性價比如何？",
  "hotel-reviews.promoter-survey-title": "您的 Zelmor 體驗",
  "hotel-reviews.promoter-survey-subtitle": "您會向朋友或同事推薦 Zelmor 嗎？",
  "hotel.reviews.more.details": "告訴我們更多",
  "hotel.reviews.your.comment": "您的意見",
  "hotel.reviews.my.review.preview": "預覽我的評論",
  "hotel.reviews.checkbox.label": "顯示我的名字",
  "hotel.reviews.publish.review.button": "發佈我的評論",
  "hotel-reviews.trustpilot-link": "在 Trustpilot 撰寫評論",

  // Offer types
  "hotel.offer-type.all": "所有優惠",
  "hotel.offer-type.day-room": "日間客房",
  "hotel.offer-type.day-pass": "設施日票",
  "hotel.offer-type.offers-count": "{count, plural, =0 {暫無優惠} other {# 個優惠}}",
  "hotel.offer-type.daypass-assets": "{count, plural, =1 {{first}} =2 {{first}及{second}} other {{first}、{second}等}}",
  "hotel.offer-type.highlight-title": "享受這間酒店的 2 種方式",
  "hotel.offer-type.highlight-subtitle": "預訂包括設施的日間客房，或只享用泳池、水療或池畔涼亭，不含客房。",

  // No offer on the chosen date
  "hotel.offerList.availabilities.empty": "抱歉，這間酒店已沒有可預訂的優惠",
  "hotel.offers.noOfferAvailable": "所選日期已沒有可預訂的優惠",
  "hotel.offers.noOffer.nextOffer": "這間酒店最早可於 <styled>{date}</styled>入住，<styled>{price}</styled> 起",
  "hotel.offers.noOffer.moreHotels": "從我們的 10500 間合作酒店中，尋找類似的酒店",
  "hotel.offers.findHotel": "尋找其他酒店",

  // Lumivale offers
  "hotel.lumivaleExperience.functionalOffer.title": "一般預訂",
  "hotel.card-lumivale.tag": "一價全包優惠",
  "hotel.lumivaleExperience.lumivaleProgram": "晴谷體驗行程",
  "hotel.lumivaleExperience.includedInOffer": "晴谷體驗已包括",

  // Room offer cards
  "hotel.offerCard.detail.cta": "查看詳情",
  "hotel.offerCard.duration-override-tag": "<b>入住 {duration}</b> · 抵達時間由您選擇",
  "offer.included.guests": "{adults, plural, other {# 位成人}}{children, plural, =0 {} other {、# 位小童}}",
  "hotel.paymentChoice.title": "選擇付款方式",

  // Cancellation policies
  "hotel.paymentMethodChoice.PayAtTheHotel": "稍後在酒店付款",
  "hotel.offerCard.cancellation.flexible": "彈性取消",
  "hotel.offerCard.cancellation.nanr": "不可退款優惠",

  // Reassurances
  "hotel.offerCard.reassurance.freeCancellation": "免費取消",
  "hotel.offerCard.reassurance.freeCancellationWithoutPrepaid": "免費取消（不包括預付款）",
  "rate-plan-card.label-free-cancellation-without-prepayment": "免費取消，\n不包括預付款",
  "rate-plan-card.label-pay-at-the-hotel": "在酒店付款",
  "rate-plan-card.label-free-cancellation-before-checkin": "入住前至少 {duration} 小時可免費取消",
  "hotelPage.offer.reinsurance.semi_flex": "入住前至少 {duration} 小時可免費取消",
  "hotel.offerCard.reassurance.cancellable": "{date}前可免費取消",
  "hotel.zelmor.reassurance.payOnline": "網上付款",
  "hotel.offerCard.reassurance.nonRefundable": "不設退款",
  "hotel.offerCard.reassurance.onRequest": "{nbHours, plural, =0 {須待酒店確認} other {# 小時內確認}}",
  "rate-plan-card.label-free-cancellation-before-checkin-without-prepayment": "入住前至少 {duration} 小時可免費取消，\n不包括預付款",
  "rate-plan-card.label-free-cancellation-before-checkin-mobile": "入住前至少 {duration} 小時可取消",
  "hotel.offerCard.reassurances.noPrepayment": "無需網上付款",

  // Price lines
  "rate-plan-card.label-pay-at-the-hotel-with-price": "在酒店付款：{price}",
  "rate-plan-card.label-additional-fee-paid-online": "預付費用：{price}",
  "rate-plan-card.label-fee-non-refundable": "不可退還費用：{price}",
  "rate-plan-card.label-prepaid": "預付：{price}",

  // Offer details
  "hotel.details-reassurances": "付款資訊",
  "hotel.offerDetail.equipment.title": "客房設施",
  "hotel.offerDetail.smoking": "吸煙客房",
  "hotel.offerDetail.non-smoking": "非吸煙客房",
  "hotel.offerDetails.taxesAndFees.title": "稅項及費用",
  "hotel.zelmor.taxesAndFees.subtitle": "請注意，優惠價格須另加以下稅項及費用：",
  "hotel.offerDetails-title": "優惠詳情",
  "hotel.offerDetails-offers": "{count, plural, other {查看優惠}}",
  "hotel.offerDetails-arrival": "抵達",
  "hotel.offerDetails-departure": "離開",
  "hotel.offerDetails-from": "由",
  "offer.details": "優惠詳情",
  "hotel.paymentChoice.pageName": "付款方式",
  "hotel.offers.options.title": "選項",

  // Day passes
  "hotel-daypass.rate-plan-max-capacity": "{capacity, plural, =0 {/ 成人} other {/ 最多 {capacity} 位成人{childCapacity, plural, =0 {} other {及 {childCapacity} 位小童}}}}",
  "hotel.offerDetails-date": "日期",
  "daypass-hotel.rateplan-detail-guest-label": "人數",
  "daypass-hotel.rateplan-detail-special-access-addon-price-label": "{price} 起",
  "daypass-hotel.rateplan-detail-description-label": "介紹",
  "daypass-hotel.rateplan-detail-access-included-label": "使用時間：",
  "hotel-daypass.rate-plan.stay-inspiration": "為您的一天添靈感",
  "hotel-dayaccess.rate-plan-max-capacity": "{capacity, plural, =0 {/ 成人} other {/ 最多 {capacity} 位成人{childCapacity, plural, =0 {} other {及 {childCapacity} 位小童}}}}",
  "hotel-dayaccess.rate-plan.stay-inspiration": "為您的一天添靈感",

  // Offer on the booking pages
  "hotel.offerDetails.open.cta": "查看詳情",
  "hotel.offerDetails.close.cta": "收起詳情",
  "hotel.offerDetail.offer_include": "已包括",
  "hotel.offerCard.reassurances.prepayment.fees.label": "預付款",
  "hotel.paymentMethodChoice.PayOnline": "立即以信用卡付款",
} as const;
