import { act, render } from "@testing-library/react-native";
import type { ReactElement } from "react";

/** Serializes the rendered tree without the ids from `useId`, which differ between renders. */
const serialize = ({ toJSON }: ReturnType<typeof render>) => JSON.stringify(toJSON()).replace(/_r_\w+_/g, "");

/** Checks that a change updates a component completely, by comparing it with a fresh render after the same change. */
export async function expectSameAsFreshRender(
  element: ReactElement,
  prepare: () => Promise<void>,
  applyChange: () => Promise<void>,
) {
  const dateNowSpy = jest.spyOn(Date, "now").mockReturnValue(Date.now()); // some screens show the current time
  await act(prepare);
  const screen = render(element);
  const originalTree = serialize(screen);
  await act(applyChange);
  const changedTree = serialize(screen);
  expect(changedTree).not.toBe(originalTree);
  screen.unmount();
  const freshTree = serialize(render(element));
  dateNowSpy.mockRestore();
  expect(changedTree).toBe(freshTree);
}
