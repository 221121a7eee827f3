/*
 * Chooses the honors to list, first by whether they may be seen at all and then by the player's
 * filter. No sorting takes place, so they keep the order of the collection they come from.
 */
namespace Pelso.Scene.Dialog.SortFilter;

public static partial class SortFilterDialogCommon
{
    /// <summary>An event's honor is listed only while it can be won, or once it was.</summary>
    public static List<HonorModel> GetHonorList(FilterSetting filter) => GetFilteredHonorList(
        DomainModelManager.AllHonorModelCollection.Where(static honor => honor.HonorCategory == CHonorCategory.Main || honor.HasHonor || honor.IsOpen(Now)),
        filter);

    /// <summary>
    /// Applies the filter alone, without the check for open events. Choosing both Get and NotGet
    /// keeps every honor, as each matches one of the two. Characters and classes are passed to
    /// IsMatch as numbers.
    /// </summary>
    public static List<HonorModel> GetFilteredHonorList(IEnumerable<HonorModel> honors, FilterSetting filter) =>
    [
        .. honors
            .Keep(filter.SortFilterHonorCategories, static (honor, category) => honor.HonorCategory == category)
            .Keep(filter.SortFilterPossessionTypes, static (honor, type) => honor.HasHonor == (type == SortFilterPossessionType.Get))
            .Keep(filter.SortFilterCharacterTypes, static (honor, chara) => honor.IsMatch(CHonorFilterCategory.Chara, (long)chara))
            .Keep(filter.SortFilterCardClassTypes, static (honor, type) => honor.IsMatch(CHonorFilterCategory.Class, (long)type)),
    ];
}
