import { ProfilGoBackHeader } from "@/design-system/headers/ProfilGoBackHeader";
import { ScreenHeader } from "@/design-system/headers/ScreenHeader";
import { SectionScreenHeader } from "@/design-system/headers/SectionScreenHeader";

import { Example } from "../kit/Example";

export const title = "Headers";

const ignore = () => {};

export default function HeadersPage() {
  return (
    <>
      <Example title="To close" background="shadowBlack10">
        <ScreenHeader onPressBack={ignore} />
        <ScreenHeader title="How does it work?" onPressBack={ignore} />
        <ScreenHeader title="Allgemeine Geschäftsbedingungen" onPressBack={ignore} />
      </Example>
      <Example title="To go back" background="shadowBlack10">
        <ProfilGoBackHeader onPressBack={ignore} />
      </Example>
      <Example title="Of a tab" background="shadowBlack10">
        <SectionScreenHeader icon="heart" titleKey="account.favorites.title.my.favorites" />
        <SectionScreenHeader icon="user" titleKey="Meine Lieblingsunterkünfte" />
      </Example>
    </>
  );
}
