import { waitFor } from "@testing-library/react-native";

import { storyIndex } from "./searchIndex";

/** Each that the client has sent. */
const sent: Request[] = [];
class Request {
  status = 200;
  responseText = JSON.stringify({ results: [{ hits: [{ id: "a" }] }] });
  onload = () => {};
  open() {}
  setRequestHeader() {}
  getAllResponseHeaders = () => "";
  send() {
    sent.push(this);
  }
}

test("a search that is asked again doesn't wait for the one that was cut off", async () => {
  Object.assign(globalThis, { XMLHttpRequest: Request });
  const ask = () => storyIndex.search("river", { filters: "", page: 0, hitsPerPage: 50 });
  const cutOff = ask();
  await waitFor(() => expect(sent).toHaveLength(1));
  const again = ask();
  await waitFor(() => expect(sent).toHaveLength(2));
  sent[1]?.onload();
  expect(await again).toEqual([{ id: "a" }]);
  sent[0]?.onload();
  await cutOff;
});
