import { usePageName } from "@/design-system/speech/usePageName";
import { DSText, type DSTextProps } from "@/design-system/text/DSText";

interface PageTitleProps extends Pick<DSTextProps, "style"> {
  children: string;
}

/** What a page is called, where its header doesn't say it. */
export function PageTitle({ children, style }: PageTitleProps) {
  usePageName(children);
  return (
    <DSText typo="title1" role="heading" style={style}>
      {children}
    </DSText>
  );
}
