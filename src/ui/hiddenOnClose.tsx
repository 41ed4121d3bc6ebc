import { Component, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

/** Measured by the menu library each time a menu opens. */
interface Measured {
  layouts: object;
}

/**
 * The menu library takes a moment to close a menu, and blocks further presses meanwhile. The next
 * page may already be showing, so this hides the menu at once.
 */
export const hiddenOnClose = <Props extends object>(Renderer: ComponentType<Props>) =>
  class HiddenOnClose extends Component<Props & Measured, { closed?: object }> {
    override state: { closed?: object } = {};

    /** Called by the menu library. */
    close() {
      this.setState({ closed: this.props.layouts });
    }

    override render() {
      const isClosed = this.state.closed === this.props.layouts;
      return (
        <View style={[styles.place, isClosed && styles.hidden]}>
          <Renderer {...this.props} />
        </View>
      );
    }
  };

const styles = StyleSheet.create({
  place: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  hidden: { opacity: 0 },
});
