import { useEffect, useEffectEvent, useState, type ReactNode } from "react";

const PERIOD = 1000;
/** Most answers are there by then. */
const PERIODS_IN_SILENCE = 3;

interface LongWaitProps {
  /** Whether the reason holds at the moment. */
  isMeant?: () => boolean;
  /** Why it takes so long. */
  children: ReactNode;
}

/** Says why a press leads nowhere yet. To be drawn as long as it is waited for. */
export function LongWait({ isMeant = () => true, children }: LongWaitProps) {
  const [isLong, setLong] = useState(false);
  const look = useEffectEvent((periods: number) => setLong(periods >= PERIODS_IN_SILENCE && isMeant()));
  useEffect(() => {
    let periods = 0;
    const timer = setInterval(() => look(++periods), PERIOD);
    return () => clearInterval(timer);
  }, []);
  return isLong && children;
}
