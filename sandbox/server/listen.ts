import { createServer, type IncomingMessage, type RequestListener, type Server } from "node:http";
import type { AddressInfo } from "node:net";

/** Listens on the port, or on a free one when that is taken. */
export async function listen(
  handle: RequestListener,
  port: number,
  host: string,
): Promise<{ server: Server; port: number }> {
  const server = createServer(handle);
  const taken = await new Promise<boolean>((resolve, reject) => {
    server.once("error", (error: NodeJS.ErrnoException) =>
      error.code === "EADDRINUSE" ? resolve(true) : reject(error),
    );
    server.listen(port, host, () => resolve(false));
  });
  if (taken) return listen(handle, 0, host);
  return { server, port: (server.address() as AddressInfo).port };
}

/** What a request asks for, whatever its address looks like. */
export const getRequestUrl = ({ url = "/" }: IncomingMessage) => new URL(`http://sandbox${url}`);

export async function readBody(request: IncomingMessage): Promise<unknown> {
  const parts: Buffer[] = [];
  for await (const part of request) parts.push(part as Buffer);
  const text = Buffer.concat(parts).toString("utf8");
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
