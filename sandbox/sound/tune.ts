/** Samples per second. The low rate keeps half an hour of audio under 30 MB. */
export const SAMPLE_RATE = 8000;

const BEAT_SECONDS = 1.5;
const BEATS_PER_BAR = 8;
/** Semitones from the first chord to each chord. A negative number means that the chord is lower. */
const chordRoots = [0, -5, -3, -7];
/** Notes of the melody, in semitones above the lowest one. */
const scale = [0, 2, 4, 7, 9];

/** Returns a pseudo-random number from 0 to 1, which only depends on the text and the index. */
function seededRandom(text: string, index: number) {
  let hash = 2166136261 ^ index;
  for (const letter of text) hash = Math.imul(hash ^ (letter.codePointAt(0) ?? 0), 16777619);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822519);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

/** Returns the frequency of a note in hertz. The note A3 has 220 Hz. */
const toFrequency = (semitonesAboveA3: number) => 220 * 2 ** (semitonesAboveA3 / 12);

/**
 * Adds the sound of a plucked string to the tune. A note that exceeds the end of the tune continues at its start,
 * because the tune loops.
 */
function addPluckedNote(tune: Float32Array, startSeconds: number, frequency: number, volume: number) {
  const startIndex = Math.round(startSeconds * SAMPLE_RATE);
  const sampleCount = 4 * SAMPLE_RATE;
  const radiansPerSample = (2 * Math.PI * frequency) / SAMPLE_RATE;
  for (let i = 0; i < sampleCount; i++) {
    /** Makes the note start softly and fade out. */
    const fadeFactor = Math.min(1, i / 160) * Math.exp((-3.2 * i) / sampleCount) * (1 - i / sampleCount);
    const index = (startIndex + i) % tune.length;
    tune[index] =
      (tune[index] ?? 0) +
      volume * fadeFactor * (Math.sin(radiansPerSample * i) + 0.25 * Math.sin(2 * radiansPerSample * i));
  }
}

/** Creates a melody over four chords, which can be repeated without a gap. Each name has a different melody. */
export function createTune(name: string): Int16Array {
  const tune = new Float32Array(chordRoots.length * BEATS_PER_BAR * BEAT_SECONDS * SAMPLE_RATE);
  const transposition = Math.floor(seededRandom(name, -1) * 7) - 3;
  chordRoots.forEach((rootNote, bar) => {
    for (let i = 0; i < BEATS_PER_BAR; i++) {
      const beat = bar * BEATS_PER_BAR + i;
      const startSeconds = beat * BEAT_SECONDS;
      if (i % 4 === 0)
        for (const semitonesFromRoot of [-12, -5, 0])
          addPluckedNote(tune, startSeconds, toFrequency(transposition + rootNote + semitonesFromRoot), 0.14);
      const note = scale[Math.floor(seededRandom(name, beat) * scale.length)] ?? 0;
      if (seededRandom(name, beat + 100) < 0.8)
        addPluckedNote(tune, startSeconds, toFrequency(transposition + note + 12), 0.2);
      if (seededRandom(name, beat + 200) < 0.25)
        addPluckedNote(tune, startSeconds + BEAT_SECONDS / 2, toFrequency(transposition + note + 7), 0.1);
    }
  });
  return Int16Array.from(tune, (value) => Math.max(-1, Math.min(1, value)) * 0.7 * 32767);
}
