/** Returns a setting from the environment; throws if it's missing. */
export function setting(name: string): string {
  const value = process.env[name];
  if (!value) throw new Error(`The setting ${name} is missing.`);
  return value.replace(/\\n/g, '\n');
}
