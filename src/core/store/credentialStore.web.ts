import type { Biometry, Credential } from './credentialStore';

/** Browsers keep no password behind biometrics: nothing is offered, kept or asked for. */
export const getBiometry = async (): Promise<Biometry | undefined> => undefined;

export const keepCredential = async (_credential: Credential) => false;

export const releaseCredential = async (): Promise<Credential | undefined> => undefined;

export const hasCredentialOf = async (_userId: string) => false;

export const forgetCredential = async () => {};
