/*
 * Draws up to four fields from the details that the host passes in, and reports each choice back
 * without keeping any state. Purpose is always shown. Sub purpose appears only if its list has
 * entries, the source only if `hasSource` is set, and the free text only if, in addition,
 * `isOtherSource` accepts the chosen source.
 */
import type { Measure } from '#/core/measure';
import { messages } from '#/core/tables/messages';
import type { ListEntry, PurposeSelection } from '#/sendmoney/sendMoneyContext';
import { InfoTooltip } from '#/ui/InfoTooltip';
import { InputField } from '#/ui/InputField';
import { SelectField } from '#/ui/SelectField';
import { isNarrow } from '#/ui/styles/responsive';
import { NotedField } from './NotedField';
import { PurposeField } from './PurposeField';
import {
  isOtherSource,
  type ScheduledDetails,
  type ScheduledDetailsErrors,
} from './scheduleDetails';
import type { SubPurpose } from './transactionDetailsRequests';

interface Props {
  measure: Measure;
  /**
   * The fields show what is in here, so a choice becomes visible only when the host passes updated
   * details.
   */
  details: ScheduledDetails;
  /**
   * Each message appears at its own field. One for a hidden field, such as `source` when
   * `hasSource` is false, is not shown anywhere.
   */
  errors: ScheduledDetailsErrors;
  /** Both lists are undefined while loading. */
  purposes?: PurposeSelection[];
  /**
   * An empty list counts as loaded. The field shows as loading for as long as this is undefined.
   */
  sources?: ListEntry[];
  /** False for businesses, which don't state a source of funds. */
  hasSource: boolean;
  /**
   * This and the other callbacks are gathered in `on` by the rest pattern, as is any new prop that
   * the component doesn't name.
   */
  onOpenPurposes: () => void;
  onOpenSources: () => void;
  /**
   * The host must also update `subPurposeCodeList` to suit the new purpose, as the sub purpose
   * field depends on that list alone.
   */
  onSelectPurposeForTransfer: (purpose: PurposeSelection) => void;
  onSelectSubPurposeForTransfer: (part: SubPurpose) => void;
  onSelectSourceOfTransfer: (source: ListEntry) => void;
  /**
   * The field limits the text to 40 characters.
   */
  onChangeSourceText: (text: string) => void;
  /** Called by the return key in the text field. */
  onSubmit: () => void;
}

/** The fields for what the money is for and where it comes from. */
export const ReasonFields = ({
  measure,
  details,
  errors,
  purposes,
  sources,
  hasSource,
  ...on
}: Props) => (
  <>
    <NotedField note={messages.PURPOSE_OF_TRANSFER} measure={measure}>
      <PurposeField
        purposes={purposes}
        value={details.selectedPurposeForTransfer?.value}
        error={errors.purpose}
        onSelect={on.onSelectPurposeForTransfer}
        onOpen={on.onOpenPurposes}
      />
    </NotedField>
    {details.subPurposeCodeList.length > 0 && (
      <NotedField measure={measure}>
        <SelectField
          label="Sub Purpose For Transfer"
          choices={details.subPurposeCodeList}
          value={details.selectedSubPurposeCode?.USSUBPURPOSEDESC}
          renderChoice={({ USSUBPURPOSEDESC }) => USSUBPURPOSEDESC}
          error={errors.subPurpose}
          onSelect={on.onSelectSubPurposeForTransfer}
        />
      </NotedField>
    )}
    {hasSource && (
      <NotedField
        note={messages.SOURCE_OF_FUND}
        measure={measure}
        tip={
          <InfoTooltip
            OptionsField={messages.SOURCE_OF_FOUND_TOOLTIP}
            accessibilityLabel="About the sources of funds"
            scroll={isNarrow(measure)}
          />
        }
      >
        <SelectField
          label="Source of Funds"
          choices={sources ?? []}
          isLoading={!sources}
          value={details.selectedSourceOfFunds?.value}
          renderChoice={({ value }) => value}
          error={errors.source}
          onSelect={on.onSelectSourceOfTransfer}
          onOpen={on.onOpenSources}
        />
      </NotedField>
    )}
    {hasSource && isOtherSource(details.selectedSourceOfFunds) && (
      <NotedField measure={measure}>
        <InputField
          placeholder="Source Of Fund Text"
          value={details.sourceOfFundText}
          error={errors.sourceText}
          maxLength={40}
          onChangeText={on.onChangeSourceText}
          onSubmitEditing={on.onSubmit}
        />
      </NotedField>
    )}
  </>
);
