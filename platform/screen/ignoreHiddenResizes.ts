// This file is empty, because phones have no such problem. `ignoreHiddenResizes.web.ts` is for browsers, where lists
// get a height of 0 while another screen covers them.
export {};
