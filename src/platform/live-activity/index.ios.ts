import { Directory, File } from "expo-file-system";
import { createLiveActivity, widgetsDirectory, type LiveActivityFactory } from "expo-widgets";

import { safely } from "../safely";
import { cartActivityLayout, type CartActivityProps } from "./cartActivityLayout";
import type { CartActivity, LiveActivity } from "./types";

let factory: LiveActivityFactory<CartActivityProps> | undefined;
/** What the activity was last told to show: a picture that arrives for an earlier one comes too late. */
let shown: CartActivity | undefined;

/** Made once in every process: that hands the layout to the widget, for an activity that was there before as well. */
function getFactory() {
  factory ??= createLiveActivity("CartActivity", cartActivityLayout);
  return factory;
}

const endAll = (activities = getFactory().getInstances()) =>
  Promise.all(activities.map((activity) => activity.end("immediate")));

/** One for each hold, so that no picture is written over another. */
const getPhoto = ({ endAtMs }: CartActivity) => new File(widgetsDirectory, `cart-${endAtMs}`);

async function addPhoto(cart: CartActivity, photoUrl: string): Promise<void> {
  const photo = getPhoto(cart);
  // It is shown 52 points wide, and iPhones may refuse an activity whose picture has more pixels than the activity itself.
  const small = photoUrl.replace(/&w=\d+/, "&w=256");
  await File.downloadFileAsync(small, photo, { idempotent: true });
  if (shown !== cart) return;
  const activities = getFactory().getInstances();
  await Promise.all(activities.map((activity) => activity.update({ ...cart, photoPath: photo.uri })));
}

export const liveActivity: LiveActivity = {
  async show(cart, photoUrl) {
    try {
      const [running, ...others] = getFactory().getInstances();
      await endAll(others);
      const photo = getPhoto(cart);
      const props = { ...cart, photoPath: photo.exists ? photo.uri : undefined };
      // Every start adds an activity to those that are there.
      if (running) await running.update(props);
      else getFactory().start(props, cart.deepLink);
      shown = cart;
      if (photoUrl && !props.photoPath) void safely("live activity's photo", () => addPhoto(cart, photoUrl));
      return true;
    } catch {
      // That is how the kit tells that the system has none or the guest allows none.
      return false;
    }
  },

  end: () =>
    safely("end of the live activity", async () => {
      shown = undefined;
      await endAll();
      for (const photo of new Directory(widgetsDirectory).list()) photo.delete();
    }),
};
