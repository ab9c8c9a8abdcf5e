import { Component, createContext, createRef, use, type ReactNode, type RefObject } from "react";
import { Platform, View, type StyleProp, type ViewStyle } from "react-native";

import type { PageScroll } from "../page/usePageScroll";
import { useHotelStore } from "../store/HotelStoreProvider";
import { useTaxesAndFees } from "../store/useTaxesAndFees";
import { getOffersShift, type CardPlace, type OffersLayout } from "./offersShift";

export type OffersScroll = Pick<PageScroll, "getSight" | "moveBy">;

interface SteadyOffersProps {
  scroll: OffersScroll;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Offers that load anew don't move under the guest's finger. Browsers see to it by themselves; phones hold the place of a
 * scroll view's direct children alone, and all offers are in one. Each card stands in an `OfferPlace`.
 */
export function SteadyOffers(props: SteadyOffersProps) {
  // By a line each, cards grow with taxes on top and shrink when it gets too late to cancel.
  const { areOnTop } = useTaxesAndFees();
  const clock = useHotelStore((state) => state.clock);
  return <Keeper {...props} causes={[areOnTop, clock]} />;
}

type Register = (id: string, card: View) => () => void;

const RegisterContext = createContext<Register>(() => () => undefined);

interface OfferPlaceProps {
  /** The rate plan's. */
  id: string;
  ref?: RefObject<View | null>;
  children: ReactNode;
}

export function OfferPlace({ id, ref, children }: OfferPlaceProps) {
  const register = use(RegisterContext);
  return (
    <View
      collapsable={false}
      ref={(view) => {
        if (!view) return;
        if (ref) ref.current = view;
        const forget = register(id, view);
        return () => {
          if (ref) ref.current = null;
          forget();
        };
      }}
    >
      {children}
    </View>
  );
}

/** A class, since only these are asked before what they draw changes. */
class Keeper extends Component<SteadyOffersProps & { causes: unknown[] }> {
  private readonly frame = createRef<View>();
  private readonly cards = new Map<string, View>();

  private readonly register: Register = (id, card) => {
    this.cards.set(id, card);
    return () => void this.cards.delete(id);
  };

  /** Phones answer at once, and tell what is drawn next before anybody sees it. */
  private measure(): OffersLayout {
    let start = 0;
    let end = 0;
    this.frame.current?.measureInWindow((_x, y, _width, height) => {
      start = y;
      end = height;
    });
    const cards: CardPlace[] = [];
    for (const [id, card] of this.cards) {
      card.measureInWindow((_x, y, _width, height) => {
        cards.push({ id, top: y - start, bottom: y - start + height });
      });
    }
    return { cards: cards.sort((one, other) => one.top - other.top), end };
  }

  getSnapshotBeforeUpdate(): OffersLayout | null {
    return Platform.OS === "web" ? null : this.measure();
  }

  componentDidUpdate(_props: unknown, _state: unknown, before: OffersLayout | null) {
    if (!before) return;
    const { getSight, moveBy } = this.props.scroll;
    const shift = getOffersShift(before, this.measure(), getSight("OFFERS"));
    if (Math.abs(shift) >= 1) moveBy(shift);
  }

  render() {
    const { style, children } = this.props;
    return (
      <RegisterContext value={this.register}>
        <View ref={this.frame} style={style}>
          {children}
        </View>
      </RegisterContext>
    );
  }
}
