import { useEffect, useState } from "react";

/** How many parts of a long page to draw: a first screenful at once, and the others in small steps right after. */
export function useSteps(total: number, first: number, step: number) {
  const [count, setCount] = useState(first);
  const isMore = count < total;

  useEffect(() => {
    if (!isMore) return;
    const timer = setTimeout(() => setCount(count + step));
    return () => clearTimeout(timer);
  }, [isMore, count, step]);

  return count;
}
