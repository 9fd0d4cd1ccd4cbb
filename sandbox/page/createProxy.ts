import { request as sendRequest, type IncomingMessage, type ServerResponse } from "node:http";
import { connect } from "node:net";
import type { Duplex } from "node:stream";

/** Forwards requests and web sockets to the development server. */
export function createProxy(address: string) {
  const { hostname, port } = new URL(address);

  return {
    request(request: IncomingMessage, response: ServerResponse, path = request.url) {
      const { method, headers } = request;
      const forwarded = sendRequest(
        { hostname, port, path, method, headers: { ...headers, host: `${hostname}:${port}` } },
        (received) => {
          response.writeHead(received.statusCode ?? 502, received.headers);
          received.pipe(response);
        },
      );
      forwarded.on("error", () => {
        if (!response.headersSent) response.writeHead(502, { "content-type": "text/plain" });
        response.end(`The development server at ${address} doesn't answer\n`);
      });
      request.pipe(forwarded);
    },

    upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
      const forwarded = connect(Number(port), hostname, () => {
        const headers = Object.entries({ ...request.headers, host: `${hostname}:${port}`, origin: address });
        forwarded.write(
          `${request.method} ${request.url} HTTP/1.1\r\n${headers.map(([name, value]) => `${name}: ${value}\r\n`).join("")}\r\n`,
        );
        forwarded.write(head);
        forwarded.pipe(socket).pipe(forwarded);
      });
      forwarded.on("error", () => socket.destroy());
      socket.on("error", () => forwarded.destroy());
    },
  };
}
