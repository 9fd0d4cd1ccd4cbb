import { createHash } from "node:crypto";
import type { IncomingMessage } from "node:http";
import type { Duplex } from "node:stream";

/** Constant of the WebSocket protocol, from which the server computes the `Sec-WebSocket-Accept` header. */
const HANDSHAKE_GUID = "258EAFA5-E914-47DA-95CA-C5AB0DC85B11";

/**
 * Sends short messages to all browser tabs with the control panel or the app. Uses web sockets, because browsers allow
 * only six HTTP connections per origin. With one long-lived connection per tab, a few tabs would use them up.
 */
export class PageNotifier {
  private sockets = new Set<Duplex>();

  accept(request: IncomingMessage, socket: Duplex, firstMessage: string) {
    const acceptHeader = createHash("sha1")
      .update(`${request.headers["sec-websocket-key"]}${HANDSHAKE_GUID}`)
      .digest("base64");
    socket.write(
      `HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Accept: ${acceptHeader}\r\n\r\n`,
    );
    this.sockets.add(socket);
    socket.on("data", () => socket.end()); // pages send nothing but the frame that closes the connection
    socket.on("error", () => socket.destroy());
    socket.on("close", () => this.sockets.delete(socket));
    socket.write(createFrame(firstMessage));
  }

  send(message: string) {
    for (const socket of this.sockets) socket.write(createFrame(message));
  }

  close() {
    for (const socket of this.sockets) socket.destroy();
  }
}

/** Creates a WebSocket frame. The text can have up to 125 bytes. */
const createFrame = (text: string) => Buffer.concat([Buffer.from([0x81, text.length]), Buffer.from(text)]);
