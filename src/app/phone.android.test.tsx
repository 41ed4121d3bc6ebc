// The same customers, on Android.
import './phone.test';
