import { sessionInForce } from "../http/sessionInForce";

/** What runs once at a time in a session: whoever asks for it meanwhile gets the same answer. */
export function joined<Given extends readonly unknown[], Result>(work: (...given: Given) => Promise<Result>) {
  let running: { session: number; answer: Promise<Result> } | undefined;
  return (...given: Given) => {
    const session = sessionInForce();
    if (running?.session === session) return running.answer;
    const current = { session, answer: work(...given) };
    const end = () => {
      if (running === current) running = undefined;
    };
    running = current;
    current.answer.then(end, end);
    return current.answer;
  };
}
