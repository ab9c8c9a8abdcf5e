/** Add-ons in the form in which marketing follows them. Prices are in minor units. */
import type { AddonDTO } from "@/api/schemas/addons";
import type { TunnelBookingDTO } from "@/api/schemas/booking";

export interface MarketingAddon {
  /** The path of the add-on's picture. */
  name: string | null | undefined;
  price: number;
  category: string;
  isPackaged: boolean;
}

interface AddonList {
  addons: AddonDTO[] | undefined;
  isPackaged: boolean;
}

export const getFormatedAddons = ({ addons, isPackaged }: AddonList): MarketingAddon[] | undefined =>
  addons?.map(({ image, unitPrice, category }) => ({
    name: image,
    price: unitPrice?.amount ?? 0,
    category,
    isPackaged,
  }));

const categories = (addons: AddonDTO[] | undefined) => addons?.map(({ category }) => category);

const sum = (
  addons: AddonDTO[] | undefined,
  value: (addon: AddonDTO) => number | undefined,
  absent: number,
) => addons?.reduce((total, addon) => total + (value(addon) ?? absent), 0);

/** Empty-handed where the booking holds no such list. */
export function addonFields(booking: TunnelBookingDTO | undefined) {
  const addons = booking?.addons;
  const { packagedAddons, availableAddons } = booking?.offer ?? {};
  return {
    addons: getFormatedAddons({ addons, isPackaged: false }),
    addons_quantity: sum(addons, ({ quantity }) => quantity, 1),
    // One of each: the quantities aren't applied.
    addons_price: sum(addons, ({ unitPrice }) => unitPrice?.amount, 0),
    addon_categories: categories(addons),
    packaged_addons: getFormatedAddons({ addons: packagedAddons, isPackaged: true }),
    packaged_addon_categories: categories(packagedAddons),
    available_addons: getFormatedAddons({ addons: availableAddons, isPackaged: false }),
    available_addons_categories: categories(availableAddons),
  };
}
