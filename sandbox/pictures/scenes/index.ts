import type { Sheet } from "../kit/sheet";
import * as civic from "./civic";
import * as craft from "./craft";
import * as forest from "./forest";
import * as land from "./land";
import * as play from "./play";
import * as power from "./power";
import * as rail from "./rail";
import * as street from "./street";
import * as water from "./water";

const all = { ...civic, ...craft, ...forest, ...land, ...play, ...power, ...rail, ...street, ...water };

/** By picture name: "night-train" is drawn by nightTrain. */
export const scenes: Record<string, (s: Sheet) => void> = Object.fromEntries(
  Object.entries(all).map(([name, draw]) => [name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`), draw]),
);
