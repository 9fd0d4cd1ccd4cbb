import { splitCookies } from "./transport";

test("cookies that arrive as one text are told apart, dates and all", () => {
  const session = "qt-auth=a.b; Expires=Fri, 01 Jan 2027 10:00:00 GMT; Path=/";
  expect(splitCookies(`${session}, other=1; Secure`)).toEqual([session, "other=1; Secure"]);
});
