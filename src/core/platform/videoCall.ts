import { NativeModules } from 'react-native';

/** A video identification that the service has prepared. */
export interface VideoIdentification {
  /** The address of its page, for the browser. */
  redirect_url?: string;
  /** Its id, for the phone apps. */
  ident_id?: string;
}

/** A video call with an agent, before it starts. */
export interface VideoCall {
  /**
   * Returns the function that starts the call; undefined if it can't take place here. That function
   * throws if the call's browser window has been closed.
   */
  wayTo(identification: VideoIdentification): (() => Promise<void>) | undefined;
  cancel(): void;
}

/** The identification service's native module; some builds don't have it. */
interface Modules {
  IDNowModule?: { startVideoIdent(options: { transactionToken: string }): Promise<unknown> };
}

export const NO_VIDEO_CALL = 'Video identification is not available on this phone.';

/** Call in the press that asks for the identification. Undefined if no call is possible. */
export function prepareVideoCall(): VideoCall | undefined {
  const { IDNowModule: agent }: Modules = NativeModules;
  if (!agent) return undefined;
  return {
    wayTo({ ident_id: transactionToken }) {
      if (!transactionToken) return undefined;
      return async () => {
        // The service learns the outcome from the agent.
        await agent.startVideoIdent({ transactionToken }).catch(() => {});
      };
    },
    cancel() {},
  };
}
