/**
 * The open alerts, newest last. Any code can open one by name; `ModalHost` draws them.
 *
 * An alert that was closed stays in the list while it fades out, marked as closing, and leaves it afterwards.
 */
import { create } from "zustand";

import type { DSDropdownProps } from "@/design-system/dropdown/DSDropdown";
import type { IconName } from "@/design-system/icons/registry";
import type { ColorToken } from "@/design-system/theme/tokens";

/** "DSModalStrict" is the same card, but only its own controls close it: the back button and the backdrop don't. */
export type ModalName = "DSModal" | "DSModalStrict";

export interface ModalButton {
  label: string;
  onPress?: () => void;
  testID?: string;
}

/** All texts arrive translated. */
export interface DSModalParams {
  /** Without a title an alert icon heads the card. */
  title?: string;
  subtitle?: string;
  body?: string;
  buttons?: ModalButton[];
  buttonsInRow?: boolean;
  hideCloseIcon?: boolean;
  dropdown?: DSDropdownProps;
  avatar?: { src: string; alt: string };
  headerImage?: { src: string; alt: string; size?: string };
  icon?: { name: IconName; size?: number; color?: ColorToken };
  /** On by default: a button also closes the alert. */
  shouldCloseOnPressButton?: boolean;
  isOnError?: boolean;
  /** Runs for the close control alone, never for a button, the back button or the backdrop. */
  onClose?: () => void;
}

export interface ModalEntry {
  key: number;
  name: ModalName;
  params: DSModalParams;
  isClosing: boolean;
}

export const useModalStack = create<{ entries: ModalEntry[] }>(() => ({ entries: [] }));

let lastKey = 0;

/** An alert that is open isn't opened again: it stays where it is, and its buttons do what the latest call asks for. */
export function openModal(name: ModalName, params: DSModalParams): void {
  const { entries } = useModalStack.getState();
  const open = entries.find(
    (entry) => !entry.isClosing && entry.name === name && isAlike(entry.params, params),
  );
  useModalStack.setState({
    entries: open
      ? entries.map((entry) => (entry === open ? { ...open, params } : entry))
      : [...entries, { key: ++lastKey, name, params, isClosing: false }],
  });
}

/** Whether a guest sees the same card. Actions leave no trace in JSON, and are new ones at every call. */
const isAlike = (one: DSModalParams, other: DSModalParams): boolean =>
  JSON.stringify(one) === JSON.stringify(other);

/** Asked at each press: two quick ones both come before the alert is drawn as closing. */
export function isModalEntryOpen(key: number): boolean {
  return useModalStack.getState().entries.some((entry) => entry.key === key && !entry.isClosing);
}

/**
 * Closes the newest alert of that name, or the newest of all. One that is already fading out counts: the action of a
 * button often asks for this although the button has closed its alert, and the alert below has to stay.
 */
export function closeModal(name?: ModalName): void {
  const entry = useModalStack.getState().entries.findLast((candidate) => !name || candidate.name === name);
  if (entry) closeModalEntry(entry.key);
}

export function closeAllModals(): void {
  markClosing(() => true);
}

export function closeModalEntry(key: number): void {
  markClosing((entry) => entry.key === key);
}

/** Called once the alert has faded out. */
export function removeModalEntry(key: number): void {
  useModalStack.setState(({ entries }) => ({ entries: entries.filter((entry) => entry.key !== key) }));
}

function markClosing(matches: (entry: ModalEntry) => boolean): void {
  useModalStack.setState(({ entries }) => ({
    entries: entries.map((entry) => (matches(entry) ? { ...entry, isClosing: true } : entry)),
  }));
}

const modal = { openModal, closeModal, closeAllModals };

/** The same operations for components. */
export function useModal(): typeof modal {
  return modal;
}
