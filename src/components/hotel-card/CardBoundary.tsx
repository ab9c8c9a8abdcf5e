import { Component, type ReactNode } from "react";

import { captureSentryError } from "@/errors/captureSentryError";

interface CardBoundaryProps {
  /** The hotel of the card; another one is tried again, since lists hand their rows on. */
  hotel: unknown;
  children: ReactNode;
}

/** A hotel whose record can't be drawn leaves its place empty, and the other results stay. */
export class CardBoundary extends Component<CardBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    captureSentryError(error, "Drawing a hotel card");
  }

  componentDidUpdate(before: CardBoundaryProps) {
    if (this.state.hasFailed && before.hotel !== this.props.hotel) this.setState({ hasFailed: false });
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
