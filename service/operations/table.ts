import type { Operation } from '../operation';
import { newsOperations } from './news';
import { sessionOperations } from './session';

/** Every operation of the service by its path. */
export const operations: Record<string, Operation | undefined> = {
  ...sessionOperations,
  ...newsOperations,
};
