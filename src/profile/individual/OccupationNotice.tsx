/*
 * Shows one of two dialogs or nothing, depending on the profile and on whether an occupation was
 * just saved.
 */
import { useState } from 'react';
import type { ScreenNavigation } from '#/core/navigation/types';
import { OrangeButton } from '#/ui/OrangeButton';
import { AlertDialog } from '#/ui/AlertDialog';
import type { ProfileDetails } from '../profileRequests';
import { lacksOccupation } from './profileValues';

interface Props {
  profile: ProfileDetails;
  /** The missing occupation has just been saved. */
  isSaved: boolean;
  onLeave: () => void;
  navigation: ScreenNavigation;
}

/** Asks for an occupation if the profile has none; once it is saved, links to the recipients. */
export function OccupationNotice({ profile, isSaved, onLeave, navigation }: Props) {
  // Holds the profile object instead of a flag, so a reloaded profile that still lacks an
  // occupation brings the request back.
  const [closedFor, setClosedFor] = useState<ProfileDetails>();
  const openRecipients = () => {
    // Resets `isSaved` in the parent, or the dialog would still be open on return.
    onLeave();
    navigation.navigate('MyRecipientList');
  };
  // Comes first because `profile` may lack the occupation until the reload is done.
  if (isSaved) {
    return (
      <AlertDialog text="Occupation details saved successfully, Kindly update the Beneficiary relationship">
        <OrangeButton onPress={openRecipients}>My Recipients</OrangeButton>
      </AlertDialog>
    );
  }
  if (!lacksOccupation(profile) || profile === closedFor) return null;
  return (
    <AlertDialog
      text="As a regulatory mandate you are requested to provide the below information for completing your profile and using Tarvelo Europe service."
      onClose={() => setClosedFor(profile)}
    />
  );
}
