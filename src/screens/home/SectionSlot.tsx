import { Component, useCallback, type ComponentType, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Pulse } from "@/design-system/display/Pulse";
import { captureSentryError } from "@/errors/captureSentryError";
import { useOnReturn } from "@/hooks";

import { ClosingView } from "./ClosingView";
import { HOME_CARDS_HORIZONTAL_PADDING } from "./homeCards";
import { HomeSection, SectionReport, type SectionState } from "./HomeSection";

interface SectionSlotProps {
  name: string;
  Section: ComponentType;
  /** In the section's place until it answers. */
  Skeleton?: ComponentType;
  /** The one outline of the page that says that something loads. */
  isFirstOutlined: boolean;
  /** Nothing came: the skeleton gives its place away. */
  isClosing: boolean;
  onClosed: (name: string) => void;
  onReport: (name: string, state: SectionState) => void;
  onHeight: (name: string, height: number) => void;
}

/** A section's place in the page. */
export function SectionSlot({
  name,
  Section,
  Skeleton,
  isFirstOutlined,
  isClosing,
  onClosed,
  onReport,
  onHeight,
}: SectionSlotProps) {
  const report = useCallback((state: SectionState) => onReport(name, state), [name, onReport]);
  const reportClosed = useCallback(() => onClosed(name), [name, onClosed]);
  return (
    <View onLayout={({ nativeEvent }) => onHeight(name, nativeEvent.layout.height)}>
      <SectionReport value={report}>
        <SectionBoundary name={name}>
          <Section />
        </SectionBoundary>
      </SectionReport>
      {Skeleton && (
        <ClosingView isClosing={isClosing} onClosed={reportClosed}>
          <View aria-hidden={!isFirstOutlined || isClosing}>
            <Pulse style={styles.skeleton}>
              <Skeleton />
            </Pulse>
          </View>
        </ClosingView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  skeleton: { overflow: "hidden", paddingHorizontal: HOME_CARDS_HORIZONTAL_PADDING },
});

interface SectionBoundaryProps {
  name: string;
  children: ReactNode;
}

/** A section that can't be drawn is reported and left out, until the guest comes back to the page. */
class SectionBoundary extends Component<SectionBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    captureSentryError(error, `Drawing a section of the home page: ${this.props.name}`);
  }

  tryAgain = () => this.setState({ hasFailed: false });

  render() {
    return this.state.hasFailed ? <NoSection onReturn={this.tryAgain} /> : this.props.children;
  }
}

function NoSection({ onReturn }: { onReturn: () => void }) {
  useOnReturn(onReturn);
  return <HomeSection />;
}
