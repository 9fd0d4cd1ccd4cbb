/** What the page's query holds under a name, written as JSON: it started the app, and is handed out once. */
function takeParameter(name: string): unknown {
  const url = new URL(window.location.href);
  const json = url.searchParams.get(name);
  if (!json) return undefined;
  url.searchParams.delete(name);
  window.history.replaceState(window.history.state, "", url);
  try {
    return JSON.parse(json);
  } catch {
    return undefined;
  }
}

/** Calls back for what started the app, and for what the page around it sends, each under its name. */
export function subscribeToHostPage(name: string, listener: (value: unknown) => void) {
  const receive = ({ data, origin }: MessageEvent) => {
    if (origin === window.location.origin && data?.[name]) listener(data[name]);
  };
  window.addEventListener("message", receive);
  const initial = takeParameter(name);
  if (initial) listener(initial);
  return () => window.removeEventListener("message", receive);
}
