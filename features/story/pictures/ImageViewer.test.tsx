import { render, screen } from "@testing-library/react-native";

import { PortalHost } from "../../../components/overlay/PortalHost";
import { ImageViewer } from "./ImageViewer";

test("doesn’t scale the image itself, because iOS would then load it too small to zoom", () => {
  render(
    <>
      <ImageViewer image={{ id: "1", type: "image", title: "A boat" }} onClose={() => undefined} />
      <PortalHost />
    </>,
  );
  expect(screen.getByLabelText("A boat")).not.toHaveStyle({ transform: expect.anything() });
});
