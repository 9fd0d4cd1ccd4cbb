import { parseCsv } from "./parseCsv";

test.each([
  [
    "a,b\nc,d",
    [
      ["a", "b"],
      ["c", "d"],
    ],
  ],
  [
    "a,b\r\nc,d\r\n",
    [
      ["a", "b"],
      ["c", "d"],
    ],
  ],
  [
    '"1,20,000","say ""yes"""\n"two\nlines",""',
    [
      ["1,20,000", 'say "yes"'],
      ["two\nlines", ""],
    ],
  ],
  ['"""quoted"""', [['"quoted"']]],
  [
    "a;b;c\n1,5;2;3",
    [
      ["a", "b", "c"],
      ["1,5", "2", "3"],
    ],
  ],
  [
    "गाँव\tघर\nनासपुर\t41",
    [
      ["गाँव", "घर"],
      ["नासपुर", "41"],
    ],
  ],
  ["a,,c", [["a", "", "c"]]],
  ["one", [["one"]]],
])("parses %j", (text, rows) => expect(parseCsv(text)).toEqual(rows));
