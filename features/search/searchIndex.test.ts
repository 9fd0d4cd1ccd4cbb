import { waitFor } from "@testing-library/react-native";

import { storyIndex } from "./searchIndex";

const sentRequests: FakeRequest[] = [];
class FakeRequest {
  status = 200;
  responseText = JSON.stringify({ results: [{ hits: [{ id: "a" }] }] });
  onload = () => {};
  open() {}
  setRequestHeader() {}
  getAllResponseHeaders = () => "";
  send() {
    sentRequests.push(this);
  }
}

test("a retry doesn't wait for the interrupted request", async () => {
  Object.assign(globalThis, { XMLHttpRequest: FakeRequest });
  const search = () => storyIndex.search("river", { filters: "", page: 0, hitsPerPage: 50 });
  const interruptedSearch = search();
  await waitFor(() => expect(sentRequests).toHaveLength(1));
  const retry = search();
  await waitFor(() => expect(sentRequests).toHaveLength(2));
  sentRequests[1]?.onload();
  expect(await retry).toEqual([{ id: "a" }]);
  sentRequests[0]?.onload();
  await interruptedSearch;
});
