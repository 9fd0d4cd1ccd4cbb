import { toPickedImage } from "./toPickedImage";

const jpegBase64 = Buffer.from([0xff, 0xd8, 0xff, 0xe0, 0, 16, 74]).toString("base64");
const pngBase64 = Buffer.from([0x89, 80, 78, 71, 13]).toString("base64");
const createFile = (name: string) => ({ name }) as File;

it.each([
  [
    "a photo",
    { uri: "file:///a/b.jpeg", base64: jpegBase64 },
    { path: "file:///a/b.jpeg", mime: "image/jpeg", size: 7 },
  ],
  [
    "a PNG that iOS has converted to JPEG",
    { uri: "file:///a.b/c.png", mimeType: "image/png", base64: jpegBase64 },
    { path: "file:///a.b/c.jpg", mime: "image/jpeg", size: 7 },
  ],
  [
    "a file from a browser",
    { uri: "blob:http://here/1-2", file: createFile("rain.tree.png"), mimeType: "image/png", base64: pngBase64 },
    { path: "rain.tree.png", mime: "image/png", size: 5 },
  ],
  ["a file without an extension", { file: createFile("rain"), base64: jpegBase64 }, { path: "rain.jpg", size: 7 }],
])("returns name, type and size of %s", (_, asset, expectedImage) => {
  expect(toPickedImage(asset)).toMatchObject(expectedImage);
});
