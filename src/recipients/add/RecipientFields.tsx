/*
 * Draws the form for a new recipient without keeping any entries itself. Values and errors come in
 * through `field`, and changes go out through `set` or through the handlers of `checks`, which
 * also start or discard requests. The chosen bank decides the layout: 'neft' adds the IFSC code,
 * the branch found for it and the city. Refs are used only to move the focus between inputs.
 */
import { type Ref, useRef } from 'react';
import { type TextInput, StyleSheet, View } from 'react-native';
import { messages } from '#/core/tables/messages';
import { AppText } from '#/ui/AppText';
import { CheckBox } from '#/ui/CheckBox';
import { ChoiceButtons } from '#/ui/ChoiceButtons';
import { FieldNote } from '#/ui/FieldFace';
import { Fields } from '#/ui/Fields';
import { InputField } from '#/ui/InputField';
import { SearchSelectField } from '#/ui/SearchSelectField';
import { formStyles } from '#/ui/styles/formStyles';
import { palette } from '#/ui/styles/palette';
import { branchOf, branchText, type Entries, type RecipientForm } from './newRecipient';
import type { RecipientChecks } from './RecipientChecks';

interface Props {
  entries: Entries;
  form: RecipientForm;
  /**
   * Its handlers depend on focus and blur. Leaving the name asks for a nickname only if an account
   * number without an error is present and the name has more than two characters, so "Al" asks for
   * nothing and "Asha" does. Leaving the account number starts the account check.
   */
  checks: RecipientChecks;
  /** Undefined while loading. */
  relationships?: string[];
  onOpenRelationships: () => void;
  /** Where the fields for the account begin. */
  accountPart: Ref<View>;
}

/** Renders the fields for the recipient and the account, and the declaration. */
export function RecipientFields({
  entries,
  form: { field, set },
  checks,
  relationships,
  onOpenRelationships,
  accountPart,
}: Props) {
  // The return key goes from name to email to nickname, passing over the relationship, and from
  // IFSC code to account number. From the nickname it goes to the city, which isn't rendered for
  // 'quorlan', so the ref is null then and the optional call does nothing.
  const accountField = useRef<TextInput>(null);
  const nicknameField = useRef<TextInput>(null);
  const cityField = useRef<TextInput>(null);
  const emailField = useRef<TextInput>(null);
  // Undefined as soon as the code differs from the one the branch was found for, ignoring case. If
  // a branch was found for ABCD0123456, deleting the last digit hides its text at once.
  const branch = branchOf(entries);
  const isOther = entries.bank === 'neft';
  // Props written after a `field` spread replace those from it, so the order matters. The IFSC
  // code and account number need their own onChangeText to drop an outdated check. The nickname's
  // onFocus and onBlur belong together: without the blur, a suggestion would keep waiting.
  return (
    <>
      <Fields pairsFrom={768}>
        <InputField
          {...field('firstName')}
          placeholder="Recipient Full Name"
          maxLength={50}
          autoFocus
          returnKeyType="next"
          onBlur={checks.leaveName}
          onSubmitEditing={() => emailField.current?.focus()}
        />
        <InputField
          {...field('emailId')}
          myRef={emailField}
          placeholder={messages.EMAIL_ID}
          maxLength={50}
          keyboardType="email-address"
          autoCapitalize="none"
          returnKeyType="next"
          onSubmitEditing={() => nicknameField.current?.focus()}
        />
        <SearchSelectField
          {...field('relSelection')}
          placeholder="Relationship"
          maxLength={50}
          choices={relationships ?? []}
          isLoading={!relationships}
          renderChoice={(relationship) => relationship}
          onOpen={onOpenRelationships}
          onSelect={(relSelection) => set({ relSelection })}
        />
      </Fields>
      <ChoiceButtons
        ref={accountPart}
        question={messages.WHERE_SHOULD_RECEIVE}
        choices={[
          {
            label: 'Quorlan Bank',
            isChosen: !isOther,
            // Goes through `checks` instead of `set`, because a refusal or check made for one bank
            // doesn't apply to the other, even with the same account number.
            onChoose: () => checks.chooseBank('quorlan'),
          },
          { label: 'Non-Quorlan', isChosen: isOther, onChoose: () => checks.chooseBank('neft') },
        ]}
      />
      {isOther && (
        <Fields pairsFrom={768} style={styles.branch}>
          <InputField
            {...field('ifscCode')}
            onChangeText={checks.changeIfscCode}
            placeholder={messages.IFSC_CODE}
            maxLength={11}
            autoFocus
            autoCapitalize="characters"
            returnKeyType="next"
            onSubmitEditing={() => accountField.current?.focus()}
          />
          {branch && !field('ifscCode').error && (
            <AppText aria-live="polite" style={formStyles.note}>
              {branchText(branch)}
            </AppText>
          )}
        </Fields>
      )}
      <Fields pairsFrom={768}>
        <InputField
          {...field('accountNumber')}
          onChangeText={checks.changeAccountNumber}
          myRef={accountField}
          placeholder="Account number"
          maxLength={20}
          keyboardType="number-pad"
          onBlur={checks.checkAccount}
        />
        <InputField
          {...field('nickName')}
          myRef={nicknameField}
          placeholder="Nickname"
          maxLength={24}
          returnKeyType={isOther ? 'next' : 'done'}
          onFocus={checks.enterNickname}
          onBlur={checks.leaveNickname}
          onSubmitEditing={() => cityField.current?.focus()}
        />
        {isOther && (
          <InputField
            {...field('cityName')}
            myRef={cityField}
            placeholder="City"
            maxLength={15}
            returnKeyType="done"
          />
        )}
      </Fields>
      <View>
        <CheckBox
          isChecked={entries.isConfirmed}
          onClick={() => set({ isConfirmed: !entries.isConfirmed })}
          isTextPressed
          error={field('isConfirmed').error}
          errorId="declaration_error"
          rightTextView={
            <AppText style={entries.isConfirmed && { color: palette.orange }}>
              {declaration}
            </AppText>
          }
        />
        <FieldNote id="declaration_error" error={field('isConfirmed').error} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ branch: { alignItems: 'center' } });

/**
 * Can stand below the component that uses it, as rendering happens after the module has been
 * evaluated.
 */
const declaration =
  'I hereby confirm , that the beneficiary account added is an individual account and does not belong to any firm , trust, society , NGO etc.';
