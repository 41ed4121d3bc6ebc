import { configure } from '@testing-library/react-native';

// How long a test waits for something to appear, in milliseconds. `npm test` keeps the machine
// busy, so it needs patience; a test that runs alone should fail soon.
configure({ asyncUtilTimeout: process.env.TESTS_ARE_PATIENT === 'yes' ? 60_000 : 5000 });

// Responses, timers and animations update the screens on their own, as on a phone, so React needn't
// warn about such updates. The testing library turns the warnings back on for what a test does.
beforeAll(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }));
