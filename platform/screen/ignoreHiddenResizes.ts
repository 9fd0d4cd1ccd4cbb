// Only browsers need this. Phones also lay out screens that are covered by another one.
export {};
