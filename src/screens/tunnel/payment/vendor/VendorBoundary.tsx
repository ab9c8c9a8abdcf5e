import { Component, type ReactNode } from "react";

import { captureSentryError } from "@/errors/captureSentryError";

import { NoPayment } from "../NoPayment";

/** The vendor's kit throws at settings that it doesn't accept: then this form can't take the payment, and all else stays. */
export class VendorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    captureSentryError(error, "Drawing the checkout vendor's form");
  }

  render() {
    return this.state.hasFailed ? <NoPayment /> : this.props.children;
  }
}
