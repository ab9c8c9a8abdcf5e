import { Component, type ReactElement, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";
import { captureSentryError } from "@/errors/captureSentryError";
import { useIntl } from "@/i18n/intl";
import { splash } from "@/platform/splash";
import { queryClient } from "@/queries/queryClient";

import { closeScreen } from "@/services/navigation/closeScreen";
import { MaintenanceIllustration } from "./search/illustrations";

interface ScreenBoundaryProps {
  children: ReactNode;
  /** What the screen shows; when it changes, a screen that couldn't be drawn is tried again. */
  params?: object;
  /** Without it there is no way back, since there is nothing to go back to. */
  onLeave?: () => void;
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
    return <UndrawnScreen onRetry={this.tryAgain} onLeave={this.props.onLeave} />;
  }
}

interface ScreenLayoutProps {
  children: ReactElement;
  route: { params?: object };
}

/** The `screenLayout` of every stack of screens. */
export function screenInStack({ children, route }: ScreenLayoutProps) {
  return (
    <ScreenBoundary params={route.params} onLeave={closeScreen}>
      {children}
    </ScreenBoundary>
  );
}

/** The `screenLayout` of the tabs, whose bar leads on. */
export function screenInTab({ children, route }: ScreenLayoutProps) {
  return <ScreenBoundary params={route.params}>{children}</ScreenBoundary>;
}

function UndrawnScreen({ onRetry, onLeave }: { onRetry: () => void; onLeave?: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <View role="alert" style={styles.page}>
      <MaintenanceIllustration />
      <DSText typo="title6" role="heading" style={styles.centred}>
        {formatMessage({ id: "common.message.error.occurred" })}
      </DSText>
      <View style={styles.buttons}>
        <DSButton
          size="small"
          label={formatMessage({ id: "search.serverError.retry" })}
          onPress={onRetry}
          style={styles.button}
        />
        {onLeave && (
          <DSButton
            size="small"
            variant="outlined"
            label={formatMessage({ id: "common.back" })}
            onPress={onLeave}
            style={styles.button}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 24,
    padding: 32,
    backgroundColor: colors.pureCloud,
  },
  centred: { textAlign: "center" },
  buttons: { gap: 16 },
  button: { width: "auto", minWidth: 160 },
});
