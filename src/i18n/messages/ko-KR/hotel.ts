export const hotelMessages = {
  // Section tabs
  "hotel.menu.presentation": "개요",
  "hotel.menu.offers": "상품",
  "hotel.menu.description": "소개",
  "hotel.menu.faq": "FAQ",
  "hotel.menu.location": "위치",
  "hotel.menu.reviews": "고객 리뷰",

  // Headings, links and tags
  "hotel.description.hotel.title": "호텔 소개",
  "hotel-page.group-chain-label": "호텔 체인",
  "hotel.location.title": "위치",
  "hotel.cta.view_map": "지도 보기",
  "hotel.location.itinerary.title": "오시는 길",
  "hotel-new.hotel.badge": "새로운 호텔",
  "hotel.offers.available.title": "예약 가능한 상품",
  "hotel.amenities.opening_hours.dropdown": "운영 시간",
  "hotel.description.title": "소개",
  "hotel.equipment.title": "편의시설",
  "hotel-page.page-view": "지난 1시간 동안 {count}회 조회되었습니다!",

  // Add-ons
  "hotel.add.ons.a.la.carte": "추가 옵션",
  "hotel.add.ons.a.la.carte.subtitle": "{hotelName}에서 더 특별한 시간을 위해 준비한 옵션입니다",
  "hotel.add.ons.from.price": "{price}부터",

  // Frequently asked questions
  "hotel.frequentlyAskedQuestions.title": "자주 묻는 질문",
  "hotel.frequentlyAskedQuestions.howDoesItWork.title": "젤모어가 처음이신가요?",
  "hotel.frequentlyAskedQuestions.howDoesItWork.details": "낮에 즐기는 호텔의 무한한 매력을 만나 보세요.<br/>\n- 엄선된 호텔 중에서 꿈꾸던 곳을 고르세요...<br/>\n- 몇 번의 터치로 예약하세요<br/>\n- 예약 번호를 가지고 호텔로 가서 마음껏 즐기세요.<br/>",
  "hotel.frequentlyAskedQuestions.checkinInformation": "체크인 안내",
  "hotel.frequentlyAskedQuestions.taxesAndFees": "세금 및 수수료",
  "hotel.frequentlyAskedQuestions.paymentInformation": "결제 안내",
  "hotel.frequentlyAskedQuestions.amenitiesClosing": "운영하지 않는 시설",
  "hotel.frequentlyAskedQuestions.childPolicies": "어린이 동반 안내",
  "hotel.frequentlyAskedQuestions.openingHours": "운영 시간",
  "hotel.frequentlyAskedQuestions.otherSpecificConditions": "기타 이용 조건",

  // Rating words
  "hotel.reviews.rating.excellent": "훌륭해요",
  "hotel.reviews.rating.veryGood": "아주 좋아요",
  "hotel.reviews.rating.good": "좋아요",
  "hotel.reviews.rating.average": "보통이에요",
  "hotel.reviews.rating.poor": "별로예요",
  "hotel.reviews.rating.terrible": "최악이에요",
  "hotel.reviews.global.rating.mediocre": "아쉬워요",
  "hotel.reviews.global.rating.exceptional": "최고예요",

  // Rated criteria
  "hotel.reviews.checkin": "체크인",
  "hotel.reviews.roomCleanliness": "청결도",
  "hotel.reviews.staff": "직원",
  "hotel.reviews.hotelFacilities": "시설",
  "hotel.reviews.valueForMoney": "가성비",
  "hotel.reviews.location": "위치",
  "hotel.reviews.roomQuality": "객실 품질",
  "hotel.reviews.roomQuietness": "조용함",
  "hotel.reviews.global.rating": "종합 평점",

  // Reviews
  "hotel.reviews.title": "고객 리뷰",
  "hotel.reviews.see.more": "리뷰 모두 보기",
  "hotel.reviews.love.it": "고객들의 생생한 리뷰",
  "hotel.reviews.name.anonymous": "익명",
  "hotel.reviews_with_comment.total.count": "이 호텔의 리뷰 {count}개",

  // Writing a review
  "hotel.reviews.booked.at": "예약일:",
  "hotel.reviews.evaluate.your.stay": "이용 경험 평가",
  "hotel-reviews.checkin-subtitle": "호텔 도착과 체크인은 순조로웠나요?",
  "hotel-reviews.staff-subtitle": "직원의 응대와 서비스는 어떠셨나요?",
  "hotel-reviews.roomCleanliness-subtitle": "객실은 깨끗했나요?",
  "hotel-reviews.hotelFacilities-subtitle": "호텔 시설은 어떠셨나요?",
  "hotel-reviews.valueForMoney-subtitle": "Zelmor에서의 경험은 가격만큼 만족스러우셨나요?",
  "hotel-reviews.promoter-survey-title": "Zelmor 이용 경험",
  "hotel-reviews.promoter-survey-subtitle": "친구나 동료에게 Zelmor 앱을 추천하시겠습니까?",
  "hotel.reviews.more.details": "더 자세히 들려주세요",
  "hotel.reviews.your.comment": "리뷰 내용",
  "hotel.reviews.my.review.preview": "내 리뷰 미리보기",
  "hotel.reviews.checkbox.label": "이름 표시",
  "hotel.reviews.publish.review.button": "리뷰 등록",
  "hotel-reviews.trustpilot-link": "Trustpilot에 리뷰 쓰기",

  // Offer types
  "hotel.offer-type.all": "전체 상품",
  "hotel.offer-type.day-room": "데이 룸",
  "hotel.offer-type.day-pass": "데이 패스",
  "hotel.offer-type.offers-count": "{count, plural, =0 {상품 없음} other {상품 #개}}",
  "hotel.offer-type.daypass-assets": "{count, plural, =1 {{first}} =2 {{first}, {second}} other {{first}, {second} 외}}",
  "hotel.offer-type.highlight-title": "이 호텔을 즐기는 2가지 방법",
  "hotel.offer-type.highlight-subtitle": "시설 이용이 포함된 데이 룸을 예약하거나, 객실 없이 수영장, 스파, 카바나만 이용해 보세요",

  // No offer on the chosen date
  "hotel.offerList.availabilities.empty": "죄송합니다. 이 호텔에 남은 상품이 없습니다",
  "hotel.offers.noOfferAvailable": "선택하신 날짜에 남은 상품이 없습니다",
  "hotel.offers.noOffer.nextOffer": "이 호텔은 <styled>{date}</styled>부터 예약하실 수 있으며 가격은 <styled>{price}</styled>부터입니다",
  "hotel.offers.noOffer.moreHotels": "10,500개의 제휴 호텔 중에서 비슷한 호텔을 찾아보세요",
  "hotel.offers.findHotel": "다른 호텔 찾기",

  // Lumivale offers
  "hotel.lumivaleExperience.functionalOffer.title": "일반 예약",
  "hotel.card-lumivale.tag": "올인클루시브",
  "hotel.lumivaleExperience.lumivaleProgram": "Lumivale 프로그램",
  "hotel.lumivaleExperience.includedInOffer": "Lumivale 상품에 포함",

  // Room offer cards
  "hotel.offerCard.detail.cta": "상세 보기",
  "hotel.offerCard.duration-override-tag": "<b>{duration} 이용</b> · 도착 시간은 직접 선택",
  "offer.included.guests": "{adults, plural, other {성인 #명}}{children, plural, =0 {} other {, 어린이 #명}}",
  "hotel.paymentChoice.title": "결제 방식 선택",

  // Cancellation policies
  "hotel.paymentMethodChoice.PayAtTheHotel": "나중에 호텔에서 결제",
  "hotel.offerCard.cancellation.flexible": "기한 내 취소 가능",
  "hotel.offerCard.cancellation.nanr": "환불 불가 상품",

  // Reassurances
  "hotel.offerCard.reassurance.freeCancellation": "무료 취소",
  "hotel.offerCard.reassurance.freeCancellationWithoutPrepaid": "무료 취소\n(선불 결제 금액 제외)",
  "rate-plan-card.label-free-cancellation-without-prepayment": "무료 취소,\n선불 결제 금액 제외",
  "rate-plan-card.label-pay-at-the-hotel": "호텔에서 결제",
  "rate-plan-card.label-free-cancellation-before-checkin": "체크인 {duration}시간 전까지 무료 취소",
  "hotelPage.offer.reinsurance.semi_flex": "체크인 {duration}시간 전까지 무료 취소",
  "hotel.offerCard.reassurance.cancellable": "{date}까지 무료 취소",
  "hotel.zelmor.reassurance.payOnline": "온라인 결제",
  "hotel.offerCard.reassurance.nonRefundable": "환불 불가",
  "hotel.offerCard.reassurance.onRequest": "{nbHours, plural, =0 {호텔 확인 후 확정} other {#시간 이내 확정}}",
  "rate-plan-card.label-free-cancellation-before-checkin-without-prepayment": "체크인 {duration}시간 전까지 무료 취소,\n선불 결제 금액 제외",
  "rate-plan-card.label-free-cancellation-before-checkin-mobile": "체크인 {duration}시간 전까지 취소 가능",
  "hotel.offerCard.reassurances.noPrepayment": "온라인 결제 없이 호텔에서 결제",

  // Price lines
  "rate-plan-card.label-pay-at-the-hotel-with-price": "호텔에서 결제: {price}",
  "rate-plan-card.label-additional-fee-paid-online": "선불 수수료: {price}",
  "rate-plan-card.label-fee-non-refundable": "환불되지 않는 수수료: {price}",
  "rate-plan-card.label-prepaid": "선불: {price}",

  // Offer details
  "hotel.details-reassurances": "결제 안내",
  "hotel.offerDetail.equipment.title": "객실 시설",
  "hotel.offerDetail.smoking": "흡연 객실",
  "hotel.offerDetail.non-smoking": "금연 객실",
  "hotel.offerDetails.taxesAndFees.title": "세금 및 수수료",
  "hotel.zelmor.taxesAndFees.subtitle": "예약하신 상품에 아래의 세금과 수수료가 추가됩니다:",
  "hotel.offerDetails-title": "상품 상세 정보",
  "hotel.offerDetails-offers": "{count, plural, other {상품 보기}}",
  "hotel.offerDetails-arrival": "도착",
  "hotel.offerDetails-departure": "출발",
  "hotel.offerDetails-from": "시작",
  "offer.details": "상품 상세 정보",
  "hotel.paymentChoice.pageName": "결제 방식",
  "hotel.offers.options.title": "옵션",

  // Day passes
  "hotel-daypass.rate-plan-max-capacity": "{capacity, plural, =0 {/ 성인} other {/ 최대 성인 {capacity}명{childCapacity, plural, =0 {} other {, 어린이 {childCapacity}명}}}}",
  "hotel.offerDetails-date": "날짜",
  "daypass-hotel.rateplan-detail-guest-label": "인원",
  "daypass-hotel.rateplan-detail-special-access-addon-price-label": "{price}부터",
  "daypass-hotel.rateplan-detail-description-label": "소개",
  "daypass-hotel.rateplan-detail-access-included-label": "이용 가능 시간:",
  "hotel-daypass.rate-plan.stay-inspiration": "하루를 즐기는 아이디어",
  "hotel-dayaccess.rate-plan-max-capacity": "{capacity, plural, =0 {/ 성인} other {/ 최대 성인 {capacity}명{childCapacity, plural, =0 {} other {, 어린이 {childCapacity}명}}}}",
  "hotel-dayaccess.rate-plan.stay-inspiration": "하루를 즐기는 아이디어",

  // Offer on the booking pages
  "hotel.offerDetails.open.cta": "상세 보기",
  "hotel.offerDetails.close.cta": "상세 닫기",
  "hotel.offerDetail.offer_include": "포함",
  "hotel.offerCard.reassurances.prepayment.fees.label": "선불 결제",
  "hotel.paymentMethodChoice.PayOnline": "신용카드로 지금 결제",
} as const;
