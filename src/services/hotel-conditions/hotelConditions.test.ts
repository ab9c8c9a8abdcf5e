import type { EquipmentDTO, OpeningInformationDTO } from "@/api/schemas/equipment";
import type { HotelSpecificConditionsDTO } from "@/api/schemas/hotelConditions";
import { createFormatter } from "@/i18n/formatter";
import { setCurrentFormatter } from "@/i18n/intl";
import { enMessages } from "@/i18n/messages/en";
import { frMessages } from "@/i18n/messages/fr";

import { getDepositText } from "./depositText";
import { getEquipmentTimes } from "./equipmentTimes";
import { getSpecificConditions } from "./specificConditions";

const english = createFormatter("en-GB", enMessages);
const french = createFormatter("fr", frMessages);

const none: HotelSpecificConditionsDTO = {
  id: 1,
  isIdCardRequested: false,
  ageRestriction: 0,
  isCreditCardRequested: false,
  isCashRefused: null,
  isCheckRefused: false,
  hasDeposit: false,
  depositType: null,
  depositAmountType: null,
  depositAmount: [],
  depositPercentage: null,
  hasSafetyMeasures: false,
  smokingInformation: "hidden",
  isSgClean: false,
  isMobilePaymentRefused: false,
  isChildPolicy: false,
  maxNumberOfFreeChild: null,
  minChildAge: null,
  maxChildAge: null,
  minimumAgeToBeAnAdult: null,
  babyCot: "",
  extraBed: "",
  adultOnlyHotel: false,
  petsNotAllowed: false,
  translation: "",
};

describe("the deposit's text", () => {
  const euros = (amount: number) => ({ amount, subunitDivisor: 100, currency: "EUR" });
  beforeEach(() => setCurrentFormatter(english));

  test.each([
    ["nothing said", {}, undefined],
    ["none", { depositType: "none" }, "There is no deposit requested upon checkin"],
    [
      "an amount",
      { depositType: "requested_with_amount", depositAmountType: "value", depositAmount: euros(5050) },
      "€50.50 deposit is required to check in",
    ],
    [
      "a share with decimals",
      { depositType: "requested_with_amount", depositAmountType: "percent", depositPercentage: 0.12345 },
      "Deposit is required to check in (represents 12.35% of the room).",
    ],
    [
      "a kind of amount that only the plain text knows",
      { depositType: "requested_without_amount", depositAmountType: "value" },
      "A deposit is required to check in.",
    ],
    [
      "an amount that is missing",
      { depositType: "requested_with_cc_with_amount", depositAmountType: "value" },
      "A deposit is required to check in.",
    ],
    ["a kind that the app doesn't know", { depositType: "in_gold" }, "A deposit is required to check in."],
  ])("%s", (_, deposit, expected) => {
    expect(getDepositText({ ...none, ...deposit }, english)).toBe(expected);
  });

  test("writes numbers the way of the language", () => {
    const deposit = { ...none, depositType: "requested_with_amount", depositAmountType: "percent" };
    expect(getDepositText({ ...deposit, depositPercentage: 0.125 }, french)).toContain("12,5%");
  });
});

describe("specific conditions", () => {
  const labels = (conditions: Partial<HotelSpecificConditionsDTO>) =>
    getSpecificConditions({ ...none, ...conditions }, "FR", english).map(({ label }) => label);

  test("come in a fixed order, each only where it holds", () => {
    expect(labels({})).toEqual([]);
    expect(
      labels({
        petsNotAllowed: true,
        babyCot: "not-offered",
        translation: "<p>Ring the <b>bell</b></p>",
        smokingInformation: "authorized",
        isCashRefused: true,
        depositType: "none",
        ageRestriction: 18,
        isIdCardRequested: true,
      }),
    ).toEqual([
      "idCardRequested",
      "ageRestriction",
      "hasDeposit",
      "isCashRefused",
      "smokingInformation",
      "translation",
      "babyCot",
      "petsNotAllowed",
    ]);
  });

  test("name Singapore's own papers", () => {
    const papers = (country: string) =>
      getSpecificConditions({ ...none, isIdCardRequested: true }, country, english)[0]!.message;
    expect(papers("SG")).toBe(enMessages["hotel.specificCondition.idcard-singapore"]);
    expect(papers("FR")).toBe(enMessages["hotel.specificCondition.idcard"]);
  });

  test("tell the child policy whole or not at all", () => {
    const ages = { minChildAge: 0, maxChildAge: 6, minimumAgeToBeAnAdult: 12 };
    expect(labels({ isChildPolicy: true, maxNumberOfFreeChild: 1, ...ages })).toEqual(["isChildPolicy"]);
    expect(labels({ isChildPolicy: true, ...ages })).toEqual([]);
  });
});

