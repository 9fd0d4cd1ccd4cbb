// The system's bar at the bottom of the screen: a line on iPhones and iPads, three buttons on Android. These CSS masks
// give the bar its shape.
const createHomeIndicatorMask = (width: number, top: string) =>
  `linear-gradient(#000 0 0) 50% ${top} / ${width}px 5px no-repeat`;
const navigationButtonsSvg =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 264 48"><path d="M50 16v16L36 24z"/>' +
  '<circle cx="132" cy="24" r="8"/><rect x="214" y="17" width="14" height="14" rx="1"/></svg>';

/**
 * Devices that the browser can imitate: their window size in portrait, and the height of the bars at the top and bottom
 * of the screen, in points.
 */
export const devices = {
  android: {
    width: 390,
    height: 844,
    top: 32,
    bottom: 48,
    navigation: `url('data:image/svg+xml,${encodeURIComponent(navigationButtonsSvg)}') 50% / contain no-repeat`,
  },
  ios: { width: 390, height: 844, top: 59, bottom: 34, navigation: createHomeIndicatorMask(134, "75%") },
  ipad: { width: 820, height: 1180, top: 24, bottom: 20, navigation: createHomeIndicatorMask(290, "66%") },
} as const;

export type DeviceType = keyof typeof devices;
