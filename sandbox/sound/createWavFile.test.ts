/** @jest-environment node */
import { fileResponse } from "../server/fileResponse";
import { createWavFile } from "./createWavFile";

const file = createWavFile("Downstream", 3);
const readBytes = async (range?: string) => Buffer.from(await fileResponse(file, range).arrayBuffer());

test("a recording lasts as long as it says", async () => {
  const bytes = await readBytes();
  const [bytesInSecond, size] = [bytes.readUInt32LE(28), bytes.readUInt32LE(40)];
  expect(size / bytesInSecond).toBe(3);
  expect(bytes.length).toBe(44 + size);
});

test.each(["0-", "7-43", "7-99", "44-45", "1001-30000", "48043-"])("bytes %s are those of the whole", async (range) => {
  const [from, to] = range.split("-");
  const whole = await readBytes();
  expect(await readBytes(`bytes=${range}`)).toEqual(whole.subarray(Number(from), to ? Number(to) + 1 : undefined));
});
