import { getWriterBadge, getLikeCount, getWriterName, getCommentOptions } from "./commentDetails";

const mine = { id: 1, user_id: "7" };
const others = { id: 2, user_id: 8 };

test.each([
  ["one's own", mine, false, "edit delete"],
  ["somebody else's", others, false, "report"],
  ["one that was reported", { ...others, is_reported: true }, false, "reported"],
  ["one whose writer is gone", { id: 3, user_id: null }, false, "report"],
  ["one's own, for an administrator", mine, true, "edit delete feature"],
  ["a featured one, for an administrator", { ...others, is_featured: true }, true, "report delete unfeature"],
])("the menu of %s", (_, comment, is_admin, options) => {
  for (const profile of [{ id: 7 }, { member: { id: 7 } }])
    expect(getCommentOptions(comment, { profile, axProfile: { is_admin } }).join(" ")).toBe(options);
});

test("nobody who is logged out owns what nobody wrote", () => {
  expect(getCommentOptions({ id: 3, user_id: undefined }, { profile: {}, axProfile: {} })).toEqual(["report"]);
});

test.each([
  [{}, 0],
  [{ liked_count: 0, is_liked: true }, 1],
  [{ liked_count: 1, is_liked: true }, 1],
  [{ liked_count: 5 }, 5],
])("likes of %j", (comment, likes) => expect(getLikeCount({ id: 1, ...comment })).toBe(likes));

test("names and badges", () => {
  expect(getWriterName({ id: 1, user_name: "benita lasmong" }, "")).toBe("Benita Lasmong");
  expect(getWriterName({ id: 1, user_name: "" }, "Kesto User 9")).toBe("Kesto User 9");
  const badge = (group_name?: string) => getWriterBadge({ id: 1, subscription_details: { group_name } });
  expect(badge("Solvane with Brakken")).toBe(badge("Brakken"));
  expect(badge("Solvane")).not.toBe(badge("Brakken"));
  expect([badge(""), badge(), getWriterBadge({ id: 1, subscription_details: null })]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});
