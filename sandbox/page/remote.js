/** @import { Control } from "../control" */

/**
 * Controls a running sandbox over HTTP. Has every operation of `Control`, each returning a promise.
 * @param {string} address URL of the sandbox's page.
 * @returns {{ [Name in keyof Control]: (...args: Parameters<Control[Name]>) => Promise<ReturnType<Control[Name]>> }}
 */
export const remoteControl = (address) =>
  /** @type {any} */ (
    new Proxy(
      {},
      {
        get:
          (_, name) =>
          async (/** @type {unknown[]} */ ...args) => {
            const response = await fetch(new URL(`/control/${String(name)}`, address), {
              method: "POST",
              body: JSON.stringify(args),
            });
            if (!response.ok) throw new Error(await response.text());
            return response.json();
          },
      },
    )
  );
