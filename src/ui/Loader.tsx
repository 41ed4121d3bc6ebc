import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import loader from '#/assets/images/euroLoader.gif';

interface Props {
  isLoading?: boolean;
  /** Counts when `isLoading` is not set. */
  loaderContent?: boolean;
}

/** Covers its parent while something loads. */
export class Loader extends Component<Props, { isLoading: boolean }> {
  override state = { isLoading: Boolean(this.props.isLoading || this.props.loaderContent) };

  showLoader(isLoading = this.state.isLoading) {
    this.setState({ isLoading });
  }

  override render() {
    if (!this.state.isLoading) return null;
    return (
      <View style={styles.cover} role="progressbar" aria-label="Loading">
        <Image source={loader} style={styles.image} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 10 ** 9,
    alignItems: 'center',
    justifyContent: 'center',
  },
  image: { width: 50, height: 50 },
});
