import { useEffect, useState } from "react";

/**
 * How many parts of a long page to draw: a first screenful at once, and the others in small steps right after. What
 * is added to a page that is there in full is drawn at once.
 */
export function useRenderedCount(total: number, first: number, step: number) {
  const [count, setCount] = useState(first);
  const isMore = count < total;

  useEffect(() => {
    if (!isMore) return;
    const timer = setTimeout(() => setCount(count + step >= total ? Infinity : count + step));
    return () => clearTimeout(timer);
  }, [isMore, count, step, total]);

  return count;
}
