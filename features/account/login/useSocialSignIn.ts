import { useState } from "react";

import { errorToast } from "../../../data/state/toasts";
import { platformName } from "../../../platform/device/platformName";
import { showAlert } from "../../../platform/screen/showAlert";
import { canSignIn, signIn, type SignInResult, type SignInProvider } from "../../../platform/vendors/signIn";

const providerNames: Readonly<Record<SignInProvider, string>> = {
  google: "Google",
  facebook: "Facebook",
  apple: "Apple",
};

type TokenAndFullName = Pick<Extract<SignInResult, { outcome: "token" }>, "token" | "fullName">;

/** Logs in with Google, Facebook or Apple. */
export function useSocialSignIn(onToken: (login: TokenAndFullName & { provider: SignInProvider }) => void) {
  const [isSigningIn, setIsSigningIn] = useState(false);

  const signInWith = async (provider: SignInProvider) => {
    setIsSigningIn(true);
    const result = await signIn(provider);
    setIsSigningIn(false);
    if (result.outcome === "token") onToken({ provider, token: result.token, fullName: result.fullName });
    if (result.outcome === "unavailable")
      errorToast(`${providerNames[provider]} Authentication is not supported on this device.`);
    if (result.outcome === "error") showAlert("Something went wrong", result.message);
  };

  return {
    isSigningIn,
    isAppleAuthSupported: platformName === "ios" || canSignIn("apple"),
    onGoogleSignIn: () => void signInWith("google"),
    onFacebookSignIn: () => void signInWith("facebook"),
    onAppleSignIn: () => void signInWith("apple"),
  };
}
