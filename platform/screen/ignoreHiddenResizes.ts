// Does nothing on phones. In browsers, lists on a screen that is covered by another one report a height of 0, which
// this module ignores. On phones, they keep their height.
export {};
