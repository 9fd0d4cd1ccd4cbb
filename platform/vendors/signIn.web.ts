import type { signIn as phoneSide } from "./signIn";
import { answerIn, canSignIn, signInPage, type SignInAnswer } from "./signInPage";

/** Every window of the browser can close without a word. */
const LOOK = 300;

/** The provider's page opens in a window of its own and sends its answer from there. */
export const signIn = (async (provider) => {
  if (!canSignIn(provider)) return { outcome: "unavailable" };
  const page = signInPage(provider, window.location.origin);
  const popup = window.open(page, "sign-in", "popup,width=420,height=680");
  if (!popup) return { outcome: "error", message: "The browser has blocked the window of the provider." };

  return new Promise<SignInAnswer>((resolve) => {
    const finish = (answer: SignInAnswer) => {
      clearInterval(look);
      window.removeEventListener("message", hear);
      popup.close();
      resolve(answer);
    };
    const hear = ({ source, origin, data }: MessageEvent) => {
      if (source === popup && origin === new URL(page).origin) finish(answerIn(String(data)));
    };
    const look = setInterval(() => popup.closed && finish({ outcome: "cancelled" }), LOOK);
    window.addEventListener("message", hear);
  });
}) satisfies typeof phoneSide;
