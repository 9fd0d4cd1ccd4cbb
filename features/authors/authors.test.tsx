import { fakeServices } from "../../data/testing/fakeServices";
import { createResponder, renderHookInScreen } from "../../data/testing/renderHookInScreen";
import { getStaff } from "./staff";
import { useAuthorListHooks } from "./useAuthorListHooks";

jest.useFakeTimers({ doNotFake: ["setImmediate"] });
const services = fakeServices();
const respondToLast = createResponder(services);

test.each([
  ["asha", { status: 200 }, 7],
  ["nobody", { status: 200 }, undefined],
  ["asha", { status: 500 }, undefined],
])("finds the author of /author/%s with the response %j", async (authorSlug, response, authorId) => {
  const onSuccess = jest.fn();
  const onError = jest.fn();
  renderHookInScreen(useAuthorListHooks, {
    type: "list",
    authorSlug,
    onGetAuthorInfoSuccess: onSuccess,
    onGetAuthorInfoStoryError: onError,
  });
  await respondToLast({ ...response, data: { authors: [{ id: 7, name: "Asha", slug: "asha" }] } });
  expect([onSuccess.mock.lastCall?.[0].authorId, onError.mock.calls.length]).toEqual([authorId, authorId ? 0 : 1]);
});

test("groups the staff by department, without guest authors", () => {
  const createPerson = (name: string, metadata?: object) => ({ id: name, name, metadata });
  const authors = [
    createPerson("Zoya", { department: "Editorial and Production" }),
    createPerson("Guest"),
    createPerson("Bina", { designation: "Editor" }),
    createPerson("Anand", { department: "Brand" }),
  ];
  const getNames = (...departments: Parameters<typeof getStaff>[1][]) =>
    departments.map((department) => getStaff(authors, department).map(({ name }) => name));
  expect(getNames("All", "Production", "Design")).toEqual([["Anand", "Bina", "Zoya"], ["Zoya"], []]);
});
