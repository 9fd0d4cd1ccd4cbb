/** For failures that no reader needs to hear of and no caller can mend. */
export function reportProblem(error: unknown) {
  console.error(error);
}
