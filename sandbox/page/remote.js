/** @import { Control } from "../control" */

/**
 * The control of a sandbox that runs elsewhere: every operation of `Control`, answered by a promise.
 * @param {string} address The page's address.
 * @returns {{ [Name in keyof Control]: (...given: Parameters<Control[Name]>) => Promise<ReturnType<Control[Name]>> }}
 */
export const remoteControl = (address) =>
  /** @type {any} */ (
    new Proxy(
      {},
      {
        get:
          (_, name) =>
          async (/** @type {unknown[]} */ ...given) => {
            const answer = await fetch(new URL(`/control/${String(name)}`, address), {
              method: "POST",
              body: JSON.stringify(given),
            });
            if (!answer.ok) throw new Error(await answer.text());
            return answer.json();
          },
      },
    )
  );
