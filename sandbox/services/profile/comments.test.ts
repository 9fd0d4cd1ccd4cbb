/** @jest-environment node */
import type { TestUser } from "../../content";
import { createSandboxState } from "../../sandboxState";
import { createRouter } from "../../server/createRouter";
import { comments } from "./comments";

const state = createSandboxState({ S3_BASE_URL: "https://pictures.test/" });
const findRoute = createRouter(comments.createRoutes(state));

type User = TestUser["accountType"] | "guest";
interface Body {
  code?: number;
  data: { id: number; items: { id: number }[]; count: number };
}

async function sendRequest(user: User, request: string, body?: unknown) {
  const [method = "", path = ""] = request.split(" ");
  const { pathname, searchParams } = new URL(`https://profile.test/api/comment-section/${path}`);
  const account = user === "guest" ? null : state.accounts.findByAccountType(user);
  const headers: Record<string, string> = account
    ? { authorization: `Bearer ${state.accounts.createIntegrationToken(account)}` }
    : {};
  const route = findRoute(method, pathname);
  const call = {
    method,
    path: pathname,
    params: route!.params,
    query: Object.fromEntries(searchParams),
    headers,
    body,
  };
  const response = await Promise.resolve(call)
    .then(route!.handler)
    .catch((thrownResponse: Response) => thrownResponse);
  const { code, data }: Body = await response.json();
  return { isSuccess: code === 900, data };
}

const allUsers: readonly User[] = ["guest", "free", "expired", "subscriber", "administrator"];
const members = allUsers.slice(1);
const subscribers = allUsers.slice(3);

test.each<[string, string, object | undefined, readonly User[]]>([
  ["read comments", "GET delta-soil/", undefined, allUsers],
  ["post a comment", "POST ", { story_id: "onion-exports-reopen", comments: "At last" }, subscribers],
  ["post an empty comment", "POST ", { story_id: "onion-exports-reopen", comments: null, image: null }, []],
  ["like a comment", "PUT liked/1", undefined, members],
  ["report a comment", "POST report", { comment_id: 1, report_type: 1, is_reported: true }, members],
  ["edit other users' comments", "PUT 1", { comments: "No" }, []],
  ["feature a comment", "PUT featured/1", { is_featured: true }, ["administrator"]],
  ["delete other users' comments", "PUT deleted/1", undefined, ["administrator"]],
])("checks who can %s", async (_, request, body, allowed) => {
  const permitted = [];
  for (const user of allUsers) if ((await sendRequest(user, request, body)).isSuccess) permitted.push(user);
  expect(permitted).toEqual(allowed);
});

test("paginates by comment id, and counts the matching comments of all pages", async () => {
  const all = (await sendRequest("guest", "GET counting-day/?featured=0")).data;
  const [first, second, third] = all.items.map(({ id }) => id);
  const below = (await sendRequest("guest", `GET counting-day/?featured=0&limit=2&previous_comment_id=${second}`)).data;
  expect(below.items.map(({ id }) => id)).toEqual([second, third]);
  expect(below.count).toBe(all.count - 1);
  const above = (await sendRequest("guest", `GET counting-day/?featured=0&latest_comment_id=${second}`)).data;
  expect(above.items.map(({ id }) => id)).toEqual([first]);
});
