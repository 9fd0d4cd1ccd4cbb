/** A moment at which parts of the app that may not even be loaded have something to do. */
function moment() {
  const steps = new Set<() => unknown>();
  return {
    add(step: () => unknown) {
      steps.add(step);
      return () => void steps.delete(step);
    },
    /** Ends when every step has; their failures are their own. */
    reach: async () => void (await Promise.allSettled([...steps].map(async (step) => step()))),
  };
}

/** Playback stops and the queue is emptied. */
export const playerReset = moment();
/** A logout: whatever else knows the reader, such as a social sign-in or a purchase under way, forgets them. */
export const readerLeaves = moment();
