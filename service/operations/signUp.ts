import type { Operations } from '../operation';

export const signUpOperations: Operations = {};
