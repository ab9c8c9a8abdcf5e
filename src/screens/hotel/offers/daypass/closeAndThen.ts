type Listener = (event: { data?: { closing?: boolean } }) => void;

export interface ClosingNavigation {
  goBack: () => void;
  addListener: (event: "transitionEnd" | "beforeRemove", listener: Listener) => () => void;
}

/** A browser reports no end of a transition. */
const LONGEST_TRANSITION_MS = 800;

/** Closes the screen and goes on once it is gone, exactly once: two transitions at a time confuse phones. */
export function closeAndThen(navigation: ClosingNavigation, goOn: () => void): void {
  const finish = () => {
    clearTimeout(timer);
    stopListening();
    goOn();
  };
  const stopListening = navigation.addListener("transitionEnd", ({ data }) => {
    if (data?.closing) finish();
  });
  const timer = setTimeout(finish, LONGEST_TRANSITION_MS);
  navigation.goBack();
}
