import { toPickedImage } from "./toPickedImage";

const jpeg = Buffer.from([0xff, 0xd8, 0xff, 0xe0, 0, 16, 74]).toString("base64");
const png = Buffer.from([0x89, 80, 78, 71, 13]).toString("base64");
const file = (name: string) => ({ name }) as File;

it.each([
  ["a photo", { uri: "file:///a/b.jpeg", base64: jpeg }, { path: "file:///a/b.jpeg", mime: "image/jpeg", size: 7 }],
  [
    "a PNG that iOS has converted to JPEG",
    { uri: "file:///a.b/c.png", mimeType: "image/png", base64: jpeg },
    { path: "file:///a.b/c.jpg", mime: "image/jpeg", size: 7 },
  ],
  [
    "a file from a browser",
    { uri: "blob:http://here/1-2", file: file("rain.tree.png"), mimeType: "image/png", base64: png },
    { path: "rain.tree.png", mime: "image/png", size: 5 },
  ],
  ["a file without an extension", { file: file("rain"), base64: jpeg }, { path: "rain.jpg", size: 7 }],
])("returns name, type and size of %s", (_, asset, image) => {
  expect(toPickedImage(asset)).toMatchObject(image);
});
