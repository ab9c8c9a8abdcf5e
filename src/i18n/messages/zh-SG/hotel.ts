export const hotelMessages = {
  // Section tabs
  "hotel.menu.presentation": "概览",
  "hotel.menu.offers": "优惠",
  "hotel.menu.description": "介绍",
  "hotel.menu.faq": "常见问题",
  "hotel.menu.location": "位置",
  "hotel.menu.reviews": "住客评论",

  // Headings, links and tags
  "hotel.description.hotel.title": "酒店介绍",
  "hotel-page.group-chain-label": "酒店集团",
  "hotel.location.title": "位置",
  "hotel.cta.view_map": "查看地图",
  "hotel.location.itinerary.title": "交通信息",
  "hotel-new.hotel.badge": "新酒店",
  "hotel.offers.available.title": "可预订的优惠",
  "hotel.amenities.opening_hours.dropdown": "开放时间",
  "hotel.description.title": "介绍",
  "hotel.equipment.title": "设施",
  "hotel-page.page-view": "过去一小时有 {count} 次浏览！",

  // Add-ons
  "hotel.add.ons.a.la.carte": "自选项目",
  "hotel.add.ons.a.la.carte.subtitle": "{hotelName} 提供以下选项，让您的体验更完美",
  "hotel.add.ons.from.price": "{price} 起",

  // Frequently asked questions
  "hotel.frequentlyAskedQuestions.title": "常见问题",
  "hotel.frequentlyAskedQuestions.howDoesItWork.title": "如何使用？",
  "hotel.frequentlyAskedQuestions.howDoesItWork.details": "在日间尽情体验各式酒店。<br/>\n- 从我们的精选中挑选心仪的酒店...<br/>\n- 点几下即可完成预订<br/>\n- 带上预订编号前往酒店，尽情享受。<br/>",
  "hotel.frequentlyAskedQuestions.checkinInformation": "入住须知",
  "hotel.frequentlyAskedQuestions.taxesAndFees": "税费",
  "hotel.frequentlyAskedQuestions.paymentInformation": "付款信息",
  "hotel.frequentlyAskedQuestions.amenitiesClosing": "暂停开放的设施",
  "hotel.frequentlyAskedQuestions.childPolicies": "儿童政策",
  "hotel.frequentlyAskedQuestions.openingHours": "开放时间",
  "hotel.frequentlyAskedQuestions.otherSpecificConditions": "其他特定条件",

  // Rating words
  "hotel.reviews.rating.excellent": "非常好",
  "hotel.reviews.rating.veryGood": "很好",
  "hotel.reviews.rating.good": "好",
  "hotel.reviews.rating.average": "一般",
  "hotel.reviews.rating.poor": "较差",
  "hotel.reviews.rating.terrible": "很差",
  "hotel.reviews.global.rating.mediocre": "普通",
  "hotel.reviews.global.rating.exceptional": "卓越",

  // Rated criteria
  "hotel.reviews.checkin": "入住",
  "hotel.reviews.roomCleanliness": "清洁",
  "hotel.reviews.staff": "员工",
  "hotel.reviews.hotelFacilities": "设施",
  "hotel.reviews.valueForMoney": "性价比",
  "hotel.reviews.location": "位置",
  "hotel.reviews.roomQuality": "客房品质",
  "hotel.reviews.roomQuietness": "安静程度",
  "hotel.reviews.global.rating": "总体评分",

  // Reviews
  "hotel.reviews.title": "住客评论",
  "hotel.reviews.see.more": "查看所有评论",
  "hotel.reviews.love.it": "住客怎么说",
  "hotel.reviews.name.anonymous": "匿名",
  "hotel.reviews_with_comment.total.count": "这家酒店有 {count} 条评论",

  // Writing a review
  "hotel.reviews.booked.at": "预订日期",
  "hotel.reviews.evaluate.your.stay": "为您的住宿评分",
  "hotel-reviews.checkin-subtitle": "到达酒店时，入住手续顺利吗？",
  "hotel-reviews.staff-subtitle": "您如何评价酒店的接待和服务？",
  "hotel-reviews.roomCleanliness-subtitle": "您的客房干净吗？",
  "hotel-reviews.hotelFacilities-subtitle": "您如何评价酒店的设施？",
  "hotel-reviews.valueForMoney-subtitle": "您觉得这次 Zelmor 体验的性价比如何？",
  "hotel-reviews.promoter-survey-title": "您的 Zelmor 体验",
  "hotel-reviews.promoter-survey-subtitle": "您会向朋友或同事推荐 Zelmor 吗？",
  "hotel.reviews.more.details": "告诉我们更多",
  "hotel.reviews.your.comment": "您的意见",
  "hotel.reviews.my.review.preview": "预览我的评论",
  "hotel.reviews.checkbox.label": "显示我的名字",
  "hotel.reviews.publish.review.button": "发布我的评论",
  "hotel-reviews.trustpilot-link": "在 Trustpilot 上写评论",

  // Offer types
  "hotel.offer-type.all": "所有优惠",
  "hotel.offer-type.day-room": "日间客房",
  "hotel.offer-type.day-pass": "设施日票",
  "hotel.offer-type.offers-count": "{count, plural, =0 {暂无优惠} other {# 个优惠}}",
  "hotel.offer-type.daypass-assets": "{count, plural, =1 {{first}} =2 {{first}和{second}} other {{first}、{second}等}}",
  "hotel.offer-type.highlight-title": "享受这家酒店的 2 种方式",
  "hotel.offer-type.highlight-subtitle": "预订包含设施的日间客房，或只享用泳池、水疗或池畔凉亭，不含客房。",

  // No offer on the chosen date
  "hotel.offerList.availabilities.empty": "抱歉，这家酒店已没有可预订的优惠",
  "hotel.offers.noOfferAvailable": "所选日期已没有可预订的优惠",
  "hotel.offers.noOffer.nextOffer": "这家酒店最早可在 <styled>{date}</styled>入住，<styled>{price}</styled> 起",
  "hotel.offers.noOffer.moreHotels": "从我们的 10500 家合作酒店中找一家类似的",
  "hotel.offers.findHotel": "寻找其他酒店",

  // Lumivale offers
  "hotel.lumivaleExperience.functionalOffer.title": "普通预订",
  "hotel.card-lumivale.tag": "一价全包优惠",
  "hotel.lumivaleExperience.lumivaleProgram": "晴谷体验行程",
  "hotel.lumivaleExperience.includedInOffer": "晴谷体验包含",

  // Room offer cards
  "hotel.offerCard.detail.cta": "查看详情",
  "hotel.offerCard.duration-override-tag": "<b>入住 {duration}</b> · 抵达时间由您选择",
  "offer.included.guests": "{adults, plural, other {# 位成人}}{children, plural, =0 {} other {、# 位儿童}}",
  "hotel.paymentChoice.title": "选择付款方式",

  // Cancellation policies
  "hotel.paymentMethodChoice.PayAtTheHotel": "稍后在酒店付款",
  "hotel.offerCard.cancellation.flexible": "灵活取消",
  "hotel.offerCard.cancellation.nanr": "不可退款优惠",

  // Reassurances
  "hotel.offerCard.reassurance.freeCancellation": "免费取消",
  "hotel.offerCard.reassurance.freeCancellationWithoutPrepaid": "免费取消（不含预付款）",
  "rate-plan-card.label-free-cancellation-without-prepayment": "免费取消，\n不含预付款",
  "rate-plan-card.label-pay-at-the-hotel": "在酒店付款",
  "rate-plan-card.label-free-cancellation-before-checkin": "入住前至少 {duration} 小时可免费取消",
  "hotelPage.offer.reinsurance.semi_flex": "入住前至少 {duration} 小时可免费取消",
  "hotel.offerCard.reassurance.cancellable": "{date}前可免费取消",
  "hotel.zelmor.reassurance.payOnline": "在线付款",
  "hotel.offerCard.reassurance.nonRefundable": "不可退款",
  "hotel.offerCard.reassurance.onRequest": "{nbHours, plural, =0 {须待酒店确认} other {# 小时内确认}}",
  "rate-plan-card.label-free-cancellation-before-checkin-without-prepayment": "入住前至少 {duration} 小时可免费取消，\n不含预付款",
  "rate-plan-card.label-free-cancellation-before-checkin-mobile": "入住前至少 {duration} 小时可取消",
  "hotel.offerCard.reassurances.noPrepayment": "无需在线付款",

  // Price lines
  "rate-plan-card.label-pay-at-the-hotel-with-price": "在酒店付款：{price}",
  "rate-plan-card.label-additional-fee-paid-online": "预付费用：{price}",
  "rate-plan-card.label-fee-non-refundable": "不可退还费用：{price}",
  "rate-plan-card.label-prepaid": "预付：{price}",

  // Offer details
  "hotel.details-reassurances": "付款信息",
  "hotel.offerDetail.equipment.title": "优惠包含的设施",
  "hotel.offerDetail.smoking": "吸烟客房",
  "hotel.offerDetail.non-smoking": "非吸烟客房",
  "hotel.offerDetails.taxesAndFees.title": "税费",
  "hotel.zelmor.taxesAndFees.subtitle": "请注意，优惠价格需另加以下税费：",
  "hotel.offerDetails-title": "优惠详情",
  "hotel.offerDetails-offers": "{count, plural, other {查看优惠}}",
  "hotel.offerDetails-arrival": "抵达",
  "hotel.offerDetails-departure": "离开",
  "hotel.offerDetails-from": "由",
  "offer.details": "优惠详情",
  "hotel.paymentChoice.pageName": "付款方式",
  "hotel.offers.options.title": "选项",

  // Day passes
  "hotel-daypass.rate-plan-max-capacity": "{capacity, plural, =0 {/ 成人} other {/ 最多 {capacity} 位成人{childCapacity, plural, =0 {} other {和 {childCapacity} 位儿童}}}}",
  "hotel.offerDetails-date": "日期",
  "daypass-hotel.rateplan-detail-guest-label": "人数",
  "daypass-hotel.rateplan-detail-special-access-addon-price-label": "{price} 起",
  "daypass-hotel.rateplan-detail-description-label": "介绍",
  "daypass-hotel.rateplan-detail-access-included-label": "使用时间：",
  "hotel-daypass.rate-plan.stay-inspiration": "为您的一天带来灵感",
  "hotel-dayaccess.rate-plan-max-capacity": "{capacity, plural, =0 {/ 成人} other {/ 最多 {capacity} 位成人{childCapacity, plural, =0 {} other {和 {childCapacity} 位儿童}}}}",
  "hotel-dayaccess.rate-plan.stay-inspiration": "为您的一天带来灵感",

  // Offer on the booking pages
  "hotel.offerDetails.open.cta": "查看详情",
  "hotel.offerDetails.close.cta": "收起详情",
  "hotel.offerDetail.offer_include": "已包含",
  "hotel.offerCard.reassurances.prepayment.fees.label": "预付款",
  "hotel.paymentMethodChoice.PayOnline": "立即用信用卡付款",
} as const;
