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
