import { splitCookies } from "./transport";

test("splits joined cookies, but not at the comma in a date", () => {
  const sessionCookie = "qt-auth=a.b; Expires=Fri, 01 Jan 2027 10:00:00 GMT; Path=/";
  expect(splitCookies(`${sessionCookie}, other=1; Secure`)).toEqual([sessionCookie, "other=1; Secure"]);
});
