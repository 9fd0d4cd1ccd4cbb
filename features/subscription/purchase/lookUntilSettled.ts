import { waitInFront } from "../../../platform/device/inFront";
import { A_WHILE } from "./Purchase";

/** Who began to look last goes on with it. */
let looker = 0;

/** The reader would rather see their money arrive than wonder. Each pause is twice as long as the one before. */
export async function lookUntilSettled(look: () => Promise<boolean>) {
  const mine = ++looker;
  for (let pause = 5000; pause < A_WHILE; pause *= 2) {
    await waitInFront(pause);
    if (mine !== looker || !(await look())) return;
  }
}

export const stopLooking = () => void looker++;
