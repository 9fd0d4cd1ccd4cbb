/** A file whose content is read or generated while it is sent. */
export interface StoredFile {
  mimeType: string;
  size: number;
  /** Returns the bytes from `start` up to, but not including, `end`. */
  read: (start: number, end: number) => Uint8Array;
}

const CHUNK_SIZE = 64 * 1024;

function toStream(read: StoredFile["read"], start: number, end: number) {
  let position = start;
  return new ReadableStream<Uint8Array>({
    pull(controller) {
      const chunkStart = position;
      position = Math.min(chunkStart + CHUNK_SIZE, end);
      if (chunkStart < position) controller.enqueue(read(chunkStart, position));
      if (position === end) controller.close();
    },
  });
}

/** Streams a file, or only the part that the `Range` header requests. Audio players send this header. */
export function fileResponse({ mimeType, size, read }: StoredFile, range = "") {
  const headers = {
    "content-type": mimeType,
    "cache-control": "public, max-age=31536000, immutable",
    "accept-ranges": "bytes",
  };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
  const start = Number(from ?? 0);
  if (from && start >= size)
    return new Response(null, { status: 416, headers: { ...headers, "content-range": `bytes */${size}` } });
  const end = Math.min(to ? Number(to) + 1 : Infinity, size);
  return new Response(toStream(read, start, end), {
    status: from ? 206 : 200,
    headers: {
      ...headers,
      "content-length": String(end - start),
      ...(from ? { "content-range": `bytes ${start}-${end - 1}/${size}` } : {}),
    },
  });
}
