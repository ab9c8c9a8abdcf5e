/** E-mails and text messages that the real server would send; a developer reads them on the page "/_dev". */
export interface Message {
  kind: "e-mail" | "SMS";
  to: string;
  text: string;
  sentAt: string;
}

const KEPT = 100;

export class Outbox {
  readonly messages: Message[] = [];

  send(kind: Message["kind"], to: string, text: string, now: Date): void {
    this.messages.push({ kind, to, text, sentAt: now.toISOString() });
    if (this.messages.length > KEPT) this.messages.shift();
  }
}
