import { createHash } from "node:crypto";
import type { IncomingMessage } from "node:http";
import type { Duplex } from "node:stream";

/** Fixed by the WebSocket protocol. */
const PROTOCOL_ID = "258EAFA5-E914-47DA-95CA-C5AB0DC85B11";

/**
 * Sends short messages to all open pages. Uses web sockets, because browsers limit other long-lived connections to six
 * per origin, which a few open pages would use up.
 */
export class PageNotifier {
  private sockets = new Set<Duplex>();

  accept(request: IncomingMessage, socket: Duplex, first: string) {
    const key = createHash("sha1").update(`${request.headers["sec-websocket-key"]}${PROTOCOL_ID}`).digest("base64");
    socket.write(
      `HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Accept: ${key}\r\n\r\n`,
    );
    this.sockets.add(socket);
    socket.on("data", () => socket.end()); // pages only send the closing frame
    socket.on("error", () => socket.destroy());
    socket.on("close", () => this.sockets.delete(socket));
    socket.write(frame(first));
  }

  send(message: string) {
    for (const socket of this.sockets) socket.write(frame(message));
  }

  close() {
    for (const socket of this.sockets) socket.destroy();
  }
}

/** Returns an unmasked text frame, for texts of up to 125 bytes. */
const frame = (text: string) => Buffer.concat([Buffer.from([0x81, text.length]), Buffer.from(text)]);
