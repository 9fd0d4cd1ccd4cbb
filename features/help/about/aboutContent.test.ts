import { people } from "../../../sandbox/content/people";
import { LEADER_CARDS } from "./aboutContent";
import { TIMELINE_MILESTONES } from "./milestones";

test("the leaders match the staff's names, roles and portraits", () => {
  const staff = people.map(({ record }) => ({
    name: record.name,
    role: record.metadata?.designation,
    slug: record.slug,
    portrait: record["avatar-s3-key"] ?? "",
  }));
  for (const { name, role, slug, image } of LEADER_CARDS) {
    const member = staff.find((person) => person.name === name);
    expect({ name, role, slug: slug ?? member?.slug }).toEqual({ name, role: member?.role, slug: member?.slug });
    expect(image).toContain(member?.portrait);
  }
});

test("captions fit their cards", () => {
  expect(TIMELINE_MILESTONES.filter(({ caption }) => caption.length > 60)).toEqual([]);
});
