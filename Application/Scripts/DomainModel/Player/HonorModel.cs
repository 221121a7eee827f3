/*
 * Joins a title's master row, filter rows, texts and the player's row into one model. Owning a
 * title means having a player's row, while IsOpen looks only at the dates, so the two can differ.
 * Filtering runs from the collection through IsMatch to the filter rows of each title.
 */
namespace Pelso.DomainModel;

/// <summary>A title badge for the profile.</summary>
public sealed class HonorModel(MHonor mHonor, List<MHonorFilter> mHonorFilterList, UHonor? uHonor, string honorName, string honorDetail)
    : DomainModelBase<HonorModel>
{
    public override long ID => HonorId;
    public long HonorId => mHonor.HonorId;
    public CHonorCategory HonorCategory => mHonor.HonorCategory.As<CHonorCategory>();
    public string HonorName => honorName;
    public string HonorDetail => honorDetail;
    public bool IsDelivery => mHonor.IsDelivery;
    public bool HasHonor => uHonor != null;
    public bool IsNew => uHonor?.IsNew ?? false;
    public DateTimeOffset StartDate => mHonor.StartDate;
    public DateTimeOffset EndDate => mHonor.EndDate;
    public long SortNo => mHonor.SortNo;

    public void SetUHonor(UHonor? row) => uHonor = row;

    public bool IsMatch(CHonorFilterCategory honorFilterCategory, long honorFilterOptionId) =>
        IsMatch(honorFilterCategory, [honorFilterOptionId]);

    /// <summary>
    /// One filter row with both the category and a listed id is enough. With rows (1, 5) and (2,
    /// 8), category 1 with ids 5 and 8 matches, but category 1 with id 8 alone does not. An empty
    /// id list matches nothing.
    /// </summary>
    public bool IsMatch(CHonorFilterCategory honorFilterCategory, List<long> honorFilterOptionIdList) =>
        mHonorFilterList.Exists(f => f.HonorFilterCategory == (int)honorFilterCategory && honorFilterOptionIdList.Contains(f.HonorFilterOptionId));

    public bool IsOpen(DateTimeOffset now) => now.IsWithin(StartDate, EndDate);

    public string GetLogoHonorPath() => PelsoPathGetter.GetLogoHonorPath(mHonor.HonorCategory, mHonor.HonorImgVariationId);
}

public sealed class HonorModelCollection : DomainModelCollectionBase<HonorModel, HonorModelCollection>
{
    public HonorModelCollection FilterBy(CHonorFilterCategory honorFilterCategory, List<long> honorFilterOptionIdList) =>
        FindAll(m => m.IsMatch(honorFilterCategory, honorFilterOptionIdList));
}

public static class HonorModelCollectionUtil
{
    public static HonorModelCollection ToCollection(this IEnumerable<HonorModel> models) => [.. models];
}
