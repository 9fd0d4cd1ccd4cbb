import { useEffect, useState } from "react";

/**
 * Returns how many items of a long page to render: `first` at once, then `step` more at a time. Items that are added
 * later render immediately.
 */
export function useRenderedCount(total: number, first: number, step: number) {
  const [count, setCount] = useState(first);
  const hasMore = count < total;

  useEffect(() => {
    if (!hasMore) return;
    const timer = setTimeout(() => setCount(count + step >= total ? Infinity : count + step));
    return () => clearTimeout(timer);
  }, [hasMore, count, step, total]);

  return count;
}
