import { request as sendRequest, type IncomingMessage, type ServerResponse } from "node:http";
import { connect } from "node:net";
import type { Duplex } from "node:stream";

/** Forwards requests and web sockets to the development server. */
export function createProxy(serverUrl: string) {
  const { hostname, port } = new URL(serverUrl);

  return {
    forwardRequest(request: IncomingMessage, response: ServerResponse, path = request.url) {
      const { method, headers } = request;
      const forwardedRequest = sendRequest(
        { hostname, port, path, method, headers: { ...headers, host: `${hostname}:${port}` } },
        (serverResponse) => {
          response.writeHead(serverResponse.statusCode ?? 502, serverResponse.headers);
          serverResponse.pipe(response);
        },
      );
      forwardedRequest.on("error", () => {
        if (!response.headersSent) response.writeHead(502, { "content-type": "text/plain" });
        response.end(`The development server at ${serverUrl} doesn't respond\n`);
      });
      request.pipe(forwardedRequest);
    },

    forwardWebSocket(request: IncomingMessage, socket: Duplex, firstBytes: Buffer) {
      const serverSocket = connect(Number(port), hostname, () => {
        const headers = Object.entries({ ...request.headers, host: `${hostname}:${port}`, origin: serverUrl });
        serverSocket.write(
          `${request.method} ${request.url} HTTP/1.1\r\n${headers.map(([name, value]) => `${name}: ${value}\r\n`).join("")}\r\n`,
        );
        serverSocket.write(firstBytes);
        serverSocket.pipe(socket).pipe(serverSocket);
      });
      serverSocket.on("error", () => socket.destroy());
      socket.on("error", () => serverSocket.destroy());
    },
  };
}
