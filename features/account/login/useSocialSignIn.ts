import { useState } from "react";

import { platformName } from "../../../platform/device/platformName";
import { systemAlert } from "../../../platform/screen/systemAlert";
import { canSignIn, signIn, type SignInAnswer, type SignInProvider } from "../../../platform/vendors/signIn";
import { useToastHook } from "../../../theme/shell/useToastHook";

const names: Readonly<Record<SignInProvider, string>> = { google: "Google", facebook: "Facebook", apple: "Apple" };

type Token = Pick<Extract<SignInAnswer, { outcome: "token" }>, "token" | "fullName">;

/** Has another service say who the reader is. */
export function useSocialSignIn(onToken: (given: Token & { provider: SignInProvider }) => void) {
  const { errorToast } = useToastHook();
  const [isAsking, setIsAsking] = useState(false);

  const ask = async (provider: SignInProvider) => {
    setIsAsking(true);
    const answer = await signIn(provider);
    setIsAsking(false);
    if (answer.outcome === "token") onToken({ provider, token: answer.token, fullName: answer.fullName });
    if (answer.outcome === "unavailable")
      errorToast(`${names[provider]} Authentication is not supported on this device.`);
    if (answer.outcome === "error") systemAlert("Something went wrong", answer.message);
  };

  return {
    isAsking,
    isAppleAuthSupported: platformName === "ios" || canSignIn("apple"),
    onGoogleSignIn: () => void ask("google"),
    onFacebookSignIn: () => void ask("facebook"),
    onAppleSignIn: () => void ask("apple"),
  };
}
