type Listener = (event: object) => void;

const listeners = new Map<string, Listener>();

/** Stands in for the phone's recognizer. It hears what a test lets it hear. */
export const fakeSpeechRecognizer = {
  calls: [] as string[],
  emit: (event: string, details: object = {}) => listeners.get(event)?.(details),
};

const recordCall = (call: string) => void fakeSpeechRecognizer.calls.push(call);

/** For `jest.mock("expo-speech-recognition", …)`. */
export const expoSpeechRecognition = {
  ExpoSpeechRecognitionModule: {
    isRecognitionAvailable: () => false, // in the language that the phone is set to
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
