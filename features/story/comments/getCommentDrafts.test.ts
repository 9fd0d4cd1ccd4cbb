import { setSession } from "../../../data/session/session";
import { deviceStorage } from "../../../data/storage/deviceStorage";
import { flushStoreUpdates } from "../../../data/store/storeState";
import { getCommentDrafts } from "./getCommentDrafts";

test("doesn't restore the drafts of a user who is logged out while they load", async () => {
  const setUserId = (id?: number) => {
    setSession({ profile: { id } });
    flushStoreUpdates();
  };
  setUserId(7);
  await deviceStorage.setItem("commentDrafts", JSON.stringify({ delta: [["comment", "Half a thought"]] }));
  getCommentDrafts("delta");
  setUserId();
  await new Promise(setImmediate);
  expect(getCommentDrafts("delta").getText("comment")).toBe("");
});
