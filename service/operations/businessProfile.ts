import type { Operations } from '../operation';

export const businessProfileOperations: Operations = {};
