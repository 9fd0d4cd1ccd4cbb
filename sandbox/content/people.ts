/*
 * Defines the sample authors, both staff and freelancers. Each is described by a flat set of
 * details, from which createPerson derives the slug, the picture and the nested record that
 * index.ts hands on as an author. People with an exported constant can be imported one by one,
 * while the rest of the staff can only be reached through the list at the end. The pictures are
 * looked up while this module loads, so a person's picture has to be registered before the person
 * is added.
 */
import type { CmsAuthor } from "../../data/records/story";
import type { Department } from "../../features/authors/staff";
import { getPicture, type PictureName } from "./builders/pictures";
import { mediaUrl, profilesUrl } from "./site";

/**
 * Pairs the author record with a name that the record has no place for. Code that needs the Hindi
 * name has to hold on to the whole person, because index.ts passes on the record alone.
 */
export interface Person {
  record: CmsAuthor;
  /**
   * Written out by hand for each person, since it isn't derived from the Latin spelling. It plays
   * no part in the slug or the picture name.
   */
  hindiName: string;
}

/**
 * "All" is left out because nobody can be assigned to it. The remaining names can be used alone or
 * joined in pairs, as in "Editorial and Design", and the compiler rejects a misspelt team in
 * either form.
 */
type Team = Exclude<Department, "All">;

/**
 * The input of createPerson, kept flat so that entries stay short. The slug, the avatar and the
 * nesting of the record are missing here because they are worked out from these values.
 */
interface PersonDetails {
  /**
   * Has to be unique across both groups. Staff are numbered from 4101 and freelancers from 4201,
   * so the number also shows to which group an entry belongs.
   */
  id: number;
  /**
   * Expected to be two words with one space between them, because the slug and the name of the
   * picture are made from it. Changing the spelling therefore changes both, and the picture has to
   * be renamed along with it.
   */
  name: string;
  hindiName: string;
  bio: string;
  /** Undefined for freelancers. */
  job?: { title: string; team: Team | `${Team} and ${Team}` };
  /** URL of a social media profile, or only the user name. */
  socialProfile?: string;
}

/**
 * Turns the flat details into a person. The name is used three times: as it stands, as the slug,
 * and with a prefix to find the picture. The job and the social profile are optional, and each
 * adds its own nested object to the record only if it is given.
 */
export function createPerson({ id, name, hindiName, bio, job, socialProfile }: PersonDetails): Person {
  // A string pattern replaces just the first space, which is enough for a name of two words:
  // "First Last" becomes "first-last". With a third word, the second space would stay in the slug.
  const slug = name.toLowerCase().replace(" ", "-");
  // The name is put together at run time, so "first-last" asks for "author-first-last". The cast
  // tells the compiler to accept it as a known picture, which means that a missing one isn't
  // reported at compile time.
  const { key } = getPicture(`author-${slug}` as PictureName);
  // Spreading undefined adds nothing, so without a job or a profile the keys metadata and social
  // are absent from the record instead of being present and undefined. An empty profile string is
  // left out in the same way. The avatar's URL and its storage key come from the same picture key,
  // so they can't drift apart.
  return {
    hindiName,
    record: {
      id,
      name,
      slug,
      bio,
      "avatar-url": `${mediaUrl}/${key}`,
      "avatar-s3-key": key,
      ...(job && { metadata: { department: job.team, designation: job.title } }),
      ...(socialProfile && { social: { twitter: { handle: socialProfile } } }),
    },
  };
}

/**
 * Gives the full URL form of a social profile. Entries that pass a bare user name skip this
 * function, and both forms end up unchanged in the same handle field, so code that reads the
 * handle meets either.
 */
const getProfileUrl = (name: string) => `${profilesUrl}/${name}`;

/**
 * This entry and the nine after it are exported by name, so that other modules can refer to the
 * person directly instead of searching the list by id or slug.
 */
