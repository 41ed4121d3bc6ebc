/*
 * Lists the documents to upload, with the caller's content beside a file control in each row. The
 * rows belong to the caller: a chosen file is first checked, and then either refused with a toast
 * or reported through the change callback. The caller has to store that change and pass the rows
 * back for it to appear.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppContext } from '#/core/AppContext';
import { errorToast } from '#/core/screen/failures';
import { useMeasure } from '#/core/screen/useMeasure';
import { FileField } from '#/ui/FileField';
import type { PickedFile } from '#/ui/pickFile';
import { isNarrow } from '#/ui/styles/responsive';
import { type DocumentRow, fileError } from './documentRows';

interface Props<Row extends DocumentRow> {
  rows: readonly Row[];
  /** Files must be smaller than this. */
  megabytes: number;
  /** The prefix of the controls' ids, which end in the row's index. */
  nativeID?: string;
  /** Renders what is beside a row's file. */
  children: (row: Row, index: number) => ReactNode;
  /**
   * The index counts hidden rows too, so it can be applied directly to the full list. Removing a
   * file reports an undefined file.
   */
  onChange: (index: number, change: Pick<DocumentRow, 'file' | 'error'>) => void;
}

/** The requested documents, each with the control for its file. */
export function DocumentList<Row extends DocumentRow>({
  rows,
  megabytes,
  nativeID,
  children,
  onChange,
}: Props<Row>) {
  const { ShowToast } = use(AppContext);
  const isStacked = isNarrow(useMeasure());
  const choose = async (file: PickedFile, index: number) => {
    const objection = await fileError(file, rows, megabytes);
    // A refused file changes nothing, so the row keeps the file it had. An accepted one also
    // clears the row's earlier error.
    if (objection) ShowToast(errorToast(objection));
    else onChange(index, { file, error: undefined });
  };
  // Hidden rows are skipped while mapping, not filtered out beforehand, as that would shift the
  // indexes behind the ids and the callbacks. The second row's id ends in "_1", and without a name
  // its label is "document 2".
  return rows.map((row, index) =>
    row.isHidden ? null : (
      <View key={row.label ?? index} style={isStacked ? styles.stacked : styles.row}>
        <View style={!isStacked && styles.name}>{children(row, index)}</View>
        <View style={!isStacked && styles.file}>
          <FileField
            label={row.name || `document ${index + 1}`}
            file={row.file}
            nativeID={nativeID && `${nativeID}_${index}`}
            onChoose={(file) => choose(file, index)}
            onRemove={() => onChange(index, { file: undefined })}
          />
        </View>
      </View>
    ),
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 32 },
  stacked: { gap: 12 },
  name: { flex: 3 },
  file: { flex: 2, alignItems: 'flex-end' },
});
