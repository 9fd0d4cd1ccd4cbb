/** Whether a page that grows above what is read keeps its lines in place by itself. */
export const hasScrollAnchoring = false;
