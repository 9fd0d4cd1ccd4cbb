export const canUseNativeDriver: boolean = false;
