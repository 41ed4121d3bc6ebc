/*
 * Puts four screens in one module, so that the first of these pages to open fetches the others
 * with it.
 */
import ContactUs from '#/engagement/contact/ContactUs';
import FeedBack from '#/engagement/feedback/FeedBack';
import ReferAFriend from '#/engagement/referrals/ReferAFriend';
import MyRewards from '#/engagement/rewards/MyRewards';
import type { Screens } from '../screens';

export const screens: Screens = { ContactUs, FeedBack, MyRewards, ReferAFriend };
