import type { Operations } from '../operation';

export const credentialsOperations: Operations = {};
