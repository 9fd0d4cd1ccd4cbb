import { useEffect, useState } from "react";

/**
 * Returns how many items of a long page to render: `initialCount` at first, then `batchSize` more at a time. This way,
 * the top of the page appears quickly. Once all items have rendered, new items render immediately.
 */
export function useRenderedCount(itemCount: number, initialCount: number, batchSize: number) {
  const [count, setCount] = useState(initialCount);
  const hasMore = count < itemCount;

  useEffect(() => {
    if (!hasMore) return;
    const timer = setTimeout(() => setCount(count + batchSize >= itemCount ? Infinity : count + batchSize));
    return () => clearTimeout(timer);
  }, [hasMore, count, batchSize, itemCount]);

  return count;
}
