import type { CmsAuthor } from "../../data/records/story";
import { sortData } from "../../data/utilities/lists";

/** Tabs of the team page. */
export const departmentList = [
  "All",
  "Accounts",
  "Design",
  "Editorial",
  "Product",
  "Production",
  "Revenue",
  "Social Media",
  "Support Staff",
] as const;

export type Department = (typeof departmentList)[number];

/** Splits values such as "Editorial and Production". */
const getDepartments = ({ metadata }: CmsAuthor) => metadata?.department?.split(/\s+and\s+/) ?? [];

/**
 * Returns the staff of a department, sorted by name. Leaves out guest authors, who have no department or designation.
 */
export function getStaff(authors: readonly CmsAuthor[], department: Department) {
  const staff = authors.filter(({ metadata }) => metadata?.department || metadata?.designation);
  const departmentStaff =
    department === "All" ? staff : staff.filter((author) => getDepartments(author).includes(department));
  return sortData(departmentStaff, "name", "asc");
}
