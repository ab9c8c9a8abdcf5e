import { describeFailure } from "@/errors/describeFailure";
import { useIntl } from "@/i18n/intl";

import { MaintenanceIllustration } from "./MaintenanceIllustration";
import { MessagePage, type MessagePageProps } from "./MessagePage";

export interface FailurePageProps extends Omit<MessagePageProps, "title" | "buttons"> {
  /** What failed, where "An error has occurred" would say too much. */
  title?: string;
  /** What the load failed with: it decides what the guest is told, unless `text` does. */
  error?: unknown;
  onRetry?: () => void;
  isRetrying?: boolean;
  retryTestID?: string;
  /** Where the guest would otherwise be stuck. */
  onLeave?: () => void;
  leaveLabel?: string;
  /** Among other things that did load: without the picture. */
  isPart?: boolean;
}

/** In place of what can't be shown, with the ways on. */
export function FailurePage({
  error,
  title,
  text,
  onRetry,
  isRetrying = false,
  retryTestID,
  onLeave,
  leaveLabel,
  isPart = false,
  picture = !isPart && <MaintenanceIllustration />,
  ...page
}: FailurePageProps) {
  const { formatMessage } = useIntl();
  const told = describeFailure(error);
  const retry = {
    label: formatMessage({ id: "search.serverError.retry" }),
    onPress: onRetry,
    isLoading: isRetrying,
    testID: retryTestID,
  };
  const leave = { label: leaveLabel ?? formatMessage({ id: "common.back" }), onPress: onLeave };
  return (
    <MessagePage
      isAlert
      {...page}
      picture={picture}
      title={title ?? told.title}
      text={text ?? told.text}
      buttons={[retry, leave].filter(({ onPress }) => onPress)}
    />
  );
}
