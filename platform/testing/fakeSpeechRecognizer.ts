type Listener = (event: object) => void;

const listeners = new Map<string, Listener>();

/**
 * Replaces the phone's speech recognizer in tests: records the app's calls, and emits the events that a test passes to
 * `emit`.
 */
export const fakeSpeechRecognizer = {
  calls: [] as string[],
  emit: (event: string, details: object = {}) => listeners.get(event)?.(details),
};

const recordCall = (call: string) => void fakeSpeechRecognizer.calls.push(call);

/** For `jest.mock("expo-speech-recognition", …)`. */
export const expoSpeechRecognition = {
  ExpoSpeechRecognitionModule: {
    // On iOS, this only covers the phone's own language, so the app must ignore the result.
    isRecognitionAvailable: () => false,
    requestPermissionsAsync: async () => ({ granted: true }),
    addListener(event: string, listener: Listener) {
      listeners.set(event, listener);
      return { remove: () => listeners.delete(event) };
    },
    start: ({ lang }: { lang: string }) => recordCall(`listen ${lang}`),
    stop: () => recordCall("stop"),
    abort: () => recordCall("abort"),
  },
};
