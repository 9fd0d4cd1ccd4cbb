/** @jest-environment node */
import { fileResponse } from "../server/fileResponse";
import { createWavFile } from "./createWavFile";

const file = createWavFile("Downstream", 3);
const readBytes = async (rangeHeader?: string) => Buffer.from(await fileResponse(file, rangeHeader).arrayBuffer());

test("has the requested duration", async () => {
  const bytes = await readBytes();
  const [bytesPerSecond, size] = [bytes.readUInt32LE(28), bytes.readUInt32LE(40)];
  expect(size / bytesPerSecond).toBe(3);
  expect(bytes.length).toBe(44 + size);
});

test.each(["0-", "7-43", "7-99", "44-45", "1001-30000", "48043-"])("serves the byte range %s", async (range) => {
  const [from, to] = range.split("-");
  const allBytes = await readBytes();
  expect(await readBytes(`bytes=${range}`)).toEqual(allBytes.subarray(Number(from), to ? Number(to) + 1 : undefined));
});
