/** SAMPLE AWARDS, which are made up. Replace them with Kestoria's own before a release. */

import { imageKeys } from "./outlet";
import { S3_BASE_URL } from "./settings";

interface Award {
  key: number;
  title: string;
  /** Description of the work that won the award. */
  des: string;
  icon: string;
}

const awards = [
  {
    title: "Tarvesh Prize for Ground Reporting, 2025",
    des: "For eleven months on the embankments of one river, and the villages that official flood maps leave out.",
  },
  {
    title: "Orlenda Award for Public Health, 2025",
    des: "For a series on district hospitals at night, told by the nurses, drivers and families who keep them running.",
  },
  {
    title: "Belvarin Medal for Court Reporting, 2024",
    des: "For following forty undertrials whose hearings were put off more often than they were held.",
  },
  {
    title: "Sumerval Hindi Journalism Prize, 2024",
    des: "For ground reports in Hindi from six districts that had not seen a reporter since the last election.",
  },
  {
    title: "Orlenda Award for Data Journalism, 2023",
    des: "For counting, ward by ward, where a city’s water goes, and for publishing every figure behind the story.",
  },
  {
    title: "Kethmar Audio Prize, 2023",
    des: "For an election podcast recorded in tea stalls, buses and polling queues, with no studio guest in any episode.",
  },
  {
    title: "Tarvesh Prize for Investigation, 2022",
    des: "For tracing the owners of a coal block through nineteen companies to a single address.",
  },
  {
    title: "Belvarin Medal for Media Reporting, 2022",
    des: "For showing who pays for the evening debates, and what they get in return.",
  },
  {
    title: "Nirvosh Fellowship for Rural Reporting, 2021",
    des: "For a year in one weavers’ town, from the price of yarn to the price of a school year.",
  },
  {
    title: "Orlenda Award for Explainers, 2021",
    des: "For making a budget of nine hundred pages clear in nine minutes, in English and in Hindi.",
  },
  {
    title: "Kethmar Prize for Video, 2020",
    des: "For a short film on the night shift of a railway junction, shot over thirty nights with one camera.",
  },
  {
    title: "Sumerval Prize for Gender Reporting, 2019",
    des: "For asking women farmers, not officials, who owns the land that they work.",
  },
  {
    title: "Belvarin Medal for Photography, 2018",
    des: "For portraits of salt workers, taken at the hour at which each of them chose to be seen.",
  },
  {
    title: "Tarvesh Prize for New Media, 2017",
    des: "For a newsroom paid for by its readers, and for telling them every year how their money was spent.",
  },
];

/** All awards that Kestoria has won. The page of its crowdfunding programme, Kesto Valdra, shows them, too. */
export const VALDRA_AWARDS: readonly Award[] = awards.map((award, i) => ({
  key: i + 1,
  ...award,
  icon: S3_BASE_URL + imageKeys.press,
}));
