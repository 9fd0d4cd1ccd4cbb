/** For `useNativeDriver`: phones move things without the app's own thread. */
export const canUseNativeDriver: boolean = true;
