/** @import { SandboxControl } from "../control" */

/**
 * Controls a running sandbox over HTTP. Has every operation of `SandboxControl`, each returning a promise.
 * @param {string} address URL of the sandbox's page.
 * @returns {{
 *   [Name in keyof SandboxControl]:
 *     (...args: Parameters<SandboxControl[Name]>) => Promise<ReturnType<SandboxControl[Name]>>
 * }}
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
