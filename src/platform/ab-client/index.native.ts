import {
  ApplicationVersion,
  CustomData,
  Environment,
  KameleoonClient,
  type VariationType,
} from "@kameleoon/javascript-sdk";

import { settings } from "@/settings";

import { PhoneEventSource } from "./eventSource.native";
import { KitStorage, KitVisitorCodes } from "./kitStorage";
import { PhoneRequester } from "./requester.native";
import type { AbClient, AbVariation } from "./types";
import { ownVisitorCode } from "./visitorCode";

const REFRESH_MINUTES = 60;

const storage = new KitStorage();
const client = settings.kameleoonSiteCode
  ? new KameleoonClient({
      siteCode: settings.kameleoonSiteCode,
      configuration: { updateInterval: REFRESH_MINUTES, environment: Environment.Production },
      externals: {
        storage,
        visitorCodeManager: new KitVisitorCodes(),
        requester: new PhoneRequester(),
        eventSource: new PhoneEventSource(),
      },
    })
  : undefined;

function getClient(): KameleoonClient {
  if (!client) throw new Error("This build has no A/B site code");
  return client;
}

const toVariation = ({ key, experimentId }: VariationType): AbVariation => ({
  variationKey: key,
  experimentId,
});

export const abClient: AbClient = {
  initialize: async () => (client ? client.initialize() : false),
  onConfigurationUpdate: (listener) => storage.onConfiguration(listener),
  // Where the guest has to consent first, the kit keeps no code until then, and would make a new one for each question.
  getVisitorCode: () => client?.getVisitorCode(ownVisitorCode()) ?? "",
  getVariation: (request) => toVariation(getClient().getVariation(request)),
  getVariations: (request) =>
    new Map([...getClient().getVariations(request)].map(([key, variation]) => [key, toVariation(variation)])),
  addData: (visitorCode, item) =>
    getClient().addData(
      visitorCode,
      "appVersion" in item ? new ApplicationVersion(item.appVersion) : new CustomData(item.index, item.value),
    ),
  flush: () => getClient().flush(),
  trackConversion: (conversion) => getClient().trackConversion(conversion),
  setLegalConsent: (visitorCode, consent) => getClient().setLegalConsent(visitorCode, consent),
};