export const tarini = createPerson({
  id: 4101,
  name: "Tarini Velkar",
  hindiName: "तारिणी वेलकर",
  job: { title: "Editor, ground reports", team: "Editorial" },
  socialProfile: getProfileUrl("tarini-velkar"),
  bio: "Tarini edits the ground reports desk. She spent six years on the coast before she came to Delhi, and still plans her week by the tide table.",
});
export const harish = createPerson({
  id: 4102,
  name: "Harish Dumrewal",
  hindiName: "हरीश डुमरेवाल",
  job: { title: "Senior correspondent, farms and water", team: "Editorial" },
  socialProfile: getProfileUrl("harish-dumrewal"),
  bio: "Harish writes on farms, water and village government, mostly in Hindi. He keeps a notebook of what one quintal of everything sold for, back to 2009.",
});
/**
 * The profile is a bare user name here, so the handle in the record is that name and not a URL.
 */
export const nooria = createPerson({
  id: 4103,
  name: "Nooria Basheen",
  hindiName: "नूरिया बशीन",
  job: { title: "Correspondent, courts", team: "Editorial" },
  socialProfile: "nooriabasheen",
  bio: "Nooria covers the courts and what happens to people after the judgment. She trained as a lawyer and says she argues better in print.",
});
/**
 * There is no social profile, so the record has no social key at all. Code that reads it has to
 * allow for that even with staff.
 */
export const jeevan = createPerson({
  id: 4104,
  name: "Jeevan Tirkale",
  hindiName: "जीवन तिरकले",
  job: { title: "Correspondent, work and money", team: "Editorial" },
  bio: "Jeevan reports on work, mines and money from Jharkhand and Odisha. He likes annual reports, and reads the footnotes first.",
});
export const lalsangi = createPerson({
  id: 4105,
  name: "Lalsangi Remthan",
  hindiName: "लालसांगी रेमथान",
  job: { title: "Correspondent, North East", team: "Editorial" },
  socialProfile: getProfileUrl("lalsangi-remthan"),
  bio: "Lalsangi writes about forests, borders and roads in the North East. She has been stuck behind every landslide on three highways.",
});
/**
 * Two teams are stored as one string in the department field. Comparing that field with
 * "Editorial" or "Production" for equality would miss this person, so a filter by team has to look
 * inside the string.
 */
export const gurveer = createPerson({
  id: 4106,
  name: "Gurveer Mandhal",
  hindiName: "गुरवीर मंधाल",
  job: { title: "Political editor and host", team: "Editorial and Production" },
  socialProfile: getProfileUrl("gurveer-mandhal"),
  bio: "Gurveer covers politics and the press, and hosts our weekly conversation. He collects election symbols that no party wanted.",
});
export const kamakshi = createPerson({
  id: 4107,
  name: "Kamakshi Perunal",
  hindiName: "कामाक्षी पेरुनल",
  job: { title: "Correspondent, health and science", team: "Editorial" },
  bio: "Kamakshi reports on health and science. A former hospital pharmacist, she checks the dose in every story that has one.",
});
export const abel = createPerson({
  id: 4108,
  name: "Abel Kurivath",
  hindiName: "एबल कुरिवत",
  job: { title: "Writer and picture editor", team: "Editorial and Design" },
  socialProfile: getProfileUrl("abel-kurivath"),
  bio: "Abel writes on culture, sport and the sea, and makes our picture stories. He is slowly walking the length of the west coast.",
});
export const ishita = createPerson({
  id: 4109,
  name: "Ishita Kolwar",
  hindiName: "इशिता कोलवार",
  job: { title: "Reporter, news in brief", team: "Editorial" },
  socialProfile: getProfileUrl("ishita-kolwar"),
  bio: "Ishita writes the short reports, in both languages and usually before breakfast. She holds that whatever needs a fourth paragraph needs another phone call first.",
});
/**
 * The last of the staff with an export of their own. The ids run on without a gap in otherStaff,
 * which starts at 4111.
 */
export const devkant = createPerson({
  id: 4110,
  name: "Devkant Ujhani",
  hindiName: "देवकांत उझानी",
  job: { title: "Editor, Hindi edition", team: "Editorial" },
  bio: "Devkant runs the Hindi edition, which translates nothing that it can report itself. He strikes out one adjective a day and pins it to the board behind his desk.",
});

