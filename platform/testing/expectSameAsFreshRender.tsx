import { act, render } from "@testing-library/react-native";
import type { ReactElement } from "react";

/** What is drawn, but for the ids that every start gives anew. */
const drawn = ({ toJSON }: ReturnType<typeof render>) => JSON.stringify(toJSON()).replace(/_r_\w+_/g, "");

/** What is drawn after a change must equal what a fresh start draws: finds texts, colours and sizes that stay old. */
export async function expectSameAsFreshRender(
  element: ReactElement,
  before: () => Promise<void>,
  change: () => Promise<void>,
) {
  const clock = jest.spyOn(Date, "now").mockReturnValue(Date.now()); // some screens count seconds
  await act(before);
  const screen = render(element);
  const first = drawn(screen);
  await act(change);
  const changed = drawn(screen);
  expect(changed).not.toBe(first);
  screen.unmount();
  const fresh = drawn(render(element));
  clock.mockRestore();
  expect(changed).toBe(fresh);
}
