/** What the page's query holds under a name, written as JSON: it started the app, and is handed out once. */
function takeFirst(name: string): unknown {
  const address = new URL(window.location.href);
  const written = address.searchParams.get(name);
  if (!written) return undefined;
  address.searchParams.delete(name);
  window.history.replaceState(window.history.state, "", address);
  try {
    return JSON.parse(written);
  } catch {
    return undefined;
  }
}

/** Calls back for what started the app, and for what the page around it sends, each under its name. */
export function fromOutside(name: string, arrived: (value: unknown) => void) {
  const receive = ({ data, origin }: MessageEvent) => {
    if (origin === window.location.origin && data?.[name]) arrived(data[name]);
  };
  window.addEventListener("message", receive);
  const first = takeFirst(name);
  if (first) arrived(first);
  return () => window.removeEventListener("message", receive);
}
