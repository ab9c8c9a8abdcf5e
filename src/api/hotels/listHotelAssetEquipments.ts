import { load, type RequestDescriptor } from "../operation";
import type { ListHotelAssetEquipmentsOutput } from "../schemas/hotelPage";

export const listHotelAssetEquipmentsRequest = (): RequestDescriptor => ({
  method: "get",
  url: "/asset/equipment-reference/list",
});

export const listHotelAssetEquipments = () =>
  load<ListHotelAssetEquipmentsOutput>(listHotelAssetEquipmentsRequest());
