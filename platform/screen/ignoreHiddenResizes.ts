/** Phones go on laying out a screen that another one covers. */
export {};
