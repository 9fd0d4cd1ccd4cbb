/**
 * Generates the audio versions of sample stories: headline and first paragraphs, read by a synthetic voice.
 * Requires espeak-ng and sox (on Debian: espeak-ng, sox, libsox-fmt-mp3). Run it after you change a story with audio:
 *   npx tsx sandbox/readAloud/make.ts
 */
import { execFileSync } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { basename, join } from "node:path";

import { content } from "../content";

const PARAGRAPH_COUNT = 2;
const tempFolder = mkdtempSync(join(tmpdir(), "kestoria-voice-"));

for (const story of content.stories) {
  const audioKey = story["story-audio"]?.["s3-key"];
  if (!audioKey) continue;
  const html = story.cards?.[0]?.["story-elements"]?.find(({ text }) => text)?.text ?? "";
  const paragraphs = html
    .split("</p>")
    .slice(0, PARAGRAPH_COUNT)
    .map((paragraph) => paragraph.replace(/<[^>]+>/g, ""));
  const text = [story.headline, ...paragraphs].join("\n\n");

  const isHindi = story.id.startsWith("hindi-");
  const speechFile = join(tempFolder, "speech.wav");
  execFileSync(
    "espeak-ng",
    ["-v", isHindi ? "hi" : "en-gb", "-s", isHindi ? "140" : "150", "-p", "38", "-g", "3", "-w", speechFile],
    { input: text },
  );
  // Softens the voice, and compresses it to a small file.
  const outputFile = join(__dirname, "files", basename(audioKey));
  execFileSync("sox", [
    speechFile,
    "-r",
    "22050",
    "-c",
    "1",
    "-C",
    "32",
    outputFile,
    "gain",
    "-6",
    "bass",
    "+3",
    "treble",
    "-4",
    "norm",
    "-2",
    "pad",
    "0.2",
    "0.5",
  ]);
}
rmSync(tempFolder, { recursive: true });
