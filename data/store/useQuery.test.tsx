import { act, render } from "@testing-library/react-native";
import { Text } from "react-native";

import { actions } from "./actions";
import { DASHBOARD_REDUCER, ON_SUCCESS, useQuery } from "./index";

const renderCounts = { stories: 0, profile: 0 };

function Stories() {
  renderCounts.stories++;
  const { data } = useQuery(DASHBOARD_REDUCER, { key: "GET_RELATED_STORIES_API", default: [] });
  return <Text>{data.map(({ headline }) => headline).join()}</Text>;
}

function Profile() {
  renderCounts.profile++;
  const { profile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["profile"] });
  const font = useQuery(DASHBOARD_REDUCER, { query: ".selectedFont", default: "" });
  return <Text>{`${profile.name ?? "guest"}, ${font}`}</Text>;
}

test("re-renders a component only when its fields have changed, and once per burst of changes", async () => {
  jest.useFakeTimers();
  const stories = render(<Stories />);
  render(<Profile />);
  expect(renderCounts).toEqual({ stories: 1, profile: 1 });

  await act(async () => {
    for (const headline of ["One", "Two"]) {
      const storeUpdate = { task: { response: { data: [{ headline }] } } };
      actions.GET_RELATED_STORIES_API_CUSTOM_TASK(ON_SUCCESS, storeUpdate);
    }
    await jest.advanceTimersByTimeAsync(99);
  });
  expect(renderCounts).toEqual({ stories: 1, profile: 1 });
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(renderCounts).toEqual({ stories: 2, profile: 1 });
  stories.getByText("Two");
});
