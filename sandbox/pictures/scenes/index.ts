/*
 * Gathers the drawing functions of the scene modules into one table, so that a caller can find a
 * picture by its hyphenated name. Staff portraits keep their own keys and are added last, so they
 * win over a scene with the same key.
 */
import type { SvgDrawing } from "../kit/SvgDrawing";
import * as authors from "./authors";
import * as care from "./care";
import * as civic from "./civic";
import * as covers from "./covers";
import * as craft from "./craft";
import * as forest from "./forest";
import * as land from "./land";
import * as outlet from "./outlet";
import * as play from "./play";
import * as power from "./power";
import * as press from "./press";
import * as projects from "./projects";
import * as rail from "./rail";
import { staffPortraits } from "./staff";
import * as street from "./street";
import * as tour from "./tour";
import * as water from "./water";

/**
 * Every value export of these modules becomes a picture, so helpers must stay unexported. If two
 * modules export the same name, the later spread replaces the earlier one.
 */
const drawFunctions = {
  ...authors,
  ...care,
  ...civic,
  ...covers,
  ...craft,
  ...forest,
  ...land,
  ...outlet,
  ...play,
  ...power,
  ...press,
  ...projects,
  ...rail,
  ...street,
  ...tour,
  ...water,
};

/** Drawing functions by picture name. The function `nightTrain` draws the picture "night-train". */
export const scenes: Record<string, (svg: SvgDrawing) => void> = {
  ...Object.fromEntries(
    Object.entries(drawFunctions).map(([name, draw]) => [
      name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`),
      draw,
    ]),
  ),
  ...staffPortraits,
};
