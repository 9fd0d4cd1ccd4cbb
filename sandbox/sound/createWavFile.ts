import type { StoredFile } from "../server/fileResponse";
import { SAMPLE_RATE, createTune } from "./tune";

const HEADER_SIZE = 44;
const FADE_SAMPLES = 2 * SAMPLE_RATE;
const tunes = new Map<string, Int16Array>();

function createHeader(dataSize: number) {
  const bytes = Buffer.alloc(HEADER_SIZE);
  bytes.write("RIFF", 0);
  bytes.writeUInt32LE(HEADER_SIZE - 8 + dataSize, 4);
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

/** Creates an audio file that repeats a tune. The samples are only generated when they are read. */
export function createWavFile(tuneName: string, seconds: number): StoredFile {
  const sampleCount = Math.round(seconds * SAMPLE_RATE);
  const header = createHeader(sampleCount * 2);

  return {
    mimeType: "audio/wav",
    size: HEADER_SIZE + sampleCount * 2,
    read(start, end) {
      const tune = tunes.get(tuneName) ?? createTune(tuneName);
      tunes.set(tuneName, tune);
      const firstSampleIndex = Math.max(0, Math.floor((start - HEADER_SIZE) / 2));
      const endSampleIndex = Math.min(sampleCount, Math.ceil((end - HEADER_SIZE) / 2));
      const samples = Buffer.alloc(Math.max(0, endSampleIndex - firstSampleIndex) * 2);
      for (let i = firstSampleIndex; i < endSampleIndex; i++) {
        const volume = Math.min(1, i / FADE_SAMPLES, (sampleCount - i) / FADE_SAMPLES);
        samples.writeInt16LE(Math.round((tune[i % tune.length] ?? 0) * volume), (i - firstSampleIndex) * 2);
      }
      const bytesPositionInFile = start < HEADER_SIZE ? 0 : HEADER_SIZE + firstSampleIndex * 2;
      const bytes = start < HEADER_SIZE ? Buffer.concat([header, samples]) : samples;
      return bytes.subarray(start - bytesPositionInFile, end - bytesPositionInFile);
    },
  };
}
