import { NativeModules } from 'react-native';

/** Where the service has begun an identification by video. */
export interface VideoIdentification {
  /** The address of its page, for the browser. */
  redirect_url?: string;
  /** Its number, for the phone. */
  ident_id?: string;
}

/** The place in which a customer will speak with the agent. */
export interface VideoCall {
  /** Gives what begins the call, unless its place is gone by then; nothing when it cannot take place here. */
  wayTo(identification: VideoIdentification): (() => Promise<void>) | undefined;
  cancel(): void;
}

/** The identification service's own part of the app; builds without it have none. */
interface Modules {
  IDNowModule?: { startVideoIdent(options: { transactionToken: string }): Promise<unknown> };
}

export const NO_VIDEO_CALL = 'You cannot be identified by video on this phone.';

/** Call it in the press that asks for the identification; nothing when there can be no call. */
export function prepareVideoCall(): VideoCall | undefined {
  const { IDNowModule: agent }: Modules = NativeModules;
  if (!agent) return undefined;
  return {
    wayTo({ ident_id: transactionToken }) {
      if (!transactionToken) return undefined;
      return async () => {
        // What comes of it, the service learns from the agent.
        await agent.startVideoIdent({ transactionToken }).catch(() => {});
      };
    },
    cancel() {},
  };
}
