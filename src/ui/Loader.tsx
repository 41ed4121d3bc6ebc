/*
 * Covers its parent with an animated image while either of two props asks for it. The props set
 * the initial state and later changes to it, and rendering depends on the state alone. `News` is
 * mounted with the cover, so the announcement of slow loading is set up anew whenever the cover
 * appears.
 */
import { Component, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import loader from '#/assets/images/euroLoader.gif';
import { announceSlowLoading } from './loadingNews';

interface Props {
  isLoading?: boolean;
  /** Has the same effect as `isLoading`. */
  loaderContent?: boolean;
}

/** Covers its parent while something loads. */
export class Loader extends Component<Props, { isLoading: boolean }> {
  override state = { isLoading: isWanted(this.props) };

  override componentDidUpdate(before: Props) {
    // Compares the combined wish, so swapping one prop for the other changes nothing. An
    // unconditional `setState` here would update without end.
    if (isWanted(before) !== isWanted(this.props)) this.showLoader(isWanted(this.props));
  }

  showLoader(isLoading = this.state.isLoading) {
    this.setState({ isLoading });
  }

  override render() {
    if (!this.state.isLoading) return null;
    return (
      <View style={styles.cover} role="progressbar" aria-label="Loading">
        <Image source={loader} style={styles.image} />
        <News />
      </View>
    );
  }
}

function News() {
  useEffect(announceSlowLoading, []);
  return null;
}

const isWanted = ({ isLoading, loaderContent }: Props) => Boolean(isLoading || loaderContent);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 10 ** 9,
    alignItems: 'center',
    justifyContent: 'center',
  },
  image: { width: 50, height: 50 },
});
