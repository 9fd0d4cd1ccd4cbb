import { deviceStorage } from "../../data/storage/deviceStorage";
import { changeDashboard, getDashboard } from "../../data/store/dashboardState";
import { fakeServices } from "../../data/testing/fakeServices";
import { setBookmark } from "./setBookmark";

const services = fakeServices();
const signIn = (isIn: boolean) => changeDashboard((now) => ({ ...now, isLoggedIn: isIn, isAXLoggedIn: isIn }));
const answer = async (body: object) => (await services.last()).respond({ data: body });
const getRequestMethods = () => services.received.map(({ config: { method } }) => method);
const isMarked = (id: string) =>
  (getDashboard().GET_BOOKMARK_DETAIL_API?.data as Record<string, { data: object }>)[id]?.data;
const row = (id: string) => ({ id: `row ${id}`, story_id: id, story_detail: { id } });
const getOfflineCopy = async () => JSON.parse((await deviceStorage.getItem("saved_shows")) ?? "null")?.data;
const getIds = (data: { items: { story_id: string }[] }) => data.items.map(({ story_id }) => story_id).join("");

beforeEach(async () => {
  signIn(true);
  const data = { items: [row("a"), row("b")], count: 7, next_page: 2 };
  await deviceStorage.setItem("saved_shows", JSON.stringify({ data }));
});

test("of quick taps the last one counts, and the phone has the story at once", async () => {
  const story = { id: "c" };
  const ends = [true, false, true].map((isSaved) => setBookmark(story, isSaved));
  expect(isMarked("c")).toEqual({ is_bookmarked: true });
  await answer({ code: 900, data: { ...row("c"), story_detail: { id: "c", "hero-image-metadata": null } } });
  expect(await Promise.all(ends)).toEqual([true, true, true]);
  expect(getRequestMethods()).toEqual(["post"]);
  expect(getIds(await getOfflineCopy())).toBe("cab");
  expect(await getOfflineCopy()).toMatchObject({ count: 8, next_page: 1 });
  expect((await getOfflineCopy()).items[0]).toEqual(row("c"));
});

test("of a story that is too long for the phone only the text is left out", async () => {
  const text = "a".repeat(2_000_000);
  const saving = setBookmark({ id: "long" }, true);
  const long = { ...row("long"), story_detail: { id: "long", headline: "A long night", cards: [{ id: text }] } };
  await answer({ code: 900, data: long });
  await saving;
  const story_detail = { id: "long", headline: "A long night" };
  expect((await getOfflineCopy()).items).toEqual([{ ...long, story_detail }, row("a"), row("b")]);
});

test("a story that the service takes without giving it back is saved, and can be taken out again", async () => {
  const saving = setBookmark({ id: "c" }, true);
  await answer({ code: 900, data: null });
  expect(await saving).toBe(true);
  const removing = setBookmark({ id: "c" }, false);
  await answer({ code: 900, data: null });
  expect(await removing).toBe(true);
});

test("what is refused stays", async () => {
  const removing = setBookmark({ id: "a" }, false);
  expect(isMarked("a")).toEqual({ is_bookmarked: false });
  await answer({ code: 500, error: "Not today", data: {} });
  expect(await removing).toBe(false);
  expect(isMarked("a")).toEqual({ is_bookmarked: true });
  expect(getIds(await getOfflineCopy())).toBe("ab");
});

test("nothing is kept for the next reader", async () => {
  const removing = setBookmark({ id: "a" }, false);
  await services.last();
  signIn(false);
  await deviceStorage.clearOn("logout");
  await answer({ code: 900, data: {} });
  await removing;
  expect(await getOfflineCopy()).toBeUndefined();
});
