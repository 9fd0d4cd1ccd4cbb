import { campaignParser } from "./campaigns";
import { DEFAULT_S3_URL } from "./images";

test.each([
  [undefined, { parsedInfo: {}, imageUrl: DEFAULT_S3_URL }],
  ["", { parsedInfo: {}, imageUrl: DEFAULT_S3_URL }],
  ["{}", { parsedInfo: {} }],
  ["null", { parsedInfo: {} }],
  ['{"updates":null}', { parsedInfo: {} }],
  ["not JSON", { parsedInfo: {}, imageUrl: DEFAULT_S3_URL, videoId: "" }],
  [
    '{"imageUrl":"a","videoId":"b","type":"legal_fund"}',
    { parsedInfo: { imageUrl: "a", videoId: "b", type: "legal_fund" }, imageUrl: "a", videoId: "b" },
  ],
])("parses the description %s", (description, expectedFields) => {
  expect(campaignParser({ id: 7, description })).toEqual({ id: 7, description, ...expectedFields });
});