/** Staff who write no stories, or only a few. */
const otherStaff = [
  createPerson({
    id: 4111,
    name: "Sumedha Orvekar",
    hindiName: "सुमेधा ओरवेकर",
    job: { title: "Editor-in-chief", team: "Editorial" },
    socialProfile: getProfileUrl("sumedha-orvekar"),
    bio: "Sumedha has the last word on what we publish, and signs every correction herself. She doesn’t meet ministers off the record, and her diary is open to the whole newsroom.",
  }),
  createPerson({
    id: 4112,
    name: "Ruksar Almeen",
    hindiName: "रुख़सार अलमीन",
    job: { title: "Head of fact-checking", team: "Editorial" },
    bio: "Ruksar rings the people we quote and reads them what we wrote. No story goes out over her “not yet”, not even the ones we had announced.",
  }),
  createPerson({
    id: 4113,
    name: "Pelden Wangtso",
    hindiName: "पेल्देन वांगत्सो",
    job: { title: "Data reporter", team: "Editorial and Product" },
    socialProfile: "peldenwangtso",
    bio: "Pelden turns scanned registers into tables that can be added up. If the sum is wrong she publishes that, too.",
  }),
  createPerson({
    id: 4114,
    name: "Malvika Sterand",
    hindiName: "मालविका स्टेरंद",
    job: { title: "Art director", team: "Design" },
    socialProfile: getProfileUrl("malvika-sterand"),
    bio: "Malvika draws most of the pictures above our stories, with four inks and no photographs of strangers in grief. She keeps a drawer of skies.",
  }),
  createPerson({
    id: 4115,
    name: "Ovais Dharzi",
    hindiName: "ओवैस धरज़ी",
    job: { title: "Graphics and maps", team: "Design" },
    bio: "Ovais makes the charts and maps. His axes begin at zero, and the rivers on his maps run where the people beside them say they do.",
  }),
  createPerson({
    id: 4116,
    name: "Neerav Pandhole",
    hindiName: "नीरव पंढोले",
    job: { title: "Head of product", team: "Product" },
    socialProfile: getProfileUrl("neerav-pandhole"),
    bio: "Neerav looks after the app and the website. He tries every version on a six-year-old phone, on the bus, between two towers.",
  }),
  createPerson({
    id: 4117,
    name: "Yashodhara Minkire",
    hindiName: "यशोधरा मिनकिरे",
    job: { title: "Engineer, app", team: "Product" },
    bio: "Yashodhara builds the app. She came to us with a list of eleven things that annoyed her as a reader, and has two left.",
  }),
  createPerson({
    id: 4118,
    name: "Tenzin Lhakpar",
    hindiName: "तेनज़िन ल्हाकपार",
    job: { title: "Engineer, accessibility", team: "Product" },
    bio: "Tenzin makes sure that our pages can be heard as well as seen. He works with a screen reader himself, at a speed that nobody else in the room can follow.",
  }),
  createPerson({
    id: 4119,
    name: "Faizan Qurimal",
    hindiName: "फ़ैज़ान क़ुरीमल",
    job: { title: "Head of audio", team: "Production" },
    socialProfile: getProfileUrl("faizan-qurimal"),
    bio: "Faizan produces our podcasts. He once held an episode back for a week because the rain in it had been recorded in another district.",
  }),
  createPerson({
    id: 4120,
    name: "Chitralekha Bosumat",
    hindiName: "चित्रलेखा बोसुमत",
    job: { title: "Sound editor", team: "Production" },
    bio: "Chitralekha cuts the shows, and leaves the pauses in. She can tell a ceiling fan from a table fan by ear, and takes both out.",
  }),
  createPerson({
    id: 4121,
    name: "Robin Hemkar",
    hindiName: "रॉबिन हेमकर",
    job: { title: "Video producer", team: "Production and Social Media" },
    socialProfile: getProfileUrl("robin-hemkar"),
    bio: "Robin films, drives and carries the lights. He has never asked anybody to walk through a door a second time for the camera.",
  }),
  createPerson({
    id: 4122,
    name: "Anupama Kesarvel",
    hindiName: "अनुपमा केसरवेल",
    job: { title: "Head of membership", team: "Revenue" },
    socialProfile: getProfileUrl("anupama-kesarvel"),
    bio: "Anupama is responsible for what readers pay, and for saying plainly what it pays for. She sends back every rupee that comes with a wish about a story.",
  }),
  createPerson({
    id: 4123,
    name: "Irfan Sodhewal",
    hindiName: "इरफ़ान सोढेवाल",
    job: { title: "Subscriptions", team: "Revenue" },
    bio: "Irfan looks after subscriptions, student offers and gifts. He ends one as fast as he starts one, and counts both on the same board.",
  }),
  createPerson({
    id: 4124,
    name: "Zoya Merchelan",
    hindiName: "ज़ोया मर्चेलान",
    job: { title: "The shop", team: "Revenue and Design" },
    bio: "Zoya runs the shop out of a room that used to be the archive. Everything she sells has been worn, washed or spilled on by the newsroom for a month.",
  }),
  createPerson({
    id: 4125,
    name: "Manthan Ghorpal",
    hindiName: "मंथन घोरपाल",
    job: { title: "Audience editor", team: "Social Media" },
    socialProfile: getProfileUrl("manthan-ghorpal"),
    bio: "Manthan tells people elsewhere that a story exists, in the words of the story. He deletes nothing that readers held against us.",
  }),
  createPerson({
    id: 4126,
    name: "Christina Lyngwar",
    hindiName: "क्रिस्टीना लिंग्वार",
    job: { title: "Community editor", team: "Social Media" },
    socialProfile: "christinalyngwar",
    bio: "Christina reads the comments, all of them, and answers more than she should. Three of last year’s reports began with one.",
  }),
  createPerson({
    id: 4127,
    name: "Venkat Anumarel",
    hindiName: "वेंकट अनुमारेल",
    job: { title: "Head of accounts", team: "Accounts" },
    bio: "Venkat keeps the books, and publishes them. He asks reporters for the bus ticket, and reads it.",
  }),
  createPerson({
    id: 4128,
    name: "Shabnam Tirodi",
    hindiName: "शबनम तिरोड़ी",
    job: { title: "Accountant", team: "Accounts" },
    bio: "Shabnam pays contributors within ten days, a habit that she brought from a milk cooperative. Late invoices get a reminder from her, not the other way round.",
  }),
  createPerson({
    id: 4129,
    name: "Kishan Bahadwar",
    hindiName: "किशन बहादवार",
    job: { title: "Office manager", team: "Support Staff" },
    bio: "Kishan runs the office, the generator and the tea. On election nights he decides who goes home.",
  }),
  createPerson({
    id: 4130,
    name: "Ganga Sotewal",
    hindiName: "गंगा सोतेवाल",
    job: { title: "Readers’ desk", team: "Support Staff" },
    bio: "Ganga answers the readers’ phone and the letters that still come by post. She knows forty subscribers by their cough.",
  }),
];

// Freelancers
export const meher = createPerson({
  id: 4201,
  name: "Meher Castelin",
  hindiName: "मेहर कास्टेलिन",
  bio: "Meher Castelin writes novels, and for us about the towns in which she didn’t set them.",
});
/**
 * Without a job, the record has no metadata, and so neither a department nor a designation. That
 * absence is what sets freelancers apart in the data, since no field marks them as such.
 */
export const jagtar = createPerson({
  id: 4202,
  name: "Jagtar Ismeran",
  hindiName: "जगतार इस्मेरान",
  bio: "Jagtar Ismeran built canals for thirty-one years. Since he retired, he explains why they leak.",
});

/**
 * The order here becomes the order of the authors in the sample content, and it currently follows
 * the ids from 4101 to 4202. A newly exported person has to be added to this list as well,
 * otherwise stories could refer to an author whom the content doesn't include. Additions to
 * otherStaff are picked up by the spread.
 */
export const people = [
  tarini,
  harish,
  nooria,
  jeevan,
  lalsangi,
  gurveer,
  kamakshi,
  abel,
  ishita,
  devkant,
  ...otherStaff,
  meher,
  jagtar,
];
