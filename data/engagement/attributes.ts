import type { EventProperties } from "../../platform/vendors/engagementCalls";
import type { PlanConfig } from "../config/plans/PlanConfig";
import type { CmsStory, TimeStamp } from "../records/story";
import { isPlainObject, type PlainObject } from "../store/plainObject";
import { Story } from "./Story";

export const constructStoryEventAttributes = (story: CmsStory): PlainObject => ({
  story_title: Story.getTitle(story),
  story_id: story.id,
  story_primary_category: Story.getPrimaryCategory(story),
  story_cumulative_category: Story.getCumulativeCategories(story).join(","),
  story_is_public: Story.isPublic(story),
  story_author: story["author-name"],
  story_template: story["story-template"],
  story_slug: story.slug,
});

type PartialPlan = Readonly<Partial<Record<keyof PlanConfig, unknown>>>;

export const constructPaymentEventAttributes = ({
  planId = null,
  name = "",
  type = null,
  duration = "",
  discountedPrice = null,
  originalPrice = null,
}: PartialPlan): PlainObject => ({
  plan_id: planId,
  plan_name: name,
  plan_type: type,
  plan_duration: duration,
  plan_discounted_price: discountedPrice,
  plan_original_price: originalPrice,
});

/** Replaces `story` and `plan` with attributes that describe them. Attributes passed by the caller take precedence. */
export function toEventAttributes(attributes: unknown): PlainObject {
  if (!isPlainObject(attributes)) return { eventAttributes: attributes };
  const { story, plan, ...otherAttributes } = attributes;
  return {
    ...(isPlainObject(story) && constructStoryEventAttributes(story as PlainObject & CmsStory)),
    ...(isPlainObject(plan) && constructPaymentEventAttributes(plan)),
    ...otherAttributes,
  };
}

/** Returns undefined for an invalid date. */
export function toIsoString(time: TimeStamp | Date) {
  const date = new Date(time);
  return Number.isNaN(date.getTime()) ? undefined : date.toISOString();
}

/**
 * Converts attributes for the engagement service, which only accepts strings, numbers and booleans, and expects dates
 * in a separate object.
 */
export function attributesToMoengageProperties(attributes: PlainObject): EventProperties {
  const otherAttributes: Record<string, string | number | boolean> = {};
  const dates: Record<string, string> = {};
  for (const [name, value] of Object.entries(attributes)) {
    if (value instanceof Date) dates[name] = toIsoString(value) ?? "";
    else if (Array.isArray(value)) otherAttributes[name] = value.join(",");
    else if (typeof value === "object") otherAttributes[name] = JSON.stringify(value);
    else if (typeof value === "string" || typeof value === "number" || typeof value === "boolean")
      otherAttributes[name] = value;
  }
  return { general: otherAttributes, dates };
}
