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
    // Returns false to prove that the app ignores the result on iOS, where it is only about the phone's own language.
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
