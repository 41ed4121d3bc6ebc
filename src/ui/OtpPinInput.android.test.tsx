import './OtpPinInput.test';
