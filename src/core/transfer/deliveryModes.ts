/** How the money reaches the account: one at the bank itself, or one at another Indian bank by NEFT. */
export const deliveryModes = { quorlan: 200001, neft: 200003 } as const;
