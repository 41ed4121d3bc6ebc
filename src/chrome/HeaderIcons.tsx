/*
 * Shows a Help and a Profile icon, each opening a `HeaderMenu`. The state records which menu is
 * open, but only to colour its icon; the menus report opening and closing through callbacks.
 * Profile rows and Logout pass their presses to the owner, which decides what they do, while the
 * help rows are ready-made links.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type GlyphName } from '#/ui/Icon';
import { palette } from '#/ui/styles/palette';
import { HeaderMenu, HeaderMenuRow } from './HeaderMenu';
import { HelpLinks } from './HelpLinks';
import { isProfilePage, type MenuItem, profileItems } from './menuItems';

interface Props {
  /** The name of the current page. */
  page: string;
  onPressItem: (item: MenuItem) => void;
  onPressLogout: () => void;
}

/** The Help and Profile menus of a wide header, each behind an icon. */
export class HeaderIcons extends Component<Props, { opened?: 'help' | 'profile' }> {
  override state: { opened?: 'help' | 'profile' } = {};

  /**
   * Shared by both menus, as one state field serves them both.
   */
  close = () => this.setState({ opened: undefined });

  override render() {
    const { page } = this.props;
    // An icon is also marked while its menu is closed if the current page belongs to it:
    // `ContactUs` for Help, or a page accepted by `isProfilePage`.
    const { opened } = this.state;
    return (
      <View style={styles.icons}>
        <HeaderMenu
          label="Help"
          width={180}
          trigger={menuIcon('help1', opened === 'help' || page === 'ContactUs')}
          onMenuOpen={() => this.setState({ opened: 'help' })}
          onMenuClose={this.close}
        >
          <HelpLinks page={page} />
        </HeaderMenu>
        <HeaderMenu
          label="Profile"
          width={200}
          trigger={menuIcon('user', opened === 'profile' || isProfilePage(page))}
          onMenuOpen={() => this.setState({ opened: 'profile' })}
          onMenuClose={this.close}
        >
          {this.optionsFieldProfile()}
        </HeaderMenu>
      </View>
    );
  }

  /**
   * Builds each item's id from its label: "My Profile" becomes `header_my_profile`. Changing a
   * label therefore changes the id by which its presses are counted.
   */
  optionsFieldProfile() {
    const { page, onPressItem, onPressLogout } = this.props;
    return (
      <View>
        {profileItems(page).map((item) => (
          <HeaderMenuRow
            key={item.value}
            label={item.label}
            nativeID={`header_${item.label.toLowerCase().replaceAll(' ', '_')}`}
            isCurrent={item.isSelected}
            onPress={() => onPressItem(item)}
          />
        ))}
        <HeaderMenuRow label="Logout" nativeID="header_logout" onPress={onPressLogout} />
      </View>
    );
  }
}

/** Returns the function that renders a menu's icon, which is orange while marked or hovered. */
const menuIcon = (name: GlyphName, isMarked: boolean) => (isHovered: boolean) => (
  <View style={styles.icon}>
    <Icon name={name} size={25} color={isMarked || isHovered ? palette.orange : palette.text} />
  </View>
);

/**
 * An icon of 25 centred in a square of 44 has 9.5 of space on each side, which belongs to the
 * trigger too.
 */
const styles = StyleSheet.create({
  icons: { flexDirection: 'row' },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
