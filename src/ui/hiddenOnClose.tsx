import { Component, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

/** What the menu kit has measured; it measures anew whenever a menu opens. */
interface Measured {
  layouts: object;
}

/**
 * The menu kit takes a moment to close a menu, in which a second press hits nothing else. By then the next page
 * may show: what the kit draws by this renderer is hidden at once.
 */
export const hiddenOnClose = <Props extends object>(Renderer: ComponentType<Props>) =>
  class HiddenOnClose extends Component<Props & Measured, { closed?: object }> {
    override state: { closed?: object } = {};

    /** The kit calls it. */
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
