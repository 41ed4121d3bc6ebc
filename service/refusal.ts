/** Throw this to respond with an HTTP error; the message is for the customer. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}
