// Nothing to do on phones, which also lay out covered screens.
export {};
