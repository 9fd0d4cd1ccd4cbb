/** Titles of the documents that are attached to stories, and their file names in sandbox/documents. */
export const documents = {
  "Footbridge register, 46 pages.pdf": "footbridge-register",
  "The department’s reply.pdf": "department-reply",
  "Night staffing, five wards, thirty nights.pdf": "night-staffing",
  "Front pages, measured.pdf": "front-pages",
  "Order sheet, 412 hearings.pdf": "order-sheet",
  "तालाबों का रजिस्टर.pdf": "talab-register",
  "नाली की नाप.pdf": "nali-ki-naap",
} as const;

export type DocumentName = keyof typeof documents;
