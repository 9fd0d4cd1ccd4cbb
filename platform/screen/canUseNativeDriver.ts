/** Value for the `useNativeDriver` option of animations. Browsers have no native driver. */
export const canUseNativeDriver: boolean = true;
