export const nativeAnimations: boolean = false;
