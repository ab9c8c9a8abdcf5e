export interface HtmlViewProps {
  /** A whole document. None of its scripts run; its links open outside the app. */
  html: string;
}
