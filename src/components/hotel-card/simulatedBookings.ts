/**
 * How long ago a hotel was last booked, from recorded bookings. Only real bookings belong in the table: what a guest is
 * told here must have happened.
 */
import { differenceInMinutes, parseISO } from "date-fns";

import type { LanguageCode } from "@/i18n/languages";

/** Local times by hotel id, in ascending order. */
export const SIMULATED_BOOKINGS_BY_HOTEL: Readonly<Record<number, readonly string[]>> = {
  10966: ["2025-03-13 11:20:31", "2025-03-19 14:23:17"],
  15371: ["2025-03-13 00:13:15", "2025-03-19 23:03:26"],
  16173: ["2025-03-14 14:21:15"],
  14442: ["2025-03-19 01:26:15", "2025-03-19 01:26:15"],
};

type Messages = Readonly<Partial<Record<string, string>>> & Readonly<Record<"en" | "fr", string>>;

export const SIMULATED_BOOKING_MESSAGES = {
  lessThanMinutesAgo: {
    en: "Booked less than {minutes} minutes ago!",
    fr: "Réservé il y a moins de {minutes} minutes!",
    it: "Prenotato meno di {minutes} minuti fa!",
    de: "Vor weniger als {minutes} Minuten gebucht!",
    es: "¡Reservado hace menos de {minutes} minutos!",
    nl: "Minder dan {minutes} minuten geleden geboekt!",
    tr: "{minutes} dakikadan kısa süre önce rezerve edildi!",
    "pt-BR": "Reservado há menos de {minutes} minutos!",
    "pt-PT": "Reservado há menos de {minutes} minutos!",
    "zh-HK": "不到 {minutes} 分鐘前有人預訂！",
    "zh-SG": "不到 {minutes} 分钟前有人预订！",
    "ko-KR": "{minutes}분 이내에 예약되었습니다!",
  },
  lessThanOneHourAgo: {
    en: "Booked less than 1 hour ago!",
    fr: "Réservé il y a moins d'une heure !",
    it: "Prenotato meno di 1 ora fa!",
    de: "Vor weniger als 1 Stunde gebucht!",
    es: "¡Reservado hace menos de 1 hora!",
    nl: "Minder dan 1 uur geleden geboekt!",
    tr: "1 saatten kısa süre önce rezerve edildi!",
    "pt-BR": "Reservado há menos de 1 hora!",
    "pt-PT": "Reservado há menos de 1 hora!",
    "zh-HK": "不到 1 小時前有人預訂！",
    "zh-SG": "不到 1 小时前有人预订！",
    "ko-KR": "1시간 이내에 예약되었습니다!",
  },
  lessThanHoursAgo: {
    en: "Booked less than {hours} hours ago!",
    fr: "Réservé il y a moins de {hours} heures !",
    it: "Prenotato meno di {hours} ore fa!",
    de: "Vor weniger als {hours} Stunden gebucht!",
    es: "¡Reservado hace menos de {hours} horas!",
    nl: "Minder dan {hours} uur geleden geboekt!",
    tr: "{hours} saatten kısa süre önce rezerve edildi!",
    "pt-BR": "Reservado há menos de {hours} horas!",
    "pt-PT": "Reservado há menos de {hours} horas!",
    "zh-HK": "不到 {hours} 小時前有人預訂！",
    "zh-SG": "不到 {hours} 小时前有人预订！",
    "ko-KR": "{hours}시간 이내에 예약되었습니다!",
  },
  oneDayAgo: {
    en: "Booked 1 day ago!",
    fr: "Réservé il y a 1 jour",
    it: "Prenotato 1 giorno fa!",
    de: "Vor 1 Tag gebucht!",
    es: "¡Reservado hace 1 día!",
    nl: "1 dag geleden geboekt!",
    tr: "1 gün önce rezerve edildi!",
    "pt-BR": "Reservado há 1 dia!",
    "pt-PT": "Reservado há 1 dia!",
    "zh-HK": "1 天前有人預訂！",
    "zh-SG": "1 天前有人预订！",
    "ko-KR": "1일 전에 예약되었습니다!",
  },
  lessThanDaysAgo: {
    en: "Booked {days} days ago!",
    fr: "Réservé il y a {days} jours !",
    it: "Prenotato {days} giorni fa!",
    de: "Vor {days} Tagen gebucht!",
    es: "¡Reservado hace {days} días!",
    nl: "{days} dagen geleden geboekt!",
    tr: "{days} gün önce rezerve edildi!",
    "pt-BR": "Reservado há {days} dias!",
    "pt-PT": "Reservado há {days} dias!",
    "zh-HK": "{days} 天前有人預訂！",
    "zh-SG": "{days} 天前有人预订！",
    "ko-KR": "{days}일 전에 예약되었습니다!",
  },
} as const satisfies Record<string, Messages>;

const LONGEST_HOURS = 7 * 24;

/** The text for a hotel's latest booking; nothing without one in the last seven days. */
export function getLastSimulatedBookingDateForHotel(
  hotelId: number,
  language: LanguageCode,
  now: Date,
  bookings = SIMULATED_BOOKINGS_BY_HOTEL,
): string | undefined {
  const last = (bookings[hotelId] ?? []).map((time) => parseISO(time)).findLast((time) => time <= now);
  return last && describe(differenceInMinutes(now, last), language);
}

function describe(minutes: number, language: string): string | undefined {
  const hours = Math.floor(minutes / 60);
  const say = (messages: Messages, value?: number) => messages[language]?.replace(/\{\w+\}/g, String(value));
  if (minutes < 30) return say(SIMULATED_BOOKING_MESSAGES.lessThanMinutesAgo, 30);
  if (hours < 1) return say(SIMULATED_BOOKING_MESSAGES.lessThanOneHourAgo);
  if (hours < 23) return say(SIMULATED_BOOKING_MESSAGES.lessThanHoursAgo, hours + 1);
  if (hours < 48) return say(SIMULATED_BOOKING_MESSAGES.oneDayAgo);
  if (hours < LONGEST_HOURS) return say(SIMULATED_BOOKING_MESSAGES.lessThanDaysAgo, Math.floor(hours / 24));
  return undefined;
}
