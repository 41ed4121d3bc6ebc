/** A setting of this machine, from the environment. */
export function setting(name: string): string {
  const value = process.env[name];
  if (!value) throw new Error(`The setting ${name} is missing.`);
  return value.replace(/\\n/g, '\n');
}
