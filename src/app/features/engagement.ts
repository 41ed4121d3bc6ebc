import ContactUs from '#/engagement/contact/ContactUs';
import FeedBack from '#/engagement/feedback/FeedBack';
import type { Screens } from '../screens';

export const screens: Screens = { ContactUs, FeedBack };
