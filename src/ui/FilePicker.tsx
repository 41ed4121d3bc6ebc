import { Component, type ReactNode } from 'react';
import {
  ActionSheetIOS,
  PermissionsAndroid,
  Platform,
  TouchableOpacity,
  type PermissionStatus,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { pickDocument, type PickedFile } from './pickFile';
import { pickPhoto } from './pickPhoto';

export interface FilePickerProps {
  children?: ReactNode;
  touchableStyle?: StyleProp<ViewStyle>;
  /** Called with the chosen file, whose size and type the screen must check. */
  selectedData: (file: PickedFile) => void;
  /** Called after each press on Android and in the browser, even if no file is chosen. */
  onPress?: () => void;
  /** Called with the result of Android's storage permission request. */
  getPermissions?: (result: PermissionStatus) => void;
  permissionError?: (error: unknown) => void;
  /** This and the next two are accepted, but have no effect. */
  maxSize?: number;
  errorThrow?: (error: string) => void;
  nativeID?: string;
  accessibilityLabel?: string;
}

const sources = ['Choose from Photos', 'Choose from Files', 'Cancel'];

/** Lets the customer choose an image or a PDF to upload. */
export class FilePicker extends Component<FilePickerProps> {
  onPress = () => {
    if (Platform.OS !== 'ios') return void this.openWithPermission();
    if (Platform.isPad) return void this.open(pickPhoto);
    ActionSheetIOS.showActionSheetWithOptions(
      { title: 'Upload Files', options: sources, cancelButtonIndex: 2 },
      (index) => {
        if (index === 0) void this.open(pickPhoto);
        if (index === 1) void this.open(pickDocument);
      },
    );
  };

  async openWithPermission() {
    const { getPermissions, permissionError, onPress } = this.props;
    if (Platform.OS === 'android' && Platform.Version < 33) {
      try {
        const { request, PERMISSIONS, RESULTS } = PermissionsAndroid;
        const result = await request(PERMISSIONS.WRITE_EXTERNAL_STORAGE);
        if (result === RESULTS.GRANTED) void this.open(pickDocument);
        getPermissions?.(result);
      } catch (error) {
        permissionError?.(error);
      }
    } else {
      void this.open(pickDocument);
    }
    onPress?.();
  }

  /** Does nothing if the picker is cancelled or can't read the file. */
  async open(pick: () => Promise<PickedFile | undefined>) {
    const file = await pick().catch(() => undefined);
    if (file) this.props.selectedData(file);
  }

  override render() {
    const { children, touchableStyle, accessibilityLabel } = this.props;
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        style={touchableStyle}
        onPress={this.onPress}
      >
        {children}
      </TouchableOpacity>
    );
  }
}
