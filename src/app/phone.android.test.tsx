// Runs the tests of `phone.test.tsx` on Android.
import './phone.test';
