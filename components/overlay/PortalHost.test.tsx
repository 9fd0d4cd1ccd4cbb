import { act, fireEvent, render, screen } from "@testing-library/react-native";

import { AppAccessContext } from "../../data/contexts";
import { ToastBanner } from "../ToastBanner";
import { TextInput } from "../text/TextInput";
import { ConfirmSheet } from "./ConfirmSheet";
import { PortalHost } from "./PortalHost";
import { Sheet } from "./Sheet";
import { overlays } from "./overlays";

const still = { appAccessSettings: { appAppearance: { appMotion: "Off" } } };

function App({ first = false, second = false }) {
  return (
    <AppAccessContext value={still}>
      <Sheet visible={first} title="First" onClose={() => undefined} />
      <Sheet visible={second} title="Second" onClose={() => undefined}>
        <TextInput accessibilityLabel="Name" />
      </Sheet>
      <PortalHost />
    </AppAccessContext>
  );
}

test("what is half typed stays when the sheet below goes", () => {
  render(<App first />);
  screen.rerender(<App first second />);
  const field = screen.getByLabelText("Name");
  screen.rerender(<App second />);
  expect(screen.queryByText("First")).toBeNull();
  expect(screen.getByLabelText("Name")).toBe(field);

  screen.rerender(<App />);
  expect(screen.toJSON()).toBeNull();
});

test("a sheet that can't be drawn closes, and the one below it works on", () => {
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  const Torn = () => {
    throw new Error("torn");
  };
  const closed = jest.fn();
  const open = (isTorn: boolean) => (
    <AppAccessContext value={still}>
      <Sheet visible title="First" onClose={() => undefined} />
      <Sheet visible={isTorn} title="Second" onClose={closed}>
        <Torn />
      </Sheet>
      <PortalHost />
    </AppAccessContext>
  );
  render(open(false));
  screen.rerender(open(true));
  expect(closed).toHaveBeenCalledTimes(1);
  expect(overlays.get()).toHaveLength(1);
  screen.getByText("First");
});

test("a question waits while its work runs, and then hears the newest answer", () => {
  const answers: string[] = [];
  const ask = (loader: boolean, name: string) => (
    <AppAccessContext value={still}>
      <ConfirmSheet
        visible
        loader={loader}
        title="Remove?"
        onConfirm={() => answers.push(`${name} yes`)}
        onCancel={() => answers.push(`${name} no`)}
      />
      <PortalHost />
    </AppAccessContext>
  );
  render(ask(true, "old"));
  const press = (label: string) => act(() => fireEvent.press(screen.getByLabelText(label)));
  press("Continue");
  press("Cancel");
  expect(answers).toEqual([]);

  screen.rerender(ask(false, "new"));
  press("Continue");
  press("Cancel");
  expect(answers).toEqual(["new yes", "new no"]);
});

test("a toast that a closing dialog leaves behind is read out once", async () => {
  const toast = <ToastBanner notificationMessage="Removed" toastType="success" />;
  const app = (isAsked: boolean) => (
    <AppAccessContext value={still}>
      <Sheet visible={isAsked} title="Remove?" onClose={() => undefined} />
      <PortalHost>{toast}</PortalHost>
    </AppAccessContext>
  );
  render(app(true));
  expect(screen.getByRole("alert", { name: "Removed" })).toBeVisible();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  screen.rerender(app(false));
  expect(screen.queryByText("Remove?")).toBeNull();
  expect(screen.getByText("Removed")).toBeVisible();
  expect(screen.queryByRole("alert")).toBeNull();
});
