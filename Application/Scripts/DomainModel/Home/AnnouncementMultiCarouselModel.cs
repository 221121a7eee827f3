/*
 * Exposes one entry of the multi carousel from its master row, a type separate from the single
 * carousel's although the two have matching properties. The entry's own id identifies it, while
 * the direction id selects its pictures. Nothing here tests the period or sorts, so callers do
 * both with the dates and SortNo.
 */
namespace Pelso.DomainModel;

public sealed class AnnouncementMultiCarouselModel(MAnnouncementMultiCarousel mAnnouncementMultiCarousel) : DomainModelBase<AnnouncementMultiCarouselModel>
{
    public override long ID => AnnouncementMultiCarouselId;
    public long AnnouncementMultiCarouselId => mAnnouncementMultiCarousel.AnnouncementMultiCarouselId;

    /// <summary>The set of pictures, of which the pages are the parts.</summary>
    public long AnnouncementMultiCarouselDirectionId => mAnnouncementMultiCarousel.AnnouncementMultiCarouselDirectionId;

    /// <summary>
    /// Falls back to an empty string when the row has no target, so callers can test the length
    /// without a null check.
    /// </summary>
    public string AnnouncementMultiCarouselTransitionURL => mAnnouncementMultiCarousel.AnnouncementMultiCarouselTransitionURL ?? "";
    public long SortNo => mAnnouncementMultiCarousel.SortNo;
    public DateTimeOffset StartDate => mAnnouncementMultiCarousel.StartDate;
    public DateTimeOffset EndDate => mAnnouncementMultiCarousel.EndDate;
}

public sealed class AnnouncementMultiCarouselModelCollection
    : DomainModelCollectionBase<AnnouncementMultiCarouselModel, AnnouncementMultiCarouselModelCollection>;

public static class AnnouncementMultiCarouselModelCollectionUtil
{
    public static AnnouncementMultiCarouselModelCollection ToCollection(this IEnumerable<AnnouncementMultiCarouselModel> models) => [.. models];
}
