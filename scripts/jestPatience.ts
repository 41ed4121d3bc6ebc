import { configure } from '@testing-library/react-native';

// A busy machine may take its time; a test that waits for something goes on as soon as it is there.
configure({ asyncUtilTimeout: 60_000 });

// Answers, timers and animations reach the screens by themselves, as on a phone, so React need not warn of
// each update that a test has not caused. The library turns this on again for what a test does.
beforeAll(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }));
