import { deviceStorage } from "../storage/deviceStorage";
import { checkIfFileIsDownloaded, loadDownloads, toPlayerTrack } from "./downloads";

jest.mock("expo-file-system", () => ({
  Paths: { document: "file:///new/documents" },
  File: class {
    uri: string;
    exists: boolean;
    constructor(folder: string, fileName: string) {
      this.uri = `${folder}/${fileName}`;
      this.exists = fileName === "here.mp3";
    }
  },
}));

beforeEach(() =>
  deviceStorage.setItem(
    "idsToData",
    JSON.stringify({
      here: { filePath: "/old/documents/here.mp3", task: { state: "DONE" } },
      gone: { filePath: "/old/documents/gone.mp3", task: { state: "DONE" } },
      half: { filePath: "/old/documents/half.mp3", task: { state: "PAUSED" } },
      none: null,
    }),
  ),
);

test.each([
  ["here", true, "/new/documents/here.mp3"],
  ["gone", false, "/new/documents/gone.mp3"],
  ["half", false, null],
  ["constructor", false, null],
])("checks the download %s: finished %s, at %s", async (episodeId, isDownloadedFile, filePath) => {
  expect(await checkIfFileIsDownloaded({ episodeId })).toEqual({ isDownloadedFile, filePath });
});

test("plays the downloaded file, or else the stream", async () => {
  const playlistEntry = {
    id: "row",
    streamurl: "https://a.example",
    showTitle: "Show",
    cover: "",
    showCover: "c",
    duration: "60",
  };
  const downloads = await loadDownloads();
  const tracks = ["here", "half"].map((episode_id) => toPlayerTrack({ ...playlistEntry, episode_id }, downloads));
  expect(tracks).toMatchObject([
    {
      id: "here",
      playlistId: "row",
      url: "file:///new/documents/here.mp3",
      artist: "Show",
      artwork: "c",
      duration: 60,
    },
    { id: "half", url: "https://a.example" },
  ]);
});

test("ignores unreadable download records", async () => {
  await deviceStorage.setItem("idsToData", "{");
  expect(await loadDownloads()).toEqual({});
});
