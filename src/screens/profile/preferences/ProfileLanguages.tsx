import { DSIcon } from "@/design-system/icons/DSIcon";
import type { IconName } from "@/design-system/icons/registry";
import { useLanguage } from "@/hooks";
import { useIntl } from "@/i18n/intl";
import { LANGUAGES_CODE, LANGUAGES_LABEL, type LanguageCode } from "@/i18n/languages";

import { PickerModal } from "../PickerModal";

const LANGUAGE_FLAG_ICONS: Record<LanguageCode, IconName> = {
  fr: "flag_fr",
  en: "flag_en",
  it: "flag_it",
  de: "flag_de",
  "pt-BR": "flag_pt-BR",
  es: "flag_es",
  nl: "flag_nl",
  "pt-PT": "flag_pt-PT",
  "zh-HK": "flag_zh-HK",
  "zh-SG": "flag_sg",
  "ko-KR": "flag_ko-KR",
  tr: "flag_tr",
};

interface ProfileLanguagesProps {
  isVisible: boolean;
  setLanguage: (language: LanguageCode) => void;
  onClose: () => void;
}

export function ProfileLanguages({ isVisible, setLanguage, onClose }: ProfileLanguagesProps) {
  const { lang } = useLanguage();
  const options = LANGUAGES_CODE.map((value) => ({
    value,
    label: LANGUAGES_LABEL[value],
    picture: <DSIcon name={LANGUAGE_FLAG_ICONS[value]} size={24} />,
  }));
  return (
    <PickerModal
      label={useIntl().formatMessage({ id: "common.language" })}
      isVisible={isVisible}
      options={options}
      current={lang}
      onSelect={setLanguage}
      onClose={onClose}
    />
  );
}
