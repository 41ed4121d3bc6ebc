// Polyfills for functions that the app and its libraries call, but browsers have only since 2022.

const addMissing = (target: object, members: Record<string, unknown>) => {
  // `in` also sees inherited members, so a browser's own function stays. `defineProperty` leaves
  // the added ones non-enumerable, which keeps them out of `for...in` loops over arrays.
  for (const [name, value] of Object.entries(members)) {
    if (!(name in target))
      Object.defineProperty(target, name, { value, configurable: true, writable: true });
  }
};

type Test = (value: unknown, index: number, all: unknown[]) => unknown;

/**
 * Walks back from the end and stops at the first match; an empty array or no match ends at -1.
 */
function findLastIndex(this: unknown[], test: Test) {
  let index = this.length - 1;
  while (index >= 0 && !test(this[index], index, this)) index--;
  return index;
}

addMissing(Object, {
  // Borrowing the method from the prototype also serves objects made with `Object.create(null)`,
  // which have none.
  hasOwn: (owner: object, name: PropertyKey) => Object.prototype.hasOwnProperty.call(owner, name),
});
addMissing(Array.prototype, {
  at(this: unknown[], index: number) {
    // With three items, -1 reads index 2, while -4 becomes index -1, which holds nothing and gives
    // undefined.
    return this[index < 0 ? this.length + index : index];
  },
  findLastIndex,
  findLast(this: unknown[], test: Test) {
    // Without a match this reads index -1, hence undefined.
    return this[findLastIndex.call(this, test)];
  },
});
