import { lazy, type ComponentType } from "react";

/** A screen whose code is fetched when it is first opened. */
export const whenOpened = <Name extends string>(load: () => Promise<Record<Name, ComponentType>>, name: Name) =>
  lazy(async () => ({ default: (await load())[name] }));
