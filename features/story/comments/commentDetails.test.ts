import { getWriterBadge, getLikeCount, getWriterName, getCommentOptions } from "./commentDetails";

const ownComment = { id: 1, user_id: "7" };
const otherComment = { id: 2, user_id: 8 };

test.each([
  ["the user's own comment", ownComment, false, "edit delete"],
  ["another user's comment", otherComment, false, "report"],
  ["a reported comment", { ...otherComment, is_reported: true }, false, "reported"],
  ["a comment of a deleted user", { id: 3, user_id: null }, false, "report"],
  ["an administrator's own comment", ownComment, true, "edit delete feature"],
  ["a featured comment, for administrators", { ...otherComment, is_featured: true }, true, "report delete unfeature"],
])("offers the right options for %s", (_, comment, is_admin, options) => {
  for (const profile of [{ id: 7 }, { member: { id: 7 } }])
    expect(getCommentOptions(comment, { profile, axProfile: { is_admin } }).join(" ")).toBe(options);
});

test("doesn't let guests edit comments without a user", () => {
  expect(getCommentOptions({ id: 3, user_id: undefined }, { profile: {}, axProfile: {} })).toEqual(["report"]);
});

test.each([
  [{}, 0],
  [{ liked_count: 0, is_liked: true }, 1],
  [{ liked_count: 1, is_liked: true }, 1],
  [{ liked_count: 5 }, 5],
])("counts the likes of %j", (comment, likes) => expect(getLikeCount({ id: 1, ...comment })).toBe(likes));

test("capitalizes names, and finds the badge of a subscription", () => {
  expect(getWriterName({ id: 1, user_name: "benita lasmong" }, "")).toBe("Benita Lasmong");
  expect(getWriterName({ id: 1, user_name: "" }, "Kesto User 9")).toBe("Kesto User 9");
  const getBadge = (subscriptionName?: string) =>
    getWriterBadge({ id: 1, subscription_details: { group_name: subscriptionName } });
  expect(getBadge("Solvane with Brakken")).toBe(getBadge("Brakken"));
  expect(getBadge("Solvane")).not.toBe(getBadge("Brakken"));
  expect([getBadge(""), getBadge(), getWriterBadge({ id: 1, subscription_details: null })]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});
