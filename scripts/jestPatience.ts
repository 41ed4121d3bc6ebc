import { configure } from '@testing-library/react-native';

// A test that waits for something goes on as soon as it is there. `npm test` keeps the machine busy, which may
// then take its time; whoever runs one test wants to know soon that it fails.
configure({ asyncUtilTimeout: process.env.TESTS_ARE_PATIENT === 'yes' ? 60_000 : 5000 });

// Answers, timers and animations reach the screens by themselves, as on a phone, so React need not warn of
// each update that a test has not caused. The library turns this on again for what a test does.
beforeAll(() => Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }));
