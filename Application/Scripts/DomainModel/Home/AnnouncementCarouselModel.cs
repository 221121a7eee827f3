/*
 * Exposes one entry of the announcement carousel from its master row. The entry has its own id and
 * also a direction id that leads to its pictures, and the two must not be mixed up when loading.
 * Dates and sort number are passed on unchecked, so filtering by time and ordering are left to the
 * caller.
 */
namespace Pelso.DomainModel;

public sealed class AnnouncementCarouselModel(MAnnouncementCarousel mAnnouncementCarousel) : DomainModelBase<AnnouncementCarouselModel>
{
    public override long ID => AnnouncementCarouselId;
    public long AnnouncementCarouselId => mAnnouncementCarousel.AnnouncementCarouselId;

    /// <summary>The set of pictures, of which the pages are the parts.</summary>
    public long AnnouncementCarouselDirectionId => mAnnouncementCarousel.AnnouncementCarouselDirectionId;

    /// <summary>
    /// A null target in the row reads as an empty string, so test for empty and not for null.
    /// </summary>
    public string AnnouncementCarouselTransitionURL => mAnnouncementCarousel.AnnouncementCarouselTransitionURL ?? "";
    public long SortNo => mAnnouncementCarousel.SortNo;
    public DateTimeOffset StartDate => mAnnouncementCarousel.StartDate;
    public DateTimeOffset EndDate => mAnnouncementCarousel.EndDate;
}

public sealed class AnnouncementCarouselModelCollection
    : DomainModelCollectionBase<AnnouncementCarouselModel, AnnouncementCarouselModelCollection>;

public static class AnnouncementCarouselModelCollectionUtil
{
    public static AnnouncementCarouselModelCollection ToCollection(this IEnumerable<AnnouncementCarouselModel> models) => [.. models];
}
