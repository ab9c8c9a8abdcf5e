import { Component, type ReactNode } from "react";

import { captureSentryError } from "@/errors/captureSentryError";

interface CardBoundaryProps {
  /** What the card shows; another one is tried again, since lists hand their rows on. */
  record: unknown;
  children: ReactNode;
}

/** What can't be drawn leaves its place in a list empty, and the other cards stay. */
export class CardBoundary extends Component<CardBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    captureSentryError(error, "Drawing a hotel card");
  }

  componentDidUpdate(before: CardBoundaryProps) {
    if (this.state.hasFailed && before.record !== this.props.record) this.setState({ hasFailed: false });
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
