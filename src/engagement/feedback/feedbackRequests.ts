import { serviceNames } from '#/core/tables/serviceNames';
import { encodeBase64 } from '#/core/transport/encodeBase64';
import { repeatable } from '#/core/transport/repeatable';
import { postAs } from '#/core/transport/request';
import type { Feedback } from './feedbackForm';

export function sendFeedBack(userId: string, { stars, reasons, description }: Feedback) {
  const emailId = encodeBase64(userId);
  const request = postAs(
    emailId,
    '/feedback/saveFeedback',
    {
      emailId,
      getNoOfStars: stars,
      getFeedbackOptns: reasons.join(','),
      getFeedbackDesc: description,
      loginId: emailId,
    },
    serviceNames.POST_SEND_FEEDBACK,
  );
  return repeatable('feedback', request);
}
