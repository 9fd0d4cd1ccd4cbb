import type { hasScrollAnchoring as native } from "./hasScrollAnchoring";

export const hasScrollAnchoring: typeof native | true = true;
