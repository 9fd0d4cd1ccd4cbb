import { StackActions } from "@react-navigation/native";
import { act } from "@testing-library/react-native";

import type { StoryComment } from "../../../data/records/comment";
import { navigationRef } from "../../../data/rootNavigation";
import { setSession } from "../../../data/session/session";
import { fakeServices } from "../../../data/testing/fakeServices";
import { renderScreens } from "../../../data/testing/renderScreens";
import { useStoryCommentsHook } from "./useStoryCommentsHook";

jest.useFakeTimers({ doNotFake: ["setImmediate"] });
const services = fakeServices();
const first: StoryComment = { id: 1, comments: "First", is_liked: false, liked_count: 2 };
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const sent = (method: string) => services.received.filter(({ config }) => config.method === method);

/** Answers whatever has been asked since the last time. */
async function answerAll(data: unknown, status = 200) {
  const asked = services.received.splice(0);
  await act(async () => {
    for (const request of asked) await request.respond({ status, data: { code: 900, data } });
    await jest.advanceTimersByTimeAsync(200);
  });
  return asked.length;
}

let renderCount = 0;
async function open() {
  const shown = renderScreens(
    (asked: { storyId?: string }) => {
      renderCount++;
      return useStoryCommentsHook(asked);
    },
    { storyId: "delta" },
  );
  await pass(0);
  await answerAll({ items: [first], count: 1 });
  return shown;
}

test("news are asked for every five seconds while the screen is in front, and draw it only when there are some", async () => {
  const shown = await open();
  await pass(5000);
  await answerAll({ items: [first], count: 1 });
  const before = renderCount;
  await pass(5000);
  expect(await answerAll({ items: [first], count: 1 })).toBe(3);
  expect(renderCount).toBe(before);
  await pass(5000);
  await answerAll({ items: [{ ...first, liked_count: 9 }], count: 1 });
  expect(shown.current.commentList.data?.items[0]?.liked_count).toBe(9);
  expect(renderCount).toBe(before + 1);
  act(() => navigationRef.dispatch(StackActions.push("Screen", { storyId: undefined })));
  await pass(20_000);
  expect(services.received).toHaveLength(0);
});

test("a comment is liked once, however often it is tapped", async () => {
  const shown = await open();
  await act(async () => {
    void shown.current.onLike(first);
    void shown.current.onLike(first);
    await services.flushPromises();
  });
  expect(sent("put")).toHaveLength(1);
  await answerAll({ id: 1, liked_count: 3 });
  expect(shown.current.commentList.data?.items[0]).toMatchObject({ is_liked: true, liked_count: 3 });
});

test("one text is sent at a time, and whatever else is written stays", async () => {
  const shown = await open();
  const { drafts } = shown.current;
  const texts = () => [drafts.comment, drafts.reply, drafts.edit].map((draft) => draft.get().text);
  const send = (...place: Parameters<typeof shown.current.onSubmit>) =>
    act(async () => {
      void shown.current.onSubmit(...place);
      await services.flushPromises();
    });

  act(() => {
    shown.current.onReply(first);
    shown.current.onEdit(first);
    drafts.comment.write("New");
    drafts.reply.write("Answer");
  });
  await send();
  await send({ parentComment: first });
  expect(sent("post").map(({ body }) => body)).toEqual([
    { story_id: "delta", comments: "New", image: null, image_ext: null },
  ]);
  await answerAll({ id: 2, comments: "New" });
  expect(texts()).toEqual(["", "Answer", "First"]);

  await send({ parentComment: first });
  await answerAll({}, 500);
  expect(texts()).toEqual(["", "Answer", "First"]);
});

test("keeps unsent texts when the user leaves the story, but not for the next user", async () => {
  const setUserId = async (id?: number) => {
    setSession({ profile: { id } });
    await pass(200);
  };
  await setUserId(7);
  const shown = await open();
  const reopen = () => {
    act(() => navigationRef.dispatch(StackActions.replace("Screen")));
    act(() => shown.current.onReply(first));
    return [shown.current.drafts.comment.get().text, shown.current.drafts.reply.get().text];
  };
  act(() => {
    shown.current.onReply(first);
    shown.current.drafts.comment.write("New");
    shown.current.drafts.reply.write("Answer");
  });
  expect(reopen()).toEqual(["New", "Answer"]);
  await setUserId();
  expect(reopen()).toEqual(["", ""]);
});
