/** Like `JSON.stringify`, but returns undefined instead of throwing. */
export function toJson(value: unknown): string | undefined {
  try {
    return JSON.stringify(value);
  } catch {
    return undefined;
  }
}

/** Like `JSON.parse`, but returns undefined for invalid JSON. */
export function fromJson<Value>(text: string): Value | undefined {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
