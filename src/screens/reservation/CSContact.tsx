import { WebPage } from "@/components/pages/WebPage";
import { settings } from "@/settings";

/** The help centre's form for a question to customer service. */
export const CSContact = () => <WebPage address={`${settings.helpCentreHost}/hc/requests/new`} />;
