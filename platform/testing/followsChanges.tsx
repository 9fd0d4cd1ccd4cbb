import { act, render } from "@testing-library/react-native";
import type { ReactElement } from "react";

/** What is drawn after a change must equal what a fresh start draws: finds every text, colour and size that stays old. */
export async function followsChanges(element: ReactElement, before: () => Promise<void>, change: () => Promise<void>) {
  await act(before);
  const { toJSON, unmount } = render(element);
  const first = JSON.stringify(toJSON());
  await act(change);
  const changed = JSON.stringify(toJSON());
  expect(changed).not.toBe(first);
  unmount();
  expect(changed).toBe(JSON.stringify(render(element).toJSON()));
}
