import { send, type RequestDescriptor } from "../operation";

interface Input {
  data: object;
}

export const subscribeDaypassNewsletterRequest = ({ data }: Input): RequestDescriptor => ({
  method: "post",
  url: "/daypass/newsletter-subscription",
  data,
});

export const subscribeDaypassNewsletter = (input: Input) =>
  send<unknown>(subscribeDaypassNewsletterRequest(input));
