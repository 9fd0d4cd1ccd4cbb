/** Responses may omit a list. */
type MaybeList<Item> = readonly Item[] | null | undefined;

/** Distributes the items to columns in turn: 1, 2, 3 and 4 in two columns become [1, 3] and [2, 4]. */
export const columnize = <Item>(list: MaybeList<Item>, columnCount: number) =>
  Array.from({ length: columnCount }, (_, columnIndex) =>
    (list ?? []).filter((_, i) => i % columnCount === columnIndex),
  );

const isFilled = (value: unknown) =>
  value != null && value !== "" && (typeof value !== "object" || Object.keys(value).length > 0);

/** Splits a list into groups, e.g. columns of three stories. Skips items that lack the required field. */
export function columnizeData<Item>(list: MaybeList<Item>, groupSize: number, requiredField?: keyof Item | null) {
  const items = (list ?? []).filter((item) => requiredField == null || isFilled(item[requiredField]));
  return Array.from({ length: Math.ceil(items.length / groupSize) }, (_, groupIndex) =>
    items.slice(groupIndex * groupSize, (groupIndex + 1) * groupSize),
  );
}

export function groupData<Item>(list: MaybeList<Item>, key: keyof Item): Record<string, Item[]> {
  const groups = new Map<string, Item[]>();
  for (const item of list ?? []) {
    const name = String(item[key]);
    const group = groups.get(name);
    if (group) group.push(item);
    else groups.set(name, [item]);
  }
  return Object.fromEntries(groups);
}

export function sortData<Key extends string, Item extends { readonly [key in Key]: number | string }>(
  list: MaybeList<Item>,
  key: Key,
  order: "asc" | "desc" = "desc",
) {
  const sign = order === "asc" ? 1 : -1;
  return [...(list ?? [])].sort((a, b) => (a[key] === b[key] ? 0 : a[key] > b[key] ? sign : -sign));
}

type TreeNode<Item> = Item & { children: TreeNode<Item>[] };

/**
 * Adds each item to the `children` of its parent. Items without a parent in the list become roots. Copies all items,
 * because those in the store must not be mutated.
 */
export function convertArrayToTree<Item extends { id: number | string }>(
  list: MaybeList<Item>,
  parentField = "parent-id",
) {
  const nodes = new Map(
    (list ?? []).map((item): [string, TreeNode<Item>] => [String(item.id), { ...item, children: [] }]),
  );
  const roots: TreeNode<Item>[] = [];
  for (const node of nodes.values()) {
    const parent = nodes.get(String(Reflect.get(node, parentField)));
    (parent?.children ?? roots).push(node);
  }
  return roots;
}
