/** From the search to the confirmation: what guests come for, on each of its ways. */
import { SEED_PASSWORD } from "../backend/seed";
import { journey, type Journey } from "./journey";
import { logIn } from "./logIn";
import { cardPage, goOn, reachConfirmation } from "./openPayment";
import { expectOnePurchase } from "./purchases";

const RESERVE = "HOTEL_VIEW_OFFERS_ZELMOR_OFFERS_TIME_SLOT_OFFERS_ROOM_OFFERS_BOOKED_BTN";
const PASS = "HOTEL_VIEW_OFFERS_DAYPASS_OFFERS_RESERVE_BUTTON";
const RESERVE_PASS = "HOTEL_VIEW_OFFERS_DAYPASS_DETAILS_RESERVE_BUTTON";
const ARRIVAL = "PAYMENT_TUNNEL_PERSONNALISATION_TIME_ARRIVAL_DROPDOWN";
const FIELD = "PAYMENT_TUNNEL_SIGNUP_BASE_FORM_";

/** The search shows the hotel first, and the guest taps its card. */
async function openHotel({ page, open }: Journey, id: number, name: string) {
  await open(`/search-highlight?hotelId=${id}&searchSlug=france/ile-de-france/paris`);
  const card = page.getByTestId("MAP_SEARCH_LIST_ITEM_NAME").getByText(name, { exact: true });
  await card.first().click();
  await page.getByTestId("HOTEL_VIEW_SCROLL_VIEW").waitFor();
}

journey("A new guest pays for a room by card, without an account", async (it) => {
  const { page } = it;
  await openHotel(it, 20041, "Bastivere Paris");
  await page.getByTestId(RESERVE).first().click();
  await page.getByTestId("PAYMENT_TUNNEL_CONTINUE_AS_GUEST_BTN").click();
  const form = page.getByRole("dialog");
  await form.getByTestId(`${FIELD}FIRSTNAME_INPUT`).fill("Jeanne");
  await form.getByTestId(`${FIELD}LASTNAME_INPUT`).fill("Doe");
  await form.getByTestId(`${FIELD}EMAIL_INPUT`).fill("jeanne@mail.example");
  await form.getByTestId(`${FIELD}PHONE`).fill("07400123456");
  await form.getByTestId(`${FIELD}CONFIRM_BTN`).click();
  await goOn(page);
  await page.getByLabel("Card number").selectOption("pm_good");
  await page.getByRole("button", { name: "Pay now", exact: true }).click();
  await reachConfirmation(page);
  await expectOnePurchase(it);
});

journey(
  "A returning guest books a Lumivale experience in French, and logs in on the way",
  async (it) => {
    const { page } = it;
    await openHotel(it, 14277, "Hôtel Korianne");
    await page.getByRole("button", { name: "Réserver" }).first().click();
    await page.waitForURL(/offerType=lumivale/);
    await page.getByRole("button", { name: "Se connecter" }).click();
    const form = page.getByRole("dialog");
    await form.getByTestId("profile-login-username-testid_INPUT").fill("noor@zelmor.example");
    await form.getByRole("textbox", { name: "Mot de passe" }).fill(SEED_PASSWORD);
    await form.getByRole("button", { name: "Connexion" }).click();
    await page.getByTestId(ARRIVAL).click();
    await page.getByTestId("DROPDOWN_ITEM").last().click();
    await goOn(page);
    // The hotel keeps a card as its guarantee, entered on its provider's page.
    await page.getByRole("button", { name: "Saisissez les informations de votre carte" }).click();
    await (await cardPage(page)).getByText("Use a card that works").click();
    await reachConfirmation(page);
    await expectOnePurchase(it);
  },
  { locale: "fr-FR" },
);

journey("A signed-in guest books a day pass", async (it) => {
  const { page, open } = it;
  await open("/profile/login");
  await logIn(page, "noor@zelmor.example");
  await page.getByTestId("PROFILE_LOGOUT_LINK").waitFor();
  await openHotel(it, 15371, "Hôtel Opaline Row");
  await page.getByTestId(PASS).first().click();
  await page.getByTestId(RESERVE_PASS).click();
  await page.getByTestId("daypass-no-room-modal-keep").click();
  await goOn(page);
  await reachConfirmation(page);
  await expectOnePurchase(it);
});
