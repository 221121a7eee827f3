/*
 * Opens the dialogs for help, inquiries, errors and notices. Those without a constructor call use
 * the parameterless one of DialogSample, which opens the dialog through DialogManager with null
 * for arguments; the others build their arguments in a lambda.
 */
using Pelso.Scene.Dialog.Help;
using Pelso.Scene.Dialog.Inquiry;
using Pelso.Scene.Dialog.Other;
using Pelso.ServerData;

namespace Pelso.Playtest.Samples;

sealed class HelpDialogSample() : DialogSample<HelpDialog>(static token => HelpDialog.Open(HelpMajorType.Question, 1, 1, token));

sealed class InquiryDialogSample : DialogSample<InquiryDialog>;

sealed class OtherDialogSample : DialogSample<OtherDialog>;

sealed class StoreReviewDialogSample : DialogSample<StoreReviewDialog>;

sealed class MaintenanceDialogSample : DialogSample<MaintenanceDialog>;

sealed class HttpRequestErrorDialogSample()
    : DialogSample<HttpRequestErrorDialog>(static token => HttpRequestErrorDialog.Open(new("/api/user/login", 500, 1), token));

/// <summary>
/// Takes the first message of the collection, which must not be empty.
/// </summary>
sealed class NotificationMessageSample() : DialogSample<NotificationDialog>(
    static token => NotificationDialog.Open(DomainModelManager.GetAllLimeMessageModelCollection()[0].GetNotificationInfo(), token));

sealed class NotificationDialogSample()
    : DialogSample<NotificationDialog>(static token => NotificationDialog.Open(new NotificationInfo(CNotificationContentId.VoiceOpenMultiple, null), token));
