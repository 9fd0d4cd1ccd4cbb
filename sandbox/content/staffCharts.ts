/*
 * Turns survey results, written under readable names, into a lookup by chart id. The names come
 * from the staffCharts configuration, which maps each one to its id; the last step walks that
 * mapping and puts the chart of the same name under the id. Because the named table is typed by
 * the configuration's keys, a name added there without a chart here, or the reverse, fails type
 * checking. If two names shared an id, the later one would replace the earlier.
 */
import { staffCharts } from "../../data/config/outletPages";

/**
 * Bars hold head counts, not percentages, so those of one chart must add up to the size of the
 * group: 12 + 9 + 5 + 3 + 1 = 30 for caste among all staff, and 5 + 3 = 8 for gender among team
 * leads. When one bar changes, another has to change with it.
 */
interface Chart {
  /**
   * Names the group as well as the question, because no other field tells a chart of all staff
   * from one of the team leads.
   */
  title: string;
  /** Number of people by answer. */
  bars: Readonly<Record<string, number>>;
}

/** Results of a survey among the 30 staff members, and separately for the 8 team leads. */
const chartsByName: Readonly<Record<keyof typeof staffCharts, Chart>> = {
  caste: {
    title: "Caste, all staff",
    bars: { "General category": 12, "Other backward classes": 9, Dalit: 5, Adivasi: 3, "Not told": 1 },
  },
  gender: { title: "Gender, all staff", bars: { Women: 14, Men: 15, "Non-binary": 1 } },
  faith: {
    title: "Faith, all staff",
    bars: { Hindu: 13, Muslim: 6, Christian: 4, Buddhist: 2, Sikh: 1, None: 4 },
  },
  sexuality: {
    title: "Sexuality, all staff",
    bars: { Heterosexual: 22, "Gay, lesbian or bisexual": 4, "Not told": 4 },
  },
  hometown: { title: "Where they grew up, all staff", bars: { "A village": 9, "A town": 12, "A large city": 9 } },
  leadsCaste: {
    title: "Caste, team leads",
    bars: { "General category": 4, "Other backward classes": 2, Dalit: 1, Adivasi: 1 },
  },
  leadsGender: { title: "Gender, team leads", bars: { Women: 5, Men: 3 } },
  leadsFaith: { title: "Faith, team leads", bars: { Hindu: 4, Muslim: 2, Christian: 1, None: 1 } },
  leadsSexuality: {
    title: "Sexuality, team leads",
    bars: { Heterosexual: 6, "Gay, lesbian or bisexual": 1, "Not told": 1 },
  },
};

/** Charts by their id at the visualisation service. */
export const charts: Readonly<Record<string, Chart>> = Object.fromEntries(
  Object.entries(staffCharts).map(([name, id]) => [id, chartsByName[name as keyof typeof staffCharts]]),
);
