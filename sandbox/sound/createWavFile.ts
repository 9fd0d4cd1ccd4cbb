import type { StoredFile } from "../server/fileResponse";
import { SAMPLE_RATE, createTune } from "./tune";

const headerSize = 44;
const fade = 2 * SAMPLE_RATE;
const tunes = new Map<string, Int16Array>();

function header(dataSize: number) {
  const bytes = Buffer.alloc(headerSize);
  bytes.write("RIFF", 0);
  bytes.writeUInt32LE(headerSize - 8 + dataSize, 4);
  bytes.write("WAVEfmt ", 8);
  bytes.writeUInt32LE(16, 16);
  bytes.writeUInt16LE(1, 20); // uncompressed
  bytes.writeUInt16LE(1, 22); // one channel
  bytes.writeUInt32LE(SAMPLE_RATE, 24);
  bytes.writeUInt32LE(SAMPLE_RATE * 2, 28);
  bytes.writeUInt16LE(2, 32);
  bytes.writeUInt16LE(16, 34);
  bytes.write("data", 36);
  bytes.writeUInt32LE(dataSize, 40);
  return bytes;
}

/** So many seconds of the tune of that name, computed for the part that is read. */
export function createWavFile(tuneName: string, seconds: number): StoredFile {
  const samples = Math.round(seconds * SAMPLE_RATE);
  const head = header(samples * 2);

  return {
    type: "audio/wav",
    size: headerSize + samples * 2,
    read(start, end) {
      const tune = tunes.get(tuneName) ?? createTune(tuneName);
      tunes.set(tuneName, tune);
      const first = Math.max(0, Math.floor((start - headerSize) / 2));
      const last = Math.min(samples, Math.ceil((end - headerSize) / 2));
      const sound = Buffer.alloc(Math.max(0, last - first) * 2);
      for (let i = first; i < last; i++) {
        const loudness = Math.min(1, i / fade, (samples - i) / fade);
        sound.writeInt16LE(Math.round((tune[i % tune.length] ?? 0) * loudness), (i - first) * 2);
      }
      const from = start < headerSize ? 0 : headerSize + first * 2;
      const bytes = start < headerSize ? Buffer.concat([head, sound]) : sound;
      return bytes.subarray(start - from, end - from);
    },
  };
}
