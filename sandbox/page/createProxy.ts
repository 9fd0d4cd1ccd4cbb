import { request as ask, type IncomingMessage, type ServerResponse } from "node:http";
import { connect } from "node:net";
import type { Duplex } from "node:stream";

/** Hands everything that the page doesn't serve itself to the development server. */
export function createProxy(address: string) {
  const { hostname, port } = new URL(address);

  return {
    request(request: IncomingMessage, response: ServerResponse, path = request.url) {
      const { method, headers } = request;
      const onward = ask(
        { hostname, port, path, method, headers: { ...headers, host: `${hostname}:${port}` } },
        (answer) => {
          response.writeHead(answer.statusCode ?? 502, answer.headers);
          answer.pipe(response);
        },
      );
      onward.on("error", () => {
        if (!response.headersSent) response.writeHead(502, { "content-type": "text/plain" });
        response.end(`The development server at ${address} doesn't answer\n`);
      });
      request.pipe(onward);
    },

    upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
      const onward = connect(Number(port), hostname, () => {
        const headers = Object.entries({ ...request.headers, host: `${hostname}:${port}`, origin: address });
        onward.write(
          `${request.method} ${request.url} HTTP/1.1\r\n${headers.map(([name, value]) => `${name}: ${value}\r\n`).join("")}\r\n`,
        );
        onward.write(head);
        onward.pipe(socket).pipe(onward);
      });
      onward.on("error", () => socket.destroy());
      socket.on("error", () => onward.destroy());
    },
  };
}
