import { useState } from "react";

export interface StepProps {
  nextStep: () => void;
  prevStep: () => void;
  /** From the first step past the second one. */
  skipIntro: () => void;
}

/** Where the guest stands among `count` steps. `onFinished` runs at once, while the last step is still on screen. */
export function useSteps(count: number, onFinished: () => void): StepProps & { currentIndex: number } {
  const [currentIndex, setCurrentIndex] = useState(0);

  function goTo(index: number) {
    if (index < 0 || index >= count) throw new Error("Invalid step index");
    setCurrentIndex(index);
  }

  return {
    currentIndex,
    nextStep: () => (currentIndex + 1 === count ? onFinished() : goTo(currentIndex + 1)),
    prevStep: () => goTo(currentIndex - 1),
    skipIntro: () => {
      if (currentIndex === 0) goTo(2);
    },
  };
}
