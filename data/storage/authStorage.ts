import { deviceStorage } from "./deviceStorage";

/** The user's tokens, and two flags that decide which screen opens first. Save "" to clear a value. */
export const authStorage = {
  /** Token for the profile backend. */
  getAxJWTToken: () => deviceStorage.getItem("token"),
  setAxJWTToken: (token: string) => deviceStorage.setItem("token", token),
  getCookie: () => deviceStorage.getItem("cookie"),
  setCookie: (cookie: string) => deviceStorage.setItem("cookie", cookie),
  /** Token for the subscription platform. */
  getAccessTypeJWTToken: () => deviceStorage.getItem("accessTypeToken"),
  setAccessTypeJWTToken: (token: string) => deviceStorage.setItem("accessTypeToken", token),
  /** "true" if the user has completed or skipped the onboarding. */
  getOnBoardingScreenStatus: () => deviceStorage.getItem("onBoarded"),
  setOnBoardingScreenStatus: (onboardingStatus: "true" | "") => deviceStorage.setItem("onBoarded", onboardingStatus),
  /** "true" if the user has skipped the login. */
  getAuthSkipStatus: () => deviceStorage.getItem("isSkipped"),
  setAuthSkipStatus: (loginSkipStatus: "true" | "") => deviceStorage.setItem("isSkipped", loginSkipStatus),
};
