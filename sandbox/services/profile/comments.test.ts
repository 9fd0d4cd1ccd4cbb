/** @jest-environment node */
import type { Reader } from "../../content";
import { createSandboxState } from "../../sandboxState";
import { createRouter } from "../../server/createRouter";
import { comments } from "./comments";

const state = createSandboxState({ S3_BASE_URL: "https://pictures.test/" });
const find = createRouter(comments.createRoutes(state));

type User = Reader["accountType"] | "guest";
interface Body {
  code?: number;
  data: { id: number; items: { id: number }[]; count: number };
}

async function ask(user: User, request: string, body?: unknown) {
  const [method = "", address = ""] = request.split(" ");
  const { pathname, searchParams } = new URL(`https://profile.test/api/comment-section/${address}`);
  const account = user === "guest" ? null : state.accounts.findByAccountType(user);
  const headers: Record<string, string> = account
    ? { authorization: `Bearer ${state.accounts.createIntegrationToken(account)}` }
    : {};
  const route = find(method, pathname);
  const call = {
    method,
    path: pathname,
    params: route!.params,
    query: Object.fromEntries(searchParams),
    headers,
    body,
  };
  const answer = await Promise.resolve(call)
    .then(route!.handler)
    .catch((refusal: Response) => refusal);
  const said: Body = await answer.json();
  return { isTaken: said.code === 900, data: said.data };
}

const everybody: readonly User[] = ["guest", "free", "expired", "subscriber", "administrator"];
const members = everybody.slice(1);
const subscribers = everybody.slice(3);

test.each<[string, string, object | undefined, readonly User[]]>([
  ["read", "GET delta-soil/", undefined, everybody],
  ["write", "POST ", { story_id: "onion-exports-reopen", comments: "At last" }, subscribers],
  ["write nothing", "POST ", { story_id: "onion-exports-reopen", comments: null, image: null }, []],
  ["like", "PUT liked/1", undefined, members],
  ["report", "POST report", { comment_id: 1, report_type: 1, is_reported: true }, members],
  ["change what others wrote", "PUT 1", { comments: "No" }, []],
  ["feature", "PUT featured/1", { is_featured: true }, ["administrator"]],
  ["delete what others wrote", "PUT deleted/1", undefined, ["administrator"]],
])("who may %s", async (_, request, body, allowed) => {
  const taken = [];
  for (const user of everybody) if ((await ask(user, request, body)).isTaken) taken.push(user);
  expect(taken).toEqual(allowed);
});

test("a page begins with the comment that it names, and counts all that fit", async () => {
  const all = (await ask("guest", "GET counting-day/?featured=0")).data;
  const [first, second, third] = all.items.map(({ id }) => id);
  const below = (await ask("guest", `GET counting-day/?featured=0&limit=2&previous_comment_id=${second}`)).data;
  expect(below.items.map(({ id }) => id)).toEqual([second, third]);
  expect(below.count).toBe(all.count - 1);
  const above = (await ask("guest", `GET counting-day/?featured=0&latest_comment_id=${second}`)).data;
  expect(above.items.map(({ id }) => id)).toEqual([first]);
});
