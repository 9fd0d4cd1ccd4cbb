import type { CmsAuthor } from "../../data/records/story";
import { picture, type PictureName } from "./desk/pictures";

export interface Person {
  record: CmsAuthor;
  hindiName: string;
}

function person(id: number, name: string, hindiName: string, bio: string): Person {
  const slug = name.toLowerCase().replace(" ", "-");
  return { hindiName, record: { id, name, slug, bio, "avatar-s3-key": picture(`author-${slug}` as PictureName).key } };
}

export const tarini = person(
  4101,
  "Tarini Velkar",
  "तारिणी वेलकर",
  "Tarini edits the ground reports desk. She spent six years on the coast before she came to Delhi, and still plans her week by the tide table.",
);
export const harish = person(
  4102,
  "Harish Dumrewal",
  "हरीश डुमरेवाल",
  "Harish writes on farms, water and village government, mostly in Hindi. He keeps a notebook of what one quintal of everything sold for, back to 2009.",
);
export const nooria = person(
  4103,
  "Nooria Basheen",
  "नूरिया बशीन",
  "Nooria covers the courts and what happens to people after the judgment. She trained as a lawyer and says she argues better in print.",
);
export const jeevan = person(
  4104,
  "Jeevan Tirkale",
  "जीवन तिरकले",
  "Jeevan reports on work, mines and money from Jharkhand and Odisha. He likes annual reports, and reads the footnotes first.",
);
export const lalsangi = person(
  4105,
  "Lalsangi Remthan",
  "लालसांगी रेमथान",
  "Lalsangi writes about forests, borders and roads in the North East. She has been stuck behind every landslide on three highways.",
);
export const gurveer = person(
  4106,
  "Gurveer Mandhal",
  "गुरवीर मंधाल",
  "Gurveer covers politics and the press, and hosts our weekly conversation. He collects election symbols that no party wanted.",
);
export const kamakshi = person(
  4107,
  "Kamakshi Perunal",
  "कामाक्षी पेरुनल",
  "Kamakshi reports on health and science. A former hospital pharmacist, she checks the dose in every story that has one.",
);
export const abel = person(
  4108,
  "Abel Kurivath",
  "एबल कुरिवत",
  "Abel writes on culture, sport and the sea, and makes our picture stories. He is slowly walking the length of the west coast.",
);

export const people = [tarini, harish, nooria, jeevan, lalsangi, gurveer, kamakshi, abel];
