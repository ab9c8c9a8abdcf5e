import { WebPage } from "@/components/pages/WebPage";
import { useLanguage } from "@/hooks";
import { LANGUAGES_HOST } from "@/i18n/languages";

/** The web site's page about the idea, in the language in use. */
export function ProfileHowItWorksScreen() {
  const { lang } = useLanguage();
  return <WebPage address={`${LANGUAGES_HOST[lang].replace(/\/$/, "")}/how-it-works?layout=off`} />;
}
