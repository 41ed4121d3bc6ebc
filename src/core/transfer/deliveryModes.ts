/** How the money reaches the account: within the bank itself, or by NEFT at another Indian bank. */
export const deliveryModes = { quorlan: 200001, neft: 200003 } as const;
