import type { Operations } from '../operation';

export const engagementOperations: Operations = {};
