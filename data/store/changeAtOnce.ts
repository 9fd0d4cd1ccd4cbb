import { tellAtOnce } from "./tree";

interface Change<Id, Value> {
  /** Shows a value: the one asked for before it has arrived, and the one that stands when it was refused. */
  show(id: Id, value: Value): void;
  /** Tells whether the service has taken the value. It must not throw. */
  write(id: Id, value: Value): Promise<boolean>;
}

interface Asked<Value> {
  wanted: Value;
  /** Whether the service holds in the end what was asked for last. */
  end: Promise<boolean>;
}

/**
 * For what a reader switches to and fro, such as a bookmark: it shows at once and is taken back when it fails. While
 * one write is on its way nothing else is sent; after it only what was asked for last, if that is something else.
 */
export function changeAtOnce<Id, Value>({ show, write }: Change<Id, Value>) {
  const running = new Map<Id, Asked<Value>>();

  async function settle(id: Id, held: Value, asked: Asked<Value>) {
    let stands = held;
    while (!Object.is(stands, asked.wanted)) {
      const sent = asked.wanted;
      if (await write(id, sent)) stands = sent;
      else if (Object.is(sent, asked.wanted)) {
        running.delete(id);
        show(id, stands);
        return false;
      }
    }
    running.delete(id);
    return true;
  }

  /** `held` is what the service holds, as far as it is known, when nothing is on its way. */
  return (id: Id, held: Value, wanted: Value): Promise<boolean> => {
    show(id, wanted);
    tellAtOnce(); // the next tap may follow within a tenth of a second
    const before = running.get(id);
    if (before) {
      before.wanted = wanted;
      return before.end;
    }
    const asked: Asked<Value> = { wanted, end: Promise.resolve(true) };
    running.set(id, asked);
    asked.end = settle(id, held, asked);
    return asked.end;
  };
}
