/*
 * Manages two popups in turn: the offer of a login by internet banking, then the steps for it. The
 * parent controls the first through visible, while this component's own state controls the second.
 * The steps therefore outlive the offer, but only if the parent keeps this component mounted after
 * visible turns false.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import type { Measure } from '#/core/measure';
import { visitorMessages as messages } from '#/core/tables/visitorMessages';
import { AppText } from '#/ui/AppText';
import { PopupCard } from '#/ui/PopupCard';
import { fontSizes } from '#/ui/styles/palette';
import { WhiteButton } from '#/ui/WhiteButton';
import { VadBankingStepsPopup } from './VadBankingStepsPopup';

const texts = messages.LANDING_PAGE;

interface Props {
  visible: boolean;
  measure: Measure;
  /**
   * The argument is a ready-made state update, so a parent can hand it straight to its setter.
   */
  onPressClose: (state: { visibleModal: false }) => void;
}

interface State {
  showsSteps: boolean;
}

/** Offers the bank's customers a login through its internet banking. */
export default class VadBankingLoginPopup extends Component<Props, State> {
  override state: State = { showsSteps: false };

  /**
   * An arrow field, so that this stays bound when the method is passed as a handler.
   */
  onClose = () => {
    this.setState({ showsSteps: false });
    this.props.onPressClose({ visibleModal: false });
  };

  inittiateRequest = () => {
    this.onClose();
    // Must follow onClose, which sets the same flag to false. React applies the updates in order,
    // so the last one wins and the steps open as the offer closes.
    this.setState({ showsSteps: true });
  };

  override render() {
    const { visible, measure } = this.props;
    return (
      <>
        {visible && (
          <PopupCard
            measure={measure}
            title={texts.HOW_WOULD_YOU_LIKE_TO_LOGIN}
            onClose={this.onClose}
            contentStyle={styles.content}
          >
            <WhiteButton nativeID="login_with_internet_banking" onPress={this.inittiateRequest}>
              {texts.LOGIN_USING_VAD_BANKING}
            </WhiteButton>
            <AppText style={styles.text}>{texts.FINISH_A_THREE_STEP}</AppText>
            <AppText style={styles.text}>{texts.ENTER_YOUR_QUORLAN_BANK}</AppText>
            <AppText style={styles.text}>{texts.GO_TO_FUNDS_TRANSFER_PAGE}</AppText>
            <AppText style={styles.text}>{texts.START_SENDING_MONEY_ONLINE}</AppText>
          </PopupCard>
        )}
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
  content: { gap: 12 },
  text: { fontSize: fontSizes.information, lineHeight: 21 },
});
