import { configure } from '@testing-library/react-native';

// A busy machine may take its time; a test that waits for something goes on as soon as it is there.
jest.setTimeout(60_000);
configure({ asyncUtilTimeout: 15_000 });
