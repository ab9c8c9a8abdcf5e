import { path, send, type RequestDescriptor } from "../operation";

interface Input {
  bookingUuid: string;
}

export const reloadPciCardTokenRequest = ({ bookingUuid }: Input): RequestDescriptor => ({
  method: "post",
  url: path`/bookings/${bookingUuid}/pci/reload-pci-booking-token`,
  data: {},
});

export const reloadPciCardToken = (input: Input) => send<unknown>(reloadPciCardTokenRequest(input));
