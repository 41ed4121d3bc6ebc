import type { Operations } from '../operation';

export const migratedProfileOperations: Operations = {};
