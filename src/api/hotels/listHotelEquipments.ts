import { load, type RequestDescriptor } from "../operation";
import type { ListHotelEquipmentsOutput } from "../schemas/hotelPage";

export const listHotelEquipmentsRequest = (): RequestDescriptor => ({
  method: "get",
  url: "/hotel/equipment-reference/list",
});

export const listHotelEquipments = () => load<ListHotelEquipmentsOutput>(listHotelEquipmentsRequest());
