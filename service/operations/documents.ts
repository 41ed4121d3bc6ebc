import type { Operations } from '../operation';

export const documentOperations: Operations = {};
