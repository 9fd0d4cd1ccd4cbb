import { getVideoId } from "./videos";

test.each([
  ["https://www.youtube.com/watch?v=kstFlood011", "kstFlood011"],
  ["https://m.youtube.com/watch?app=desktop&v=kstFlood011&t=12s#a", "kstFlood011"],
  ["https://youtu.be/kstFlood011?si=x", "kstFlood011"],
  ["//www.youtube.com/embed/kstFlood011", "kstFlood011"],
  ["https://www.youtube-nocookie.com/embed/kstFlood011?rel=0", "kstFlood011"],
  ["https://youtube.com/shorts/kstFlood011", "kstFlood011"],
  ["https://youtube.com/live/kstFlood011", "kstFlood011"],
  ["https://www.youtube.com/channel/UCkestoria", null],
  ["https://www.youtube.com/watch?v=%22%3E%3Cscript%3E", null],
  ["https://youtube.com.example.com/watch?v=kstFlood011", null],
  ["kstFlood011", null],
  [undefined, null],
])("finds the video id in %s", (url, id) => expect(getVideoId(url)).toBe(id));
