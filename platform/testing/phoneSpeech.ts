type Hear = (event: object) => void;

const listeners = new Map<string, Hear>();

/** Stands in for the phone's recognizer. It hears what a test lets it hear. */
export const phoneSpeech = {
  asked: [] as string[],
  tell: (event: string, details: object = {}) => listeners.get(event)?.(details),
};

const ask = (what: string) => void phoneSpeech.asked.push(what);

/** For `jest.mock("expo-speech-recognition", …)`. */
export const expoSpeechRecognition = {
  ExpoSpeechRecognitionModule: {
    isRecognitionAvailable: () => false, // in the language that the phone is set to
    requestPermissionsAsync: async () => ({ granted: true }),
    addListener(event: string, hear: Hear) {
      listeners.set(event, hear);
      return { remove: () => listeners.delete(event) };
    },
    start: ({ lang }: { lang: string }) => ask(`listen ${lang}`),
    stop: () => ask("stop"),
    abort: () => ask("abort"),
  },
};
