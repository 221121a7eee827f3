/*
 * Makes one page from each content row of a help group, in the order of the rows and with an empty
 * link.
 */
namespace Pelso.Scene.Dialog.Carousel;

public sealed class CarouselDialogModelHelp : CarouselDialogModelPages
{
    public Task ChangeHelpGroupId(int helpGroupId, CancellationToken cancellationToken) => LoadPages(
        ServerDataManager.GetDHelpCarouselContentList(helpGroupId)
            .Select(static row => (PelsoPathGetter.GetCarousel01Path(row.CarouselImg), (int?)row.TextStringId, "")),
        cancellationToken);
}
