/** SAMPLE TEXT. All events are fictional. Replace them before a release. */

import { pageImages as images } from "../pageImages";

interface Milestone {
  date: string;
  /** At most 60 characters. With a longer caption, the card would cover the timeline. */
  caption: string;
  image: string;
  /** Distance of the card from the first marker, in per cent of the window's width. */
  left: number;
}

export const TIMELINE_MILESTONES: readonly Milestone[] = [
  { left: 0, date: "2 January 2014", caption: "Four people, one room and a borrowed printer.", image: images.team },
  {
    left: 35,
    date: "9 June, 2014",
    caption: "The first subscriber pays Rs 300. She still does.",
    image: images.letters,
  },
  { left: 85, date: "Mar 3, 2015", caption: "The last advertisement comes off the page.", image: images.press },
  { left: 125, date: "1 April 2016", caption: "We publish our accounts, down to the tea.", image: images.press },
  {
    left: 170,
    date: "18 Nov 2017",
    caption: "We win a Tarvesh Prize for being reader-funded.",
    image: images.team,
  },
  {
    left: 210,
    date: "14 September, 2018",
    caption: "The Hindi edition launches, with its own reporters.",
    image: images.market,
  },
  {
    left: 252,
    date: "11 April 2019",
    caption: "Inked Finger, our first show, is recorded at a tea stall.",
    image: images.ballot,
  },
  {
    left: 295,
    date: "9 February 2020",
    caption: "Thirty nights at a junction become our first film.",
    image: images.train,
  },
  {
    left: 335,
    date: "2 Aug, 2021",
    caption: "With Kesto Valdra, readers fund a story for the first time.",
    image: images.letters,
  },
  {
    left: 379,
    date: "16 May 2022",
    caption: "We trace nineteen companies to one owner, who sues us.",
    image: images.mine,
  },
  {
    left: 420,
    date: "5 October 2022",
    caption: "The Kesto Legal Fund launches and pays for a lawyer.",
    image: images.court,
  },
  {
    left: 463,
    date: "11 July, 2023",
    caption: "Downstream sets out, from a glacier towards the sea.",
    image: images.river,
  },
  {
    left: 504,
    date: "Jan 22, 2024",
    caption: "The shop moves into the archive, the archive into boxes.",
    image: images.press,
  },
  {
    left: 546,
    date: "30 November 2024",
    caption: "Subscriber 50,000: a student, sponsored by another reader.",
    image: images.school,
  },
  {
    left: 588,
    date: "8 May 2025",
    caption: "Two prizes in one week: for a river, and for night nurses.",
    image: images.hospital,
  },
  {
    left: 632,
    date: "12 October, 2026",
    caption: "61,400 readers now pay for our journalism.",
    image: images.team,
  },
];

export const TIMELINE_MARKERS = TIMELINE_MILESTONES.map((_, index) => ({
  id: index + 1,
  color: index % 2 ? "grey" : undefined,
}));
