import { deviceStorage } from "../../data/storage/deviceStorage";
import { changeDashboard, getDashboard } from "../../data/store/tree";
import { fakeServices } from "../../data/testing/fakeServices";
import { saveStory } from "./saveStory";

const services = fakeServices();
const signIn = (isIn: boolean) => changeDashboard((now) => ({ ...now, isLoggedIn: isIn, isAXLoggedIn: isIn }));
const answer = async (body: object) => (await services.last()).answer({ data: body });
const written = () => services.received.map(({ config: { method } }) => method);
const isMarked = (id: string) =>
  (getDashboard().GET_BOOKMARK_DETAIL_API?.data as Record<string, { data: object }>)[id]?.data;
const row = (id: string) => ({ id: `row ${id}`, story_id: id, story_detail: { id } });
const kept = async () => JSON.parse((await deviceStorage.getItem("saved_shows")) ?? "null")?.data;
const idsOf = (data: { items: { story_id: string }[] }) => data.items.map(({ story_id }) => story_id).join("");

beforeEach(async () => {
  signIn(true);
  const data = { items: [row("a"), row("b")], count: 7, next_page: 2 };
  await deviceStorage.setItem("saved_shows", JSON.stringify({ data }));
});

test("of quick taps the last one counts, and the phone has the story at once", async () => {
  const story = { id: "c" };
  const ends = [true, false, true].map((isSaved) => saveStory(story, isSaved));
  expect(isMarked("c")).toEqual({ is_bookmarked: true });
  await answer({ code: 900, data: { ...row("c"), story_detail: { id: "c", "hero-image-metadata": null } } });
  expect(await Promise.all(ends)).toEqual([true, true, true]);
  expect(written()).toEqual(["post"]);
  expect(idsOf(await kept())).toBe("cab");
  expect(await kept()).toMatchObject({ count: 8, next_page: 1 });
  expect((await kept()).items[0]).toEqual(row("c"));
});

test("of a story that is too long for the phone only the text is left out", async () => {
  const text = "a".repeat(2_000_000);
  const saving = saveStory({ id: "long" }, true);
  const long = { ...row("long"), story_detail: { id: "long", headline: "A long night", cards: [{ id: text }] } };
  await answer({ code: 900, data: long });
  await saving;
  const story_detail = { id: "long", headline: "A long night" };
  expect((await kept()).items).toEqual([{ ...long, story_detail }, row("a"), row("b")]);
});

test("a story that the service takes without giving it back is saved, and can be taken out again", async () => {
  const saving = saveStory({ id: "c" }, true);
  await answer({ code: 900, data: null });
  expect(await saving).toBe(true);
  const removing = saveStory({ id: "c" }, false);
  await answer({ code: 900, data: null });
  expect(await removing).toBe(true);
});

test("what is refused stays", async () => {
  const removing = saveStory({ id: "a" }, false);
  expect(isMarked("a")).toEqual({ is_bookmarked: false });
  await answer({ code: 500, error: "Not today", data: {} });
  expect(await removing).toBe(false);
  expect(isMarked("a")).toEqual({ is_bookmarked: true });
  expect(idsOf(await kept())).toBe("ab");
});

test("nothing is kept for the next reader", async () => {
  const removing = saveStory({ id: "a" }, false);
  await services.last();
  signIn(false);
  await deviceStorage.forget("logout");
  await answer({ code: 900, data: {} });
  await removing;
  expect(await kept()).toBeUndefined();
});
