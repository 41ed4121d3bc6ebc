import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Measure } from '#/core/measure';
import { visitorMessages as messages } from '#/core/tables/visitorMessages';
import { AppText } from '#/ui/AppText';
import { IconButton } from '#/ui/IconButton';
import { Modal } from '#/ui/Modal';
import { fontSizes, palette } from '#/ui/styles/palette';
import { WhiteButton } from '#/ui/WhiteButton';
import { VadBankingStepsPopup } from './VadBankingStepsPopup';

const texts = messages.LANDING_PAGE;

interface Props {
  visible: boolean;
  measure: Measure;
  onPressClose: (state: { visibleModal: false }) => void;
}

interface State {
  showsSteps: boolean;
}

/** Offers customers of the bank the way in through its internet banking. */
export class VadBankingLoginPopup extends Component<Props, State> {
  override state: State = { showsSteps: false };

  onClose = () => {
    this.setState({ showsSteps: false });
    this.props.onPressClose({ visibleModal: false });
  };

  inittiateRequest = () => {
    this.onClose();
    this.setState({ showsSteps: true });
  };

  override render() {
    const { visible, measure } = this.props;
    return (
      <>
        <Modal isVisible={visible} onRequestClose={this.onClose}>
          <View style={styles.card}>
            <View style={styles.close}>
              <IconButton name="cancel" accessibilityLabel="Close" onPress={this.onClose} />
            </View>
            <AppText role="heading" style={styles.title}>
              {texts.HOW_WOULD_YOU_LIKE_TO_LOGIN}
            </AppText>
            <WhiteButton nativeID="login_with_internet_banking" onPress={this.inittiateRequest}>
              {texts.LOGIN_USING_VAD_BANKING}
            </WhiteButton>
            <AppText style={styles.text}>{texts.FINISH_A_THREE_STEP}</AppText>
            <AppText style={styles.text}>{texts.ENTER_YOUR_QUORLAN_BANK}</AppText>
            <AppText style={styles.text}>{texts.GO_TO_FUNDS_TRANSFER_PAGE}</AppText>
            <AppText style={styles.text}>{texts.START_SENDING_MONEY_ONLINE}</AppText>
          </View>
        </Modal>
        <VadBankingStepsPopup
          visible={this.state.showsSteps}
          measure={measure}
          onClose={() => this.setState({ showsSteps: false })}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    gap: 12,
    padding: 24,
    backgroundColor: 'white',
    borderRadius: 8,
  },
  close: { alignSelf: 'flex-end' },
  title: {
    marginBottom: 8,
    color: palette.darkBlue,
    fontSize: fontSizes.title,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  text: { fontSize: fontSizes.information, lineHeight: 21 },
});
