import { fakeServices } from "../../data/testing/fakeServices";
import { createResponder, renderScreens } from "../../data/testing/renderScreens";
import { getStaff } from "./staff";
import { useAuthorListHooks } from "./useAuthorListHooks";

jest.useFakeTimers({ doNotFake: ["setImmediate"] });
const services = fakeServices();
const answerLast = createResponder(services);

test.each([
  ["asha", { status: 200 }, 7],
  ["nobody", { status: 200 }, undefined],
  ["asha", { status: 500 }, undefined],
])("the author behind /author/%s, answered with %j", async (authorSlug, answer, authorId) => {
  const found = jest.fn();
  const missed = jest.fn();
  renderScreens(useAuthorListHooks, {
    type: "list",
    authorSlug,
    onGetAuthorInfoSuccess: found,
    onGetAuthorInfoStoryError: missed,
  });
  await answerLast({ ...answer, data: { authors: [{ id: 7, name: "Asha", slug: "asha" }] } });
  expect([found.mock.lastCall?.[0].authorId, missed.mock.calls.length]).toEqual([authorId, authorId ? 0 : 1]);
});

test("the staff by department: some belong to two, and guest authors to none", () => {
  const person = (name: string, metadata?: object) => ({ id: name, name, metadata });
  const authors = [
    person("Zoya", { department: "Editorial and Production" }),
    person("Guest"),
    person("Bina", { designation: "Editor" }),
    person("Anand", { department: "Brand" }),
  ];
  const names = (...asked: Parameters<typeof getStaff>[1][]) =>
    asked.map((department) => getStaff(authors, department).map(({ name }) => name));
  expect(names("All", "Production", "Design")).toEqual([["Anand", "Bina", "Zoya"], ["Zoya"], []]);
});
