import { useIsFocused } from "expo-router";
import { Component, Fragment, type ReactElement, type ReactNode } from "react";

import { FailurePage } from "@/components/pages/FailurePage";
import { Sight, useIsInSight } from "@/design-system/speech/Sight";
import { captureSentryError } from "@/errors/captureSentryError";
import { useIntl } from "@/i18n/intl";
import { splash } from "@/platform/splash";
import { queryClient } from "@/queries";
import { closeScreenOnce, type FocusAware } from "@/services/navigation/closeScreen";

interface ScreenBoundaryProps {
  children: ReactNode;
  /** What the screen shows; when it changes, a screen that couldn't be drawn is tried again. */
  params?: object;
  /** Without it there is no way back, since there is nothing to go back to. */
  onLeave?: () => void;
  /** In place of the message, where the guest has to know more. */
  fallback?: ReactNode;
}

/** Shows a message in place of a screen that can't be drawn, and reports it; what lies around it stays. */
export class ScreenBoundary extends Component<ScreenBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    captureSentryError(error, "Drawing a screen");
    // The app's very first screen shows it: nobody else would take the splash screen away.
    splash.hide();
  }

  componentDidUpdate(before: ScreenBoundaryProps) {
    if (this.state.hasFailed && before.params !== this.props.params) this.setState({ hasFailed: false });
  }

  tryAgain = () => {
    // The answer that it couldn't draw is asked for again. What other screens show stays.
    queryClient.removeQueries({ type: "inactive" });
    this.setState({ hasFailed: false });
  };

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      this.props.fallback ?? (
        <InLanguage>
          <FailurePage onRetry={this.tryAgain} onLeave={this.props.onLeave} />
        </InLanguage>
      )
    );
  }
}

/**
 * Prices and dates are written by plain functions that know the language; a new one draws every screen anew. The stacks
 * and tabs around the screens stay, or the guest would be taken to their first screens.
 */
function InLanguage({ children }: { children: ReactNode }) {
  return <Fragment key={useIntl().locale}>{children}</Fragment>;
}

/** A screen that lies below another one is silent. */
export function WhileInFront({ children }: { children: ReactNode }) {
  const isInSight = useIsInSight();
  const isFocused = useIsFocused();
  return <Sight value={isInSight && isFocused}>{children}</Sight>;
}

interface ScreenLayoutProps {
  children: ReactElement;
  route: { params?: object };
  navigation: FocusAware;
}

/** The `screenLayout` of the root's stack, whose screens are stacks and tabs themselves. */
export function groupInStack({ children, route, navigation }: ScreenLayoutProps) {
  return (
    <WhileInFront>
      <ScreenBoundary params={route.params} onLeave={() => closeScreenOnce(navigation)}>
        {children}
      </ScreenBoundary>
    </WhileInFront>
  );
}

/** The `screenLayout` of every other stack. */
export function screenInStack({ children, ...screen }: ScreenLayoutProps) {
  return groupInStack({ children: <InLanguage>{children}</InLanguage>, ...screen });
}

/** The `screenLayout` of the tabs, whose bar leads on. */
export function screenInTab({ children, route }: Omit<ScreenLayoutProps, "navigation">) {
  return (
    <WhileInFront>
      <ScreenBoundary params={route.params}>
        <InLanguage>{children}</InLanguage>
      </ScreenBoundary>
    </WhileInFront>
  );
}
