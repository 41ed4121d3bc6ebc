/*
 * Maps the page names of the `engagement` script to their components; a missing or extra page
 * fails type checking.
 */
import ContactUs from '#/engagement/contact/ContactUs';
import FeedBack from '#/engagement/feedback/FeedBack';
import ReferAFriend from '#/engagement/referrals/ReferAFriend';
import MyRewards from '#/engagement/rewards/MyRewards';
import type { ScreensOf } from '../screens';

export const screens: ScreensOf<'engagement'> = { ContactUs, FeedBack, MyRewards, ReferAFriend };
