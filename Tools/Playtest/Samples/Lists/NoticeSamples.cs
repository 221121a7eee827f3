/*
 * Playtest samples for the help and news carousels and the announcement list. Each opens its
 * dialog directly, and only the empty list needs a setup of its own.
 */
using Pelso.Scene.Dialog.Announcement;
using Pelso.Scene.Dialog.Carousel;

namespace Pelso.Playtest.Samples;

sealed class HelpCarouselSample() : DialogSample<CarouselDialog>(static token => CarouselDialog.OpenHelpCarouselDialog(1, false, token));

sealed class NewsCarouselSample() : DialogSample<CarouselDialog>(static token => CarouselDialog.OpenAnnoucementCarouselDialog([2, 11], token));

sealed class NewsPagesCarouselSample() : DialogSample<CarouselDialog>(static token => CarouselDialog.OpenAnnoucementMultiCarouselDialog(1, token));

sealed class AnnouncementDialogSample() : DialogSample<AnnouncementDialog>(AnnouncementDialog.Open);

sealed class AnnouncementDialogEmptySample() : DialogSample<AnnouncementDialog>(AnnouncementDialog.Open)
{
    /// <summary>
    /// The clock is set back to before the announcements begin, so the dialog opens with an empty
    /// list and no data has to be removed.
    /// </summary>
    public override Setup Setup => new() { Now = Setup.At(2023, 12, 1) };
}
