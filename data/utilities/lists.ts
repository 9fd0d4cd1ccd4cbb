/** As services give it: they may leave a list out. */
type MaybeList<Item> = readonly Item[] | null | undefined;

/** Deals the items out to the columns in turn. */
export const columnize = <Item>(list: MaybeList<Item>, columns: number) =>
  Array.from({ length: columns }, (_, column) => (list ?? []).filter((_, i) => i % columns === column));

const isFilled = (value: unknown) =>
  value != null && value !== "" && (typeof value !== "object" || Object.keys(value).length > 0);

/** Cuts the list into rows, without the items that lack the required field. */
export function columnizeData<Item>(list: MaybeList<Item>, rowSize: number, required?: keyof Item | null) {
  const items = (list ?? []).filter((item) => required == null || isFilled(item[required]));
  return Array.from({ length: Math.ceil(items.length / rowSize) }, (_, row) =>
    items.slice(row * rowSize, (row + 1) * rowSize),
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

/** Copies the items, which may be data of the store. An item whose parent is missing becomes a root. */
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
