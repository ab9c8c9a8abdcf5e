export const hotelMessages = {
  // Section tabs
  "hotel.menu.presentation": "Overview",
  "hotel.menu.offers": "Offers",
  "hotel.menu.description": "Description",
  "hotel.menu.faq": "FAQ",
  "hotel.menu.location": "Location",
  "hotel.menu.reviews": "Customer Reviews",

  // Headings, links and tags
  "hotel.description.hotel.title": "About the hotel",
  "hotel-page.group-chain-label": "Hotel chain",
  "hotel.location.title": "Location",
  "hotel.cta.view_map": "View map",
  "hotel.location.itinerary.title": "How to get there",
  "hotel-new.hotel.badge": "New hotel",
  "hotel.offers.available.title": "Available offers",
  "hotel.amenities.opening_hours.dropdown": "Opening hours",
  "hotel.description.title": "Description",
  "hotel.equipment.title": "Amenities",
  "hotel-page.page-view": "{count} views in the past hour!",

  // Add-ons
  "hotel.add.ons.a.la.carte": "Extras à la carte",
  "hotel.add.ons.a.la.carte.subtitle": "{hotelName} offers these options to enhance your experience",
  "hotel.add.ons.from.price": "From {price} ",

  // Frequently asked questions
  "hotel.frequentlyAskedQuestions.title": "Frequently asked questions",
  "hotel.frequentlyAskedQuestions.howDoesItWork.title": "How does it work ?",
  "hotel.frequentlyAskedQuestions.howDoesItWork.details": "Explore the endless hotel experiences during the day.<br/>\n- Choose a dream hotel from our selection...<br/>\n- Book your experience in just a few clicks<br/>\n- Go to the hotel with your booking number to enjoy.<br/>",
  "hotel.frequentlyAskedQuestions.checkinInformation": "Check-in information",
  "hotel.frequentlyAskedQuestions.taxesAndFees": "Taxes and fees",
  "hotel.frequentlyAskedQuestions.paymentInformation": "Payment information",
  "hotel.frequentlyAskedQuestions.amenitiesClosing": "Closed amenities",
  "hotel.frequentlyAskedQuestions.childPolicies": "Child policies information",
  "hotel.frequentlyAskedQuestions.openingHours": "Opening hours",
  "hotel.frequentlyAskedQuestions.otherSpecificConditions": "Other specific conditions",

  // Rating words
  "hotel.reviews.rating.excellent": "Excellent",
  "hotel.reviews.rating.veryGood": "Very good",
  "hotel.reviews.rating.good": "Good",
  "hotel.reviews.rating.average": "Average",
  "hotel.reviews.rating.poor": "Poor",
  "hotel.reviews.rating.terrible": "Terrible",
  "hotel.reviews.global.rating.mediocre": "Mediocre",
  "hotel.reviews.global.rating.exceptional": "Exceptional",

  // Rated criteria
  "hotel.reviews.checkin": "Check-in",
  "hotel.reviews.roomCleanliness": "Cleanliness",
  "hotel.reviews.staff": "Staff",
  "hotel.reviews.hotelFacilities": "Facilities",
  "hotel.reviews.valueForMoney": "Value for money",
  "hotel.reviews.location": "Location",
  "hotel.reviews.roomQuality": "Room quality",
  "hotel.reviews.roomQuietness": "Quietness",
  "hotel.reviews.global.rating": "Overall rating",

  // Reviews
  "hotel.reviews.title": "Customer reviews",
  "hotel.reviews.see.more": "See all reviews",
  "hotel.reviews.love.it": "What our customers say",
  "hotel.reviews.name.anonymous": "Anonymous",
  "hotel.reviews_with_comment.total.count": "{count, plural, one {# review} other {# reviews}} of this hotel",

  // Writing a review
  "hotel.reviews.booked.at": "Booked on",
  "hotel.reviews.evaluate.your.stay": "Rate your stay",
  "hotel-reviews.checkin-subtitle": "How smooth was your arrival at the hotel?",
  "hotel-reviews.staff-subtitle": "How would you rate the welcome and the service?",
  "hotel-reviews.roomCleanliness-subtitle": "How clean was your room?",
  "hotel-reviews.hotelFacilities-subtitle": "How would you rate the hotel’s facilities?",
  "hotel-reviews.valueForMoney-subtitle": "How would you rate the perceived value for money of your Zelmor experience?",
  "hotel-reviews.promoter-survey-title": "Your experience with Zelmor",
  "hotel-reviews.promoter-survey-subtitle": "Would you recommend Zelmor to a friend or colleague?",
  "hotel.reviews.more.details": "Tell us more",
  "hotel.reviews.your.comment": "Your comment",
  "hotel.reviews.my.review.preview": "Preview of my review",
  "hotel.reviews.checkbox.label": "Show my first name",
  "hotel.reviews.publish.review.button": "Publish my review",
  "hotel-reviews.trustpilot-link": "Write a review on Trustpilot",

  // Offer types
  "hotel.offer-type.all": "All offers",
  "hotel.offer-type.day-room": "Day Room",
  "hotel.offer-type.day-pass": "Day Pass",
  "hotel.offer-type.offers-count": "{count, plural, =0 {No offers} one {# offer} other {# offers}}",
  "hotel.offer-type.daypass-assets": "{count, plural, =1 {{first}} =2 {{first} & {second}} other {{first}, {second} & more}}",
  "hotel.offer-type.highlight-title": "2 ways to enjoy this hotel",
  "hotel.offer-type.highlight-subtitle": "Book a day room with amenities included, or just the pool, spa or cabana — no room.",

  // No offer on the chosen date
  "hotel.offerList.availabilities.empty": "Sorry, the hotel has no more available offers",
  "hotel.offers.noOfferAvailable": "No more offers available for the selected date",
  "hotel.offers.noOffer.nextOffer": "Book this hotel from <styled>{date}</styled> from <styled>{price}</styled>",
  "hotel.offers.noOffer.moreHotels": "Find a similar hotel among our 10,500 partner hotels",
  "hotel.offers.findHotel": "Find another hotel",

  // Lumivale offers
  "hotel.lumivaleExperience.functionalOffer.title": "Standard booking",
  "hotel.card-lumivale.tag": "All-inclusive offer",
  "hotel.lumivaleExperience.lumivaleProgram": "On the agenda for the Lumivale experience",
  "hotel.lumivaleExperience.includedInOffer": "Included in the Lumivale experience",

  // Room offer cards
  "hotel.offerCard.detail.cta": "See details",
  "hotel.offerCard.duration-override-tag": "<b>{duration} stay</b> · you choose your arrival time",
  "offer.included.guests": "{adults, plural, one {# adult} other {# adults}}{children, plural, =0 {} one {, # child} other {, # children}}",
  "hotel.paymentChoice.title": "Choose your payment option",

  // Cancellation policies
  "hotel.paymentMethodChoice.PayAtTheHotel": "Pay later at the hotel",
  "hotel.offerCard.cancellation.flexible": "Flexible cancellation",
  "hotel.offerCard.cancellation.nanr": "Non-refundable offer",

  // Reassurances
  "hotel.offerCard.reassurance.freeCancellation": "Free cancellation",
  "hotel.offerCard.reassurance.freeCancellationWithoutPrepaid": "Free cancellation\n(excluding pre-payment)",
  "rate-plan-card.label-free-cancellation-without-prepayment": "Free cancellation,\nexcluding pre-payment",
  "rate-plan-card.label-pay-at-the-hotel": "Payment at the hotel",
  "rate-plan-card.label-free-cancellation-before-checkin": "Free cancellation {duration, plural, one {# hour} other {# hours}} before check-in",
  "hotelPage.offer.reinsurance.semi_flex": "Free cancellation {duration, plural, one {# hour} other {# hours}} before check-in",
  "hotel.offerCard.reassurance.cancellable": "Free cancellation until {date}",
  "hotel.zelmor.reassurance.payOnline": "Pay Online",
  "hotel.offerCard.reassurance.nonRefundable": "Non refundable",
  "hotel.offerCard.reassurance.onRequest": "{nbHours, plural, =0 {Subject to confirmation by the hotel} one {Confirmation within # hour} other {Confirmation within # hours}}",
  "rate-plan-card.label-free-cancellation-before-checkin-without-prepayment": "Free cancellation {duration, plural, one {# hour} other {# hours}} before check-in,\nexcluding pre-payment",
  "rate-plan-card.label-free-cancellation-before-checkin-mobile": "Cancellable {duration, plural, one {# hour} other {# hours}} before check-in",
  "hotel.offerCard.reassurances.noPrepayment": "No online payment",

  // Price lines
  "rate-plan-card.label-pay-at-the-hotel-with-price": "Pay at hotel: {price}",
  "rate-plan-card.label-additional-fee-paid-online": "Prepaid Fee: {price}",
  "rate-plan-card.label-fee-non-refundable": "Non-refundable fee for {price}",
  "rate-plan-card.label-prepaid": "Prepaid: {price}",

  // Offer details
  "hotel.details-reassurances": "Payment information",
  "hotel.offerDetail.equipment.title": "In the room",
  "hotel.offerDetail.smoking": "Smoking room",
  "hotel.offerDetail.non-smoking": "Non-smoking room",
  "hotel.offerDetails.taxesAndFees.title": "Taxes and Fees",
  "hotel.zelmor.taxesAndFees.subtitle": "Please note that the taxes and fees below will be added to your booked offer:",
  "hotel.offerDetails-title": "Offer details",
  "hotel.offerDetails-offers": "{count, plural, one {See offer} other {See offers} }",
  "hotel.offerDetails-arrival": "Arrival",
  "hotel.offerDetails-departure": "Departure",
  "hotel.offerDetails-from": "From",
  "offer.details": "Offer details",
  "hotel.paymentChoice.pageName": "Payment options",
  "hotel.offers.options.title": "Options",

  // Day passes
  "hotel-daypass.rate-plan-max-capacity": "{capacity, plural, =0 {/ adult.} one {/ Max. {capacity} adult.{childCapacity, plural, =0 {} one { & {childCapacity} child} other { & {childCapacity} children}}} other {/ Max. {capacity} adults.{childCapacity, plural, =0 {} one { & {childCapacity} child} other { & {childCapacity} children}}} }",
  "hotel.offerDetails-date": "Date",
  "daypass-hotel.rateplan-detail-guest-label": "Guests",
  "daypass-hotel.rateplan-detail-special-access-addon-price-label": "Start from {price}",
  "daypass-hotel.rateplan-detail-description-label": "Description",
  "daypass-hotel.rateplan-detail-access-included-label": "Access included:",
  "hotel-daypass.rate-plan.stay-inspiration": "Ideas for your day",
  "hotel-dayaccess.rate-plan-max-capacity": "{capacity, plural, =0 {/ adult.} one {/ Max. {capacity} adult.{childCapacity, plural, =0 {} one { & {childCapacity} child} other { & {childCapacity} children}}} other {/ Max. {capacity} adults.{childCapacity, plural, =0 {} one { & {childCapacity} child} other { & {childCapacity} children}}} }",
  "hotel-dayaccess.rate-plan.stay-inspiration": "Ideas for your day",

  // Offer on the booking pages
  "hotel.offerDetails.open.cta": "See details",
  "hotel.offerDetails.close.cta": "Close details",
  "hotel.offerDetail.offer_include": "Included",
  "hotel.offerCard.reassurances.prepayment.fees.label": "Pre-payment",
  "hotel.paymentMethodChoice.PayOnline": "Pay now using credit card",
} as const;
