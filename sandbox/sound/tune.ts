/** Samples a second: enough for soft notes, and half an hour stays under 30 MB. */
export const SAMPLE_RATE = 8000;

const beat = 1.5;
const bars = [0, -5, -3, -7];
const beatsInBar = 8;
const scale = [0, 2, 4, 7, 9];

/** The same number for the same text and place, spread evenly from 0 to 1. */
function seededRandom(text: string, place: number) {
  let hash = 2166136261 ^ place;
  for (const letter of text) hash = Math.imul(hash ^ (letter.codePointAt(0) ?? 0), 16777619);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822519);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

const frequency = (halfTones: number) => 220 * 2 ** (halfTones / 12);

/** Adds a plucked string that fades away; what rings past the end of the tune goes on at its beginning. */
function pluck(tune: Float32Array, at: number, pitch: number, loudness: number) {
  const first = Math.round(at * SAMPLE_RATE);
  const length = 4 * SAMPLE_RATE;
  const step = (2 * Math.PI * pitch) / SAMPLE_RATE;
  for (let i = 0; i < length; i++) {
    const swell = Math.min(1, i / 160) * Math.exp((-3.2 * i) / length) * (1 - i / length);
    const place = (first + i) % tune.length;
    tune[place] = (tune[place] ?? 0) + loudness * swell * (Math.sin(step * i) + 0.25 * Math.sin(2 * step * i));
  }
}

/** A quiet melody over four slow chords, which flows back into its beginning. Each name has one of its own. */
export function createTune(name: string): Int16Array {
  const tune = new Float32Array(bars.length * beatsInBar * beat * SAMPLE_RATE);
  const key = Math.floor(seededRandom(name, -1) * 7) - 3;
  bars.forEach((root, bar) => {
    for (let i = 0; i < beatsInBar; i++) {
      const place = bar * beatsInBar + i;
      const at = place * beat;
      if (i % 4 === 0) for (const part of [-12, -5, 0]) pluck(tune, at, frequency(key + root + part), 0.14);
      const note = scale[Math.floor(seededRandom(name, place) * scale.length)] ?? 0;
      if (seededRandom(name, place + 100) < 0.8) pluck(tune, at, frequency(key + note + 12), 0.2);
      if (seededRandom(name, place + 200) < 0.25) pluck(tune, at + beat / 2, frequency(key + note + 7), 0.1);
    }
  });
  return Int16Array.from(tune, (value) => Math.max(-1, Math.min(1, value)) * 0.7 * 32767);
}