describe("equipment", () => {
  const day = (info: Partial<OpeningInformationDTO>): OpeningInformationDTO => ({
    closed: false,
    openAllDay: false,
    open24Hours: false,
    openingHours: null,
    ...info,
  });
  const equipment = (fields: Partial<EquipmentDTO>): EquipmentDTO => ({
    position: 0,
    id: 35,
    name: "spa",
    icon: "spa.svg",
    displayNames: "Spa",
    price: null,
    isCharged: false,
    isAssociatedToRatePlan: true,
    openingClosingHours: null,
    types: null,
    ...fields,
  });

  test("its closures are told with the server's days, whatever the reason", () => {
    const period = { startDate: "2026-02-01", endDate: "2026-12-20T00:00:00+00:00" };
    const closed = (reason: string) =>
      equipment({
        openingClosingHours: { specialClosure: { reason, ...period }, openingInformation: [] },
        seasonalClosure: period,
      });
    const { specialClosures, seasonalClosures } = getEquipmentTimes(
      [closed("UNDER-REFURBISHMENT"), closed("FLOODED"), closed("")],
      "2026-12-20",
      english,
    );
    const message = "The Spa is closed from the 1 Feb 2026 to the 20 Dec 2026";
    expect(specialClosures.map((closure) => closure.message)).toEqual([message, message]);
    expect(seasonalClosures).toHaveLength(3);
    const after = getEquipmentTimes([closed("FLOODED")], "2026-12-21", english);
    expect([...after.specialClosures, ...after.seasonalClosures]).toEqual([]);
  });

  test.each([
    ["2026-02-01", null, "from the 1 Feb 2026 until further notice"],
    ["2026-02-01T00:00:00+02:00", "2026-12-20T00:00:00+02:00", "from the 1 Feb 2026 to the 20 Dec 2026"],
  ])("closed from %s to %s", (startDate, endDate, text) => {
    const period = { startDate, endDate };
    const specialClosure = { reason: "closed", ...period };
    const closed = equipment({
      openingClosingHours: { specialClosure, openingInformation: [] },
      seasonalClosure: period,
    });
    const { specialClosures, seasonalClosures } = getEquipmentTimes([closed], "2026-06-16", english);
    const messages = [...specialClosures, ...seasonalClosures].map(({ message }) => message);
    expect(messages).toEqual([`The Spa is closed ${text}`, `The Spa is closed ${text}`]);
  });

  test.each([[[]], [{}], [{ startDate: "", endDate: "" }], [{ startDate: null, endDate: null }]])(
    "an empty closure, %j, closes nothing",
    (empty) => {
      const specialClosure = { reason: "closed", ...empty };
      const open = equipment({
        openingClosingHours: { specialClosure, openingInformation: [] },
        seasonalClosure: empty,
      } as unknown as EquipmentDTO);
      const { specialClosures, seasonalClosures } = getEquipmentTimes([open], "2026-06-16", english);
      expect([...specialClosures, ...seasonalClosures]).toEqual([]);
    },
  );

  test("its week leaves out unknown days, keeps the others' names and sorts their hours", () => {
    const afternoon = { start: "14:00", end: "18:00" };
    const morning = { start: "09:00", end: "12:00" };
    const openingInformation = [
      day({ openingHours: [afternoon, morning] }),
      day({ closed: true }),
      day({}),
      day({ openAllDay: true }),
    ];
    const [hours, ...others] = getEquipmentTimes(
      [
        equipment({ openingClosingHours: { specialClosure: null, openingInformation } }),
        equipment({ openingClosingHours: { specialClosure: null, openingInformation: [day({})] } }),
        equipment({}),
      ],
      "2026-06-16",
      english,
    ).equipmentsOpenHours;
    expect(hours!.schedules.days).toEqual(["Monday", "Tuesday", "Thursday"]);
    expect(hours!.schedules.infos[0]!.openingHours).toEqual([morning, afternoon]);
    expect(others).toEqual([]);
  });
});
