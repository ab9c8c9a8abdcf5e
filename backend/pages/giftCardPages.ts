/** A stand-in for the web site's purchase of gift cards, up to a code that the checkout takes. Nobody pays anything. */
import { queryNumber, queryText } from "../http/query";
import { escapeHtml } from "./html";

const CURRENCIES: Record<string, string> = { "en-gb": "GBP", "en-sg": "SGD", "zh-sg": "SGD", www: "USD" };
const AMOUNTS = [50, 100, 150, 200];
/** Of the promotion codes that the checkout knows. */
const CODES: Record<number, string> = { 200: "GIFT500" };
const SMALL_CODE = "GIFT20";

const STYLE = `<style>
  .card { display: flex; flex-direction: column; justify-content: space-between; height: 190px; padding: 20px;
    border-radius: 20px; background: linear-gradient(120deg, #f55f30, #ff9a9a 55%, #ffc93d); color: #fff;
    font-weight: 700; box-sizing: border-box; }
  .card b { font-size: 28px; line-height: 1.2; }
  .amounts { display: grid; grid-template-columns: repeat(4, 1fr); gap: 8px; padding: 0; border: 0; margin: 8px 0 20px; }
  .amounts input { position: absolute; opacity: 0; }
  .amounts span { display: block; padding: 12px 0; border: 1px solid #d4d4d7; border-radius: 12px; text-align: center;
    font-weight: 600; }
  .amounts input:checked + span { border-color: #f66236; background: #fff7f9; color: #f66236; }
  .amounts input:focus-visible + span { outline: 2px solid #f66236; }
  .field { display: block; margin: 0 0 16px; font-size: 14px; font-weight: 600; }
  .field input, .field textarea { display: block; box-sizing: border-box; width: 100%; margin-top: 6px; font-size: 16px; }
  .go { width: 100%; background: #f66236; text-align: center; box-sizing: border-box; }
</style>`;

/** @param path ends in the market's site and "/gift-card/tunnel" */
export function giftCardPage(path: string, query: unknown): { title: string; content: string } {
  const site = path.split("/").at(-3) ?? "";
  const currency = CURRENCIES[site.split(".")[0] ?? ""] ?? "EUR";
  const money = (amount: number) =>
    new Intl.NumberFormat("en-GB", { style: "currency", currency, maximumFractionDigits: 0 }).format(amount);
  const asked = queryNumber(query, "amount");
  const amount = AMOUNTS.find((each) => each === asked);
  const name = escapeHtml(queryText(query, "name") ?? "");
  const card = (text: string) =>
    `${STYLE}<div class="card"><span>Zelmor gift card</span><b>${text}</b><span>${escapeHtml(site)}</span></div>`;

  if (amount === undefined) {
    const choices = AMOUNTS.map(
      (
        each,
        index,
      ) => `<label><input type="radio" name="amount" value="${each}"${index === 1 ? " checked" : ""}>
        <span>${money(each)}</span></label>`,
    );
    return {
      title: "Give an afternoon",
      content: `${card("An afternoon away")}
<form><input type="hidden" name="layout" value="off">
  <h2>Amount</h2><fieldset class="amounts" aria-label="Amount">${choices.join("")}</fieldset>
  <label class="field">For whom?<input name="name" required autocomplete="off"></label>
  <label class="field">Your message<textarea name="message" rows="3"></textarea></label>
  <button class="go">Continue</button>
</form>`,
    };
  }
  if (queryText(query, "paid")) {
    return {
      title: "It's on its way",
      content: `${card(money(amount))}
<p>${name} will receive the code <b>${CODES[amount] ?? SMALL_CODE}</b>. Try it in the app's checkout.</p>`,
    };
  }
  const paid = `?layout=off&amount=${amount}&name=${encodeURIComponent(queryText(query, "name") ?? "")}&paid=1`;
  return {
    title: "Payment",
    content: `${card(money(amount))}<p>A gift card of ${money(amount)} for ${name}. No money moves here.</p>
<a class="button go" href="${escapeHtml(paid)}">Pay ${money(amount)}</a>`,
  };
}
