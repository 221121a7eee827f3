/*
 * Collects the pages of news, either single items chosen by id or the numbered pages of one
 * direction, and hands picture path, text id and link to LoadPages.
 */
namespace Pelso.Scene.Dialog.Carousel;

public sealed class CarouselDialogModelAnnouncement : CarouselDialogModelPages
{
    public Task ChangeCarousel(List<long> idList, CancellationToken cancellationToken) => LoadPages(
        DomainModelManager.AllAnnouncementCarouselModelCollection.Where(model => idList.Contains(model.AnnouncementCarouselId)).Select(static model => (
            PelsoPathGetter.GetCarousel02Path(model.AnnouncementCarouselDirectionId, 1),
            ServerDataManager.GetDAnnouncementCarouselList(model.AnnouncementCarouselId)?.CarouselTextId,
            model.AnnouncementCarouselTransitionURL)),
        cancellationToken);

    public Task ChangeMultipleCarousel(int directionId, CancellationToken cancellationToken)
    {
        var texts = ServerDataManager.GetDAnnouncementMultiCarouselList(directionId);
        var pages = DomainModelManager.AllAnnouncementMultiCarouselModelCollection.Where(model => model.AnnouncementMultiCarouselDirectionId == directionId);
        // SortNo orders the pages, names the picture and finds the text. The page with SortNo 2
        // takes picture 2 and the text row whose Page is 2; without such a row its text id is
        // null.
        return LoadPages(pages.OrderBy(static model => model.SortNo).Select(model => (
            PelsoPathGetter.GetCarousel02Path(directionId, model.SortNo),
            texts.FirstOrDefault(row => row.Page == model.SortNo)?.CarouselTextId,
            model.AnnouncementMultiCarouselTransitionURL)), cancellationToken);
    }
}
