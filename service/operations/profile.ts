import type { Operations } from '../operation';

export const profileOperations: Operations = {};
