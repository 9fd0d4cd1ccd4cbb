/** @jest-environment node */
import type { TestUser } from "../../content";
import { createSandboxState } from "../../sandboxState";
import { createRouter } from "../../server/createRouter";
import { commentsModule } from "./comments";

const state = createSandboxState({ S3_BASE_URL: "https://pictures.test/" });
const findRoute = createRouter(commentsModule.createRoutes(state));

type UserType = TestUser["accountType"] | "guest";
interface ResponseBody {
  code?: number;
  data: { id: number; items: { id: number }[]; count: number };
}

async function sendRequest(userType: UserType, methodAndPath: string, body?: unknown) {
  const [method = "", path = ""] = methodAndPath.split(" ");
  const { pathname, searchParams } = new URL(`https://profile.test/api/comment-section/${path}`);
  const account = userType === "guest" ? null : state.accounts.findByAccountType(userType);
  const headers: Record<string, string> = account
    ? { authorization: `Bearer ${state.accounts.createIntegrationToken(account)}` }
    : {};
  const route = findRoute(method, pathname);
  const request = {
    method,
    path: pathname,
    params: route!.params,
    query: Object.fromEntries(searchParams),
    headers,
    body,
  };
  const response = await Promise.resolve(request)
    .then(route!.handler)
    .catch((thrownResponse: Response) => thrownResponse);
  const { code, data }: ResponseBody = await response.json();
  return { isSuccess: code === 900, data };
}

const allUserTypes: readonly UserType[] = ["guest", "free", "expired", "subscriber", "administrator"];
const loggedInUserTypes = allUserTypes.slice(1);
const userTypesWithSubscription = allUserTypes.slice(3);

test.each<[string, string, object | undefined, readonly UserType[]]>([
  ["read comments", "GET delta-soil/", undefined, allUserTypes],
  ["post a comment", "POST ", { story_id: "onion-exports-reopen", comments: "At last" }, userTypesWithSubscription],
  ["post an empty comment", "POST ", { story_id: "onion-exports-reopen", comments: null, image: null }, []],
  ["like a comment", "PUT liked/1", undefined, loggedInUserTypes],
  ["report a comment", "POST report", { comment_id: 1, report_type: 1, is_reported: true }, loggedInUserTypes],
  ["edit other users' comments", "PUT 1", { comments: "No" }, []],
  ["feature a comment", "PUT featured/1", { is_featured: true }, ["administrator"]],
  ["delete other users' comments", "PUT deleted/1", undefined, ["administrator"]],
])("checks who can %s", async (_, methodAndPath, body, allowedUserTypes) => {
  const successfulUserTypes = [];
  for (const userType of allUserTypes)
    if ((await sendRequest(userType, methodAndPath, body)).isSuccess) successfulUserTypes.push(userType);
  expect(successfulUserTypes).toEqual(allowedUserTypes);
});

test("paginates by comment id, and counts the matching comments of all pages", async () => {
  const allComments = (await sendRequest("guest", "GET counting-day/?featured=0")).data;
  const [firstId, secondId, thirdId] = allComments.items.map(({ id }) => id);
  const olderComments = (
    await sendRequest("guest", `GET counting-day/?featured=0&limit=2&previous_comment_id=${secondId}`)
  ).data;
  expect(olderComments.items.map(({ id }) => id)).toEqual([secondId, thirdId]);
  expect(olderComments.count).toBe(allComments.count - 1);
  const newerComments = (await sendRequest("guest", `GET counting-day/?featured=0&latest_comment_id=${secondId}`)).data;
  expect(newerComments.items.map(({ id }) => id)).toEqual([firstId]);
});
