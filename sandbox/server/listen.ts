import { createServer, type IncomingMessage, type RequestListener, type Server } from "node:http";
import type { AddressInfo } from "node:net";

/** Listens on the port, or on a free one if it is already in use. */
export async function listen(
  listener: RequestListener,
  port: number,
  host: string,
): Promise<{ server: Server; port: number }> {
  const server = createServer(listener);
  const isPortTaken = await new Promise<boolean>((resolve, reject) => {
    server.once("error", (error: NodeJS.ErrnoException) =>
      error.code === "EADDRINUSE" ? resolve(true) : reject(error),
    );
    server.listen(port, host, () => resolve(false));
  });
  if (isPortTaken) return listen(listener, 0, host);
  return { server, port: (server.address() as AddressInfo).port };
}

/** Parses a request's URL. `new URL(url, base)` would treat "path" in "//path" as a host. */
export const getRequestUrl = ({ url = "/" }: IncomingMessage) => new URL(`http://sandbox${url}`);

export async function readBody(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  const text = Buffer.concat(chunks).toString("utf8");
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
