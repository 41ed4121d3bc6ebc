import type { Biometry, Credential } from './credentialStore';

/** Browsers have no biometric login, so nothing is offered or stored. */
export const getBiometry = async (): Promise<Biometry | undefined> => undefined;

export const saveCredential = async (_credential: Credential) => false;

export const releaseCredential = async (): Promise<Credential | undefined> => undefined;

export const hasCredentialOf = async (_userId: string) => false;

export const forgetCredential = async () => {};
