/** For state outside components: tells whoever reads it that it has changed. */
export function signal() {
  const readers = new Set<() => void>();
  return {
    /** Returns how to unsubscribe. */
    subscribe(reader: () => void) {
      readers.add(reader);
      return () => void readers.delete(reader);
    },
    tell: () => readers.forEach((reader) => reader()),
  };
}
