import { useState } from "react";

import { logProfileSelectCurrency, logProfileSelectLanguage } from "@/analytics/events/catalogue";
import { FormPage } from "@/components/pages/FormPage";
import { PageTitle } from "@/components/pages/PageTitle";
import { DSText } from "@/design-system/text/DSText";
import { useAuth, useCurrency, useDisclosure, useKameleoonAddData, useLanguage } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { LANGUAGES_LABEL } from "@/i18n/languages";

import { ProfileDetailItem } from "../ProfileDetailItem";
import { currencyText } from "./currencyText";
import { Option } from "./Option";
import { ProfileCurrencies } from "./ProfileCurrencies";
import { ProfileLanguages } from "./ProfileLanguages";
import { ProfileNotificationScreen } from "./ProfileNotificationScreen";

type Field = "langue" | "currency" | "newsletter";

export function ProfilePreferences() {
  const { formatMessage } = useIntl();
  const { isLoggedIn, userData } = useAuth();
  const { lang, updateLanguage } = useLanguage();
  const { currency, updateCurrency } = useCurrency();
  const { setKameleoonLanguage, setKameleoonCurrency } = useKameleoonAddData();
  const [openedField, setIsEditingField] = useState<Field>();
  const [pendingLanguage, setPendingLanguage] = useState(lang);
  const [pendingCurrency, setPendingCurrency] = useState(currency);
  const languages = useDisclosure();
  const currencies = useDisclosure();
  // The newsletter goes when the guest is signed out, and must not keep the other rows shut.
  const isEditingField = isLoggedIn || openedField !== "newsletter" ? openedField : undefined;
  const editing = { isEditingField, setIsEditingField };

  function saveLanguage(): void {
    setIsEditingField(undefined);
    if (pendingLanguage === lang) return;
    updateLanguage(pendingLanguage);
    logProfileSelectLanguage(pendingLanguage);
    setKameleoonLanguage();
  }

  function saveCurrency(): void {
    setIsEditingField(undefined);
    updateCurrency(pendingCurrency);
    logProfileSelectCurrency(pendingCurrency);
    setKameleoonCurrency();
  }

  return (
    <FormPage>
      <PageTitle>{formatMessage({ id: "common.myProfile.preferences" })}</PageTitle>
      <DSText typo="body3_neutral">{formatMessage({ id: "common.myProfile.preferences.subtitle" })}</DSText>
      <ProfileDetailItem
        {...editing}
        fieldName="langue"
        title={formatMessage({ id: "common.language" })}
        infos={LANGUAGES_LABEL[lang]}
        discardChanges={() => setPendingLanguage(lang)}
        editForm={
          <Option
            value={LANGUAGES_LABEL[pendingLanguage]}
            onPress={languages.open}
            onValidate={saveLanguage}
          />
        }
      />
      <ProfileDetailItem
        {...editing}
        fieldName="currency"
        title={formatMessage({ id: "common.devise" })}
        infos={currencyText(currency)}
        discardChanges={() => setPendingCurrency(currency)}
        editForm={
          <Option value={currencyText(pendingCurrency)} onPress={currencies.open} onValidate={saveCurrency} />
        }
      />
      {isLoggedIn && userData && (
        <ProfileDetailItem
          {...editing}
          fieldName="newsletter"
          title={formatMessage({ id: "myProfile.newsletter.title" })}
          infos={`${userData.user.email} • ${userData.user.newsletterSubscription ? "ON" : "OFF"}`}
          editForm={<ProfileNotificationScreen userData={userData} />}
        />
      )}
      <ProfileLanguages
        isVisible={languages.isOpen}
        setLanguage={setPendingLanguage}
        onClose={languages.close}
      />
      <ProfileCurrencies
        isVisible={currencies.isOpen}
        setCurrency={setPendingCurrency}
        onClose={currencies.close}
      />
    </FormPage>
  );
}
