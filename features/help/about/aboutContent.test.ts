import { people } from "../../../sandbox/content/people";
import { LEADER_CARDS } from "./aboutContent";
import { TIMELINE_MILESTONES } from "./milestones";

test("the leaders are of the staff, with their own name, role and portrait", () => {
  const staff = people.map(({ record }) => ({
    name: record.name,
    role: record.metadata?.designation,
    slug: record.slug,
    portrait: record["avatar-s3-key"] ?? "",
  }));
  for (const { name, role, slug, image } of LEADER_CARDS) {
    const found = staff.find((each) => each.name === name);
    expect({ name, role, slug: slug ?? found?.slug }).toEqual({ name, role: found?.role, slug: found?.slug });
    expect(image).toContain(found?.portrait);
  }
});

test("captions leave room for the line between the cards", () => {
  expect(TIMELINE_MILESTONES.filter(({ caption }) => caption.length > 60)).toEqual([]);
});
