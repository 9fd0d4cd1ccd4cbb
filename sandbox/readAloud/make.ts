/**
 * Has the sandbox's stories read aloud: headline and first paragraphs, by a synthetic voice.
 * Needs the programs espeak-ng and sox (on Debian: espeak-ng, sox, libsox-fmt-mp3). Run it after changing such a story:
 *   npx tsx sandbox/readAloud/make.ts
 */
import { execFileSync } from "node:child_process";
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { basename, join } from "node:path";

import { content } from "../content";

const PARAGRAPHS = 2;
const folder = mkdtempSync(join(tmpdir(), "kestoria-voice-"));

for (const story of content.stories) {
  const key = story["story-audio"]?.["s3-key"];
  if (!key) continue;
  const html = story.cards?.[0]?.["story-elements"]?.find(({ text }) => text)?.text ?? "";
  const paragraphs = html
    .split("</p>")
    .slice(0, PARAGRAPHS)
    .map((each) => each.replace(/<[^>]+>/g, ""));
  const text = [story.headline, ...paragraphs].join("\n\n");

  const isHindi = story.id.startsWith("hindi-");
  const spoken = join(folder, "spoken.wav");
  execFileSync(
    "espeak-ng",
    ["-v", isHindi ? "hi" : "en-gb", "-s", isHindi ? "140" : "150", "-p", "38", "-g", "3", "-w", spoken],
    { input: text },
  );
  // Softened, and as small as a voice may be.
  const out = join(__dirname, "files", basename(key));
  execFileSync("sox", [
    spoken,
    "-r",
    "22050",
    "-c",
    "1",
    "-C",
    "32",
    out,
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
rmSync(folder, { recursive: true });
